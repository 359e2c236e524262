import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Stack } from '@/ui/kit/Stack';
import { TextInput } from '@/ui/kit/TextInput';
import { theme } from '@/ui/theme';
import { PhotoModal } from '../../uploads/PhotoModal';
import { PhotoFailure, PhotoThumbnail } from '../../uploads/Thumbnail';
import { usePhotos } from '../../uploads/usePhotos';
import type { FieldProps } from '../fieldProps';
import { RowDeleteButton } from '../RowDeleteButton';

/** Photos, each with a few words. Several can be chosen at once. */
export function PhotoInput({ form, field }: FieldProps) {
  const { photos, taker, waitFor, addPicture } = usePhotos(form, field.name);
  const [isAdding, setIsAdding] = useState(false);
  return (
    <Stack dividers style={styles.rows}>
      <ActionCard
        title={field.title}
        label="Add photos"
        boldLabel={false}
        icon="camera"
        onPress={() => setIsAdding(true)}
        testID={`${field.name}-record-input`}
      />
      {photos.map(({ key, ...photo }, at) => (
        <PhotoItem key={key} {...photo} number={at + 1} />
      ))}
      <PhotoModal
        isVisible={isAdding}
        onDismiss={() => setIsAdding(false)}
        allowMultiple
        taker={taker}
        waitFor={waitFor}
        onSuccess={(pictures) => pictures.forEach(addPicture)}
      />
    </Stack>
  );
}

type Photo = ReturnType<typeof usePhotos>['photos'][number];

function PhotoItem({
  uri,
  description,
  describe,
  isSending,
  sendAgain,
  remove,
  number,
}: Omit<Photo, 'key'> & { number: number }) {
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <PhotoThumbnail uri={uri} size={22} number={number} isSending={isSending} />
        <TextInput
          aria-label={`Description of photo ${number}`}
          placeholder="Description (optional)"
          placeholderTextColor={colors.message.mid}
          value={description}
          onChangeText={describe}
          multiline
          style={styles.description}
        />
        <RowDeleteButton label={`Delete photo ${number}`} onPress={remove} />
      </View>
      {sendAgain && <PhotoFailure sendAgain={sendAgain} />}
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  rows: { backgroundColor: colors.background.white },
  item: { padding: space[4], rowGap: space[3] },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: space[3] },
  description: { flex: 1, alignSelf: 'stretch', padding: 0 },
});
