import { useState, type ComponentType } from 'react';
import { useDraft } from '@/core/drafts/useDraft';
import { useFlag } from '@/core/flags/flags';
import { useEffectOnce, useLastKnown } from '@/core/react/hooks';
import type { DocumentDescription } from '../description';
import { DocumentEditor } from '../editor/DocumentEditor';
import { EditorOpening } from '../editor/EditorOpening';
import { useOpenedFor, type OpenedFor } from '../editor/useOpenedFor';
import type { PricedFieldsProps } from './PricedFields';
import type { PricedForm } from './pricedForm';
import { useInvoiceDetails, type InvoiceDetails } from './useInvoiceDetails';

type EditorProps<Form extends PricedForm> = {
  title: string;
  testID: string;
  scrollTestID: string;
  kind: DocumentDescription<any, Form>;
  /** The form shows the next number until the engineer has typed another. */
  withNumber(form: Form, details: InvoiceDetails): Form;
  Fields: ComponentType<PricedFieldsProps<Form>>;
  onStart(): void;
  onCreated(created: any): void;
};

type Props<Form extends PricedForm> = EditorProps<Form> & {
  /** The route's params. */
  params: { quoteId?: string; jobId?: string; customerId?: string };
  toForm(source: OpenedFor, today: Date): Form;
  failure: string;
};

/** A new invoice or quote: for a job, a customer, or for whomever the engineer picks. */
export function NewPricedScreen<Form extends PricedForm>({
  params,
  toForm,
  failure,
  ...editor
}: Props<Form>) {
  // What comes later is picked in the form.
  const [opening] = useState(params);
  const initial = useOpenedFor(opening, toForm);
  const details = useInvoiceDetails();
  const knownDetails = useLastKnown(details.data);
  const missing = initial.error || !details.error ? initial : details;

  return (
    <EditorOpening
      title={editor.title}
      testID={editor.testID}
      query={{ ...missing, data: knownDetails && initial.data }}
      failure={failure}
    >
      {(firstValues) => <Editor {...editor} initial={firstValues} details={knownDetails!} />}
    </EditorOpening>
  );
}

function Editor<Form extends PricedForm>({
  initial,
  details,
  withNumber,
  Fields,
  onStart,
  onCreated,
  ...screen
}: EditorProps<Form> & { initial: Form; details: InvoiceDetails }) {
  const hasAddresses = useFlag('addAddressesToInvoice');
  const draft = useDraft(`${screen.kind.name}/new`, initial, { isNew: true });
  useEffectOnce(onStart);

  return (
    <DocumentEditor
      // When an earlier draft is continued, nothing of the one before stays.
      key={draft.id}
      {...screen}
      draft={draft}
      withAddresses={hasAddresses}
      track={onCreated}
    >
      <Fields
        form={withNumber(draft.value, details)}
        onChange={draft.change}
        hasAddresses={hasAddresses}
        isTaxEnabled={details.isTaxEnabled}
        taxPercentage={details.taxPercentage}
      />
    </DocumentEditor>
  );
}
