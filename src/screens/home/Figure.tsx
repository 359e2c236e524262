import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading1 } from '@/ui/kit/Heading';
import { Spinner } from '@/ui/kit/Spinner';

type Props = {
  /** Nothing until it is known. */
  children?: ReactNode;
  /** It couldn't be loaded: nothing turns, and nothing is told as zero. */
  isMissing?: boolean;
  Heading?: ComponentType<{ children: ReactNode }>;
};

/** A number that may still be on its way; its line is as high as it will be. */
export function Figure({ children, isMissing = false, Heading = Heading1 }: Props) {
  const isKnown = children !== undefined;
  return (
    <View style={styles.line}>
      {isKnown || isMissing ? <Heading>{isKnown ? children : '–'}</Heading> : <Spinner />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 45, alignItems: 'flex-start', justifyContent: 'center' },
});
