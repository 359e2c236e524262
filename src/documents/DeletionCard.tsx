import type { ApolloCache } from '@apollo/client';
import { useDataClient } from '@/core/data/client';
import { findEngineer } from '@/core/data/lists';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { ActionCard } from '@/ui/kit/ActionCard';
import type { DocumentDescription } from './description';
import { fetchDocument } from './useDocument';

/** Asks, then deletes. */
export function useDeleteDocument(kind: DocumentDescription, onDone: () => void) {
  const client = useDataClient();
  const { texts } = kind;
  return useConfirmedWrite(kind.remove.document, texts.deletion, {
    success: texts.deleted,
    failure: texts.notDeleted,
    // Once it is gone, the gateway refuses to delete it again.
    findMade: async (variables, _, client) =>
      (await fetchDocument(kind, variables.id, client, 'no-cache'))
        ? undefined
        : { [kind.remove.field]: variables },
    evict: (_, { id }) => [{ __typename: kind.typename, id }],
    refetch: kind.stale,
    onDone(_, { id }) {
      forget(kind, id, client.cache);
      onDone();
    },
  });
}

/** The details below an editor close at once, without asking the gateway what has become of it. */
function forget({ get }: DocumentDescription, id: string, cache: ApolloCache) {
  const isAbout = (storeFieldName: string) => storeFieldName.includes(JSON.stringify(id));
  cache.modify({
    id: findEngineer(cache),
    fields: {
      [get.field]: (known, { storeFieldName }) => (isAbout(storeFieldName) ? null : known),
    },
  });
}

type Props = {
  kind: DocumentDescription;
  label: string;
  onPress(): void;
  isBusy?: boolean;
};

/** At the end of a document and of its editor: deletes it. */
export const DeletionCard = ({ kind, ...card }: Props) => (
  <ActionCard
    {...card}
    icon="trash"
    color="error"
    applyBorderRadiusTop
    applyBorderRadiusBottom
    testID={`delete-${kind.word}-button`}
  />
);
