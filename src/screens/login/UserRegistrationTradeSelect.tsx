import { useState } from 'react';
import { ChoiceSheet } from '@/ui/frame/ChoiceSheet';
import { ActionCard } from '@/ui/kit/ActionCard';
import { trades } from './registration';

type Props = { trade: string; setTrade(trade: string): void };

export function UserRegistrationTradeSelect({ trade, setTrade }: Props) {
  const [isOpen, setOpen] = useState(false);
  const choose = (chosen: string) => {
    setTrade(chosen);
    setOpen(false);
  };
  return (
    <>
      <ActionCard
        testID="primary-trade-select"
        title="Your Main Trade"
        mandatory
        label={trade}
        boldLabel={false}
        placeholder="Select"
        placeholderColor="mid"
        icon="arrowRight"
        onPress={() => setOpen(true)}
      />
      {isOpen && <TradeModal trade={trade} setTrade={choose} closeModal={() => setOpen(false)} />}
    </>
  );
}

const choices = trades.map((trade) => ({ label: trade, value: trade }));

const TradeModal = ({ trade, setTrade, closeModal }: Props & { closeModal(): void }) => (
  <ChoiceSheet
    testID="trade-modal"
    title="Your Main Trade"
    caption="Trade"
    choices={choices}
    value={trade}
    onChoose={({ value }) => setTrade(value)}
    onClose={closeModal}
  />
);
