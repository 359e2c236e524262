import type { ComponentType } from 'react';
import { useDraft } from '@/core/drafts/useDraft';
import { useFlag } from '@/core/flags/flags';
import type { DocumentDescription, StoredDocument } from '../description';
import { DocumentEditor } from '../editor/DocumentEditor';
import { EditorOpening } from '../editor/EditorOpening';
import { useDocument } from '../useDocument';
import type { PricedFieldsProps } from './PricedFields';
import type { PricedForm } from './pricedForm';

type EditorProps<Stored extends StoredDocument, Form extends PricedForm> = {
  title: string;
  testID: string;
  scrollTestID?: string;
  kind: DocumentDescription<Stored, Form>;
  Fields: ComponentType<PricedFieldsProps<Form>>;
  getTax(form: Form): { isTaxEnabled: boolean; taxPercentage: number };
  deletion?: string;
};

type Props<Stored extends StoredDocument, Form extends PricedForm> = EditorProps<Stored, Form> & {
  id: string;
  failure: string;
};

/** A stored invoice or quote to change. */
export function EditPricedScreen<Stored extends StoredDocument, Form extends PricedForm>({
  id,
  failure,
  ...editor
}: Props<Stored, Form>) {
  const { title, testID, kind } = editor;

  return (
    <EditorOpening title={title} testID={testID} query={useDocument(kind, id)} failure={failure}>
      {(stored) => <Editor {...editor} stored={stored} />}
    </EditorOpening>
  );
}

function Editor<Stored extends StoredDocument, Form extends PricedForm>({
  stored,
  Fields,
  getTax,
  ...screen
}: EditorProps<Stored, Form> & { stored: Stored }) {
  const hasAddresses = useFlag('addAddressesToInvoice');
  const { name, toForm } = screen.kind;
  const draft = useDraft(`${name}/${stored.id}`, () => toForm(stored));
  const form = draft.value;

  return (
    <DocumentEditor
      {...screen}
      id={stored.id}
      draft={draft}
      // Another customer's paper must not keep the address of the one before.
      withAddresses={hasAddresses || form.contactId !== draft.from.contactId}
    >
      <Fields form={form} onChange={draft.change} hasAddresses={hasAddresses} {...getTax(form)} />
    </DocumentEditor>
  );
}
