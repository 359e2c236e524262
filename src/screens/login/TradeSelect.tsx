import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { ModalScreen } from '@/ui/frame';
import { ActionCard, Field, Radio } from '@/ui/kit';
import { theme } from '@/ui/theme';
import { trades } from './registration';

type Props = { trade: string; setTrade(trade: string): void };

export function TradeSelect({ trade, setTrade }: Props) {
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

function TradeModal({ trade, setTrade, closeModal }: Props & { closeModal(): void }) {
  return (
    <Modal animationType="slide" presentationStyle="pageSheet" onRequestClose={closeModal}>
      <ModalScreen
        title="Your Main Trade"
        close={{ onPress: closeModal }}
        background="grey"
        testID="trade-modal"
      >
        <View role="radiogroup" style={styles.page}>
          <Field title="Trade">
            {trades.map((each) => (
              <Radio
                key={each}
                label={each}
                isSelected={each === trade}
                onPress={() => setTrade(each)}
                testID={`${each}-test-radio-button`}
              />
            ))}
          </Field>
        </View>
      </ModalScreen>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { padding: theme.tokens.space[4] } });
