import { ActionList } from '@/ui/kit/ActionList';

type Props = {
  onSign(): void;
  onUnable(): void;
  /** The word that nobody could sign is on its way. */
  isBusy?: boolean;
};

/** Asks for the customer's signature, or for the word that it can't be had. */
export const SignatureActions = ({ onSign, onUnable, isBusy }: Props) => (
  <ActionList
    actions={[
      {
        label: 'Get signature',
        icon: 'clipboardTick',
        color: 'action',
        testID: 'get-signature-button',
        onPress: onSign,
      },
      {
        label: "Can't get signature",
        icon: 'clipboardAlert',
        color: 'error',
        testID: 'cannot-get-signature-button',
        busy: isBusy,
        onPress: onUnable,
      },
    ]}
  />
);
