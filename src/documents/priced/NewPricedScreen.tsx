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

type EditorProps<New extends PricedForm, Form extends New> = {
  title: string;
  testID: string;
  scrollTestID: string;
  kind: DocumentDescription<any, Form>;
  /** Gives the form the next number, until the engineer has typed another. */
  withNumber(form: New, details: InvoiceDetails): Form;
  Fields: ComponentType<PricedFieldsProps<Form>>;
  onStart(): void;
  onCreated(created: any): void;
};

type Props<New extends PricedForm, Form extends New> = EditorProps<New, Form> & {
  /** The route's params. */
  params: { quoteId?: string; jobId?: string; customerId?: string };
  toForm(source: OpenedFor, today: Date): New;
  failure: string;
};

/** A new invoice or quote: for a job, a customer, or for whomever the engineer picks. */
export function NewPricedScreen<New extends PricedForm, Form extends New>({
  params,
  toForm,
  failure,
  ...editor
}: Props<New, Form>) {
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
      {(firstValues) => (
        <Editor
          {...editor}
          initial={firstValues}
          details={knownDetails!}
          isLoading={details.loading}
        />
      )}
    </EditorOpening>
  );
}

type Loaded<New> = {
  initial: New;
  details: InvoiceDetails;
  /** The gateway has yet to tell the next number. */
  isLoading: boolean;
};

function Editor<New extends PricedForm, Form extends New>({
  initial,
  details,
  isLoading,
  withNumber,
  Fields,
  onStart,
  onCreated,
  ...screen
}: EditorProps<New, Form> & Loaded<New>) {
  const hasAddresses = useFlag('addAddressesToInvoice');
  const draft = useDraft(`${screen.kind.name}/new`, initial, { isNew: true });
  const form = withNumber(draft.value, details);
  // The number may be all that "Save" would miss.
  const { findProblem } = screen.kind;
  const numbered = withNumber(draft.value, { ...details, invoiceNumber: 1, quoteNumber: 1 });
  const lacksNumber = findProblem(form) !== findProblem(numbered);
  useEffectOnce(onStart);

  return (
    <DocumentEditor
      // When an earlier draft is continued, nothing of the one before stays.
      key={draft.id}
      {...screen}
      draft={{ ...draft, value: form }}
      isIncomplete={isLoading && lacksNumber}
      withAddresses={hasAddresses}
      track={onCreated}
    >
      <Fields
        form={form}
        onChange={draft.change}
        hasAddresses={hasAddresses}
        isTaxEnabled={details.isTaxEnabled}
        taxPercentage={details.taxPercentage}
      />
    </DocumentEditor>
  );
}
