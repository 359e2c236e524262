import { useState, type ReactNode } from 'react';
import { CTAButton } from '../kit/CTAButton';

type Props = {
  title: string;
  children(sheet: { isVisible: boolean; onDismiss(): void }): ReactNode;
};

/** A button that opens a sheet, for the stories of sheets. */
export function ModalToggle({ title, children }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <CTAButton onPress={() => setIsVisible(!isVisible)}>{title}</CTAButton>
      {children({ isVisible, onDismiss: () => setIsVisible(false) })}
    </>
  );
}
