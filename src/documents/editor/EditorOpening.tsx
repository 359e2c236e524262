import type { ReactNode } from 'react';
import type { Query } from '@/api/queryResults';
import { useKeptForm } from '@/core/forms/useKeptForm';
import { useLastKnown } from '@/core/react/useLastKnown';
import { Screen } from '@/ui/frame/Screen';

type Props<Known, Form> = {
  title: string;
  testID: string;
  /** What the form is made of. */
  query: Query<Known>;
  failure: string;
  /** Where the phone keeps the form. */
  keptAs: string;
  children(known: Known, kept: { values?: Form }): ReactNode;
};

/** Holds an editor back until it is known what stands on its form. From then on no failure closes it. */
export function EditorOpening<Known, Form>({
  title,
  testID,
  query,
  failure,
  keptAs,
  children,
}: Props<Known, Form>) {
  const known = useLastKnown(query.data);
  const kept = useKeptForm<Form>(keptAs);

  if (known && kept) return children(known, kept);
  return (
    <Screen
      title={title}
      testID={testID}
      back
      query={{ ...query, data: undefined }}
      failure={failure}
    />
  );
}
