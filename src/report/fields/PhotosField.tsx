import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { choosePhotos, takePhoto } from '@/device/photos';
import { CTAButton } from '@/ui/kit/CTAButton';
import { DeletableRow } from '@/ui/kit/DeletableRow';
import { Field } from '@/ui/kit/Field';
import { Greek } from '@/ui/kit/Greek';
import { Micro } from '@/ui/kit/Micro';
import { TextInput } from '@/ui/kit/TextInput';
import { theme } from '@/ui/theme';
import { GreekThumbnail, PhotoFailure, PhotoThumbnail } from '../uploads/Thumbnail';
import { MAX_DESCRIPTION_LENGTH, usePhotos } from '../uploads/usePhotos';
import { FieldErrorMessage } from './FieldErrorMessage';
import type { FieldProps } from './fieldProps';
import { RowDeleteButton } from './RowDeleteButton';

/** Photos of the work, each with a few words. */
export function PhotosField({ form, field, options }: FieldProps) {
  const jobSheetId = options?.job?.jobSheet?.id ?? '';
  const { photos, pick, isPicking } = usePhotos(form, field.name, jobSheetId);
  return (
    <Field showHeader={false} style={styles.card}>
      {photos.map((photo, at) => (
        <View key={photo.key} style={styles.row}>
          <PhotoRow
            photo={photo}
            number={at + 1}
            problem={<FieldErrorMessage form={form} name={`${field.name}[${at}].description`} />}
          />
        </View>
      ))}
      {isPicking && <UploadIndicatorRow />}
      <View style={styles.buttons}>
        <View style={styles.button}>
          <CTAButton variant="secondary" iconLeft="camera" onPress={() => pick(takePhoto)}>
            Live photo
          </CTAButton>
        </View>
        <View style={styles.button}>
          <CTAButton variant="secondary" iconLeft="imageLibrary" onPress={() => pick(choosePhotos)}>
            Camera roll
          </CTAButton>
        </View>
      </View>
    </Field>
  );
}

type PhotoRowProps = {
  photo: ReturnType<typeof usePhotos>['photos'][number];
  number: number;
  problem: ReactNode;
};

function PhotoRow({ photo, number, problem }: PhotoRowProps) {
  const { uri, description, isSending, sendAgain, describe, remove } = photo;
  const isTooLong = description.length > MAX_DESCRIPTION_LENGTH;
  return (
    <DeletableRow onDelete={remove}>
      <View style={styles.content}>
        <PhotoThumbnail uri={uri} size={24} number={number} isSending={isSending} />
        <View style={styles.text}>
          <TextInput
            aria-label={`Description of photo ${number}`}
            placeholder="Enter photo description"
            placeholderTextColor={colors.message.dark}
            value={description}
            onChangeText={describe}
            multiline
            // One more than is right, so that the limit can be seen.
            maxLength={MAX_DESCRIPTION_LENGTH + 1}
            style={styles.input}
          />
          <Micro color={isTooLong ? 'error' : 'dark'} align="right">
            {description.length}
          </Micro>
        </View>
        <RowDeleteButton label={`Delete photo ${number}`} onPress={remove} />
      </View>
      <View style={styles.problem}>{problem}</View>
      {sendAgain && <PhotoFailure sendAgain={sendAgain} style={styles.failure} />}
    </DeletableRow>
  );
}

/** While a photo is being chosen and made smaller. */
const UploadIndicatorRow = () => (
  <View accessible aria-label="Uploading image" style={[styles.row, styles.content]}>
    <GreekThumbnail style={styles.greek} />
    <Greek characters={23} />
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, overflow: 'hidden' },
  row: { borderBottomWidth: 1, borderColor: colors.border.grey },
  content: { flexDirection: 'row', alignItems: 'center', columnGap: space[3], padding: space[4] },
  text: { flex: 1, alignSelf: 'stretch' },
  input: { flexGrow: 1, padding: 0 },
  problem: { paddingHorizontal: space[4] },
  failure: { paddingHorizontal: space[4], paddingBottom: space[3] },
  greek: { width: space[24], height: space[24] },
  buttons: { flexDirection: 'row' },
  button: { flex: 1 },
});
