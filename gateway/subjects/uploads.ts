import type { MutationDeleteJobSheetAssetsArgs } from '@/api/generated/types';
import type { Subject } from './context';

type Key = { key: string };

export default {
  Mutation: {
    requestSignedJobSheetAssetUploadURL: (_, { key }: Key, { uploadTarget }) => uploadTarget(key),
    requestCompanyLogoAssetUploadURL: (_, { key }: Key, { uploadTarget }) => uploadTarget(key),
    requestSignatureAssetUploadURL: (_, { key }: Key, { uploadTarget }) => uploadTarget(key),
    // The files stay until the gateway stops: nothing refers to them any more.
    deleteJobSheetAssets: (_, { keys }: MutationDeleteJobSheetAssetsArgs) => ({
      deletedKeys: keys,
    }),
  },
} satisfies Subject;
