import { createContext, useContext, useState } from 'react';
import { Modal } from 'react-native';
import { useNoteOpening } from '../useNoteOpening';
import { ModalScreen, type ModalScreenProps } from './ModalScreen';
import { SheetCover, useIsCovered } from './OverSheets';

type PageSheetProps<Data> = ModalScreenProps<Data> & {
  /** "Cancel", or the phone's own way back. Without it the sheet can't be left: while it saves, say. */
  onClose?(): void;
};

/** Whether the sheet below is there. Two that open at once get in each other's way: after a restart, say. */
const CanOpenContext = createContext(true);

/** A modal screen without a route: it belongs to the screen below it. Open for as long as it is drawn. */
export function PageSheet<Data>({ onClose, ...screen }: PageSheetProps<Data>) {
  const canOpen = useContext(CanOpenContext);
  const [isShown, setIsShown] = useState(false);
  useNoteOpening(canOpen);
  const isCovered = useIsCovered();
  return (
    <Modal
      visible={canOpen}
      onShow={() => setIsShown(true)}
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={isCovered ? undefined : onClose}
      aria-label={screen.title}
    >
      {/* First, so that of several sheets the one in front shows the toasts. */}
      <SheetCover />
      <CanOpenContext.Provider value={isShown}>
        <ModalScreen
          close={{ onPress: onClose, show: onClose !== undefined }}
          background="grey"
          {...screen}
        />
      </CanOpenContext.Provider>
    </Modal>
  );
}
