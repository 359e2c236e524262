import type { ApolloClient } from '@apollo/client';
import { DeleteJobSheetAssetsDocument } from '@/api/generated/DeleteJobSheetAssets';

/** Deletes a job sheet's photos from the store, by the addresses that their uploads resolved to. */
export async function deletePhotos(
  client: Pick<ApolloClient, 'mutate'>,
  jobSheetId: string,
  addresses: string[],
) {
  if (addresses.length === 0) return;
  const keys = addresses.map((address) => address.slice(address.lastIndexOf('/') + 1));
  await client.mutate({
    mutation: DeleteJobSheetAssetsDocument,
    variables: { jobSheetId, keys },
  });
}
