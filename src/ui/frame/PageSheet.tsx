import { Modal } from 'react-native';
import { ModalScreen, type ModalScreenProps } from './ModalScreen';

type PageSheetProps<Data> = ModalScreenProps<Data> & {
  /** "Cancel", or the phone's own way back. Without it the sheet can't be left: while it saves, say. */
  onClose?(): void;
};

/** A modal screen without a route: it belongs to the screen below it. Open for as long as it is drawn. */
export const PageSheet = <Data,>({ onClose, ...screen }: PageSheetProps<Data>) => (
  <Modal
    animationType="slide"
    presentationStyle="pageSheet"
    onRequestClose={onClose}
    aria-label={screen.title}
  >
    <ModalScreen
      close={{ onPress: onClose, show: onClose !== undefined }}
      background="grey"
      {...screen}
    />
  </Modal>
);
