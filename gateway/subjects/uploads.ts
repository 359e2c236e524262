import type { MutationDeleteJobSheetAssetsArgs } from '@/api/types';
import type { Subject } from './context';

type Key = { key: string };

export default {
  Mutation: {
    requestSignedJobSheetAssetUploadURL: (_, { key }: Key, { uploadTarget }) => uploadTarget(key),
    requestCompanyLogoAssetUploadURL: (_, { key }: Key, { uploadTarget }) => uploadTarget(key),
    requestSignatureAssetUploadURL: (_, { key }: Key, { uploadTarget }) => uploadTarget(key),
    deleteJobSheetAssets(_, { keys }: MutationDeleteJobSheetAssetsArgs, { deleteFiles }) {
      deleteFiles(keys);
      return { deletedKeys: keys };
    },
  },
} satisfies Subject;
