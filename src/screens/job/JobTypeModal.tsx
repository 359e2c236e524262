import { Modal, StyleSheet, View } from 'react-native';
import { jobFields } from '@/api/jobTypes';
import { Field, Radio } from '@/ui/kit';
import { ModalScreen, Spinner } from '@/ui/frame';
import { theme } from '@/ui/theme';

const choices = jobFields[0].config.options;
export type JobTypeChoice = (typeof choices)[number];

type Props = {
  isVisible: boolean;
  /** The chosen one is marked by its value. */
  jobType?: { value?: string | null };
  setJobType(choice: JobTypeChoice): void;
  closeModal(): void;
  isLoading?: boolean;
};

/** Which kind of work a private job is. */
export function JobTypeModal({
  isVisible,
  jobType,
  setJobType,
  closeModal,
  isLoading = false,
}: Props) {
  return (
    <Modal
      visible={isVisible}
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={closeModal}
      aria-label="Job Type"
    >
      <ModalScreen
        title="Job Type"
        close={{ onPress: closeModal }}
        background="grey"
        testID="job-type-modal"
      >
        {isLoading && <Spinner />}
        <View
          role="radiogroup"
          aria-label="Job Type"
          style={[styles.list, isLoading && styles.hidden]}
        >
          <Field title="Job Type">
            {choices.map((choice) => (
              <Radio
                key={choice.value}
                label={choice.label}
                testID={`${choice.label}-test-radio-button`}
                isSelected={choice.value === jobType?.value}
                onPress={() => setJobType(choice)}
              />
            ))}
          </Field>
        </View>
      </ModalScreen>
    </Modal>
  );
}

const styles = StyleSheet.create({
  list: { padding: theme.tokens.space[4] },
  hidden: { display: 'none' },
});
