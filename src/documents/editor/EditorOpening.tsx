import type { ReactNode } from 'react';
import type { Query } from '@/api/queryResults';
import { useLastKnown } from '@/core/react/hooks';
import { Screen } from '@/ui/frame/Screen';

type Props<Known> = {
  title: string;
  testID: string;
  /** What the form is made of. */
  query: Query<Known>;
  failure: string;
  children(known: Known): ReactNode;
};

/** Holds an editor back until it is known what stands on its form. From then on no failure closes it. */
export function EditorOpening<Known>({ query, children, ...screen }: Props<Known>) {
  const known = useLastKnown(query.data);
  if (known) return children(known);
  return <Screen {...screen} back query={{ ...query, data: undefined }} />;
}
