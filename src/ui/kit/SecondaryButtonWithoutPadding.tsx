import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

/** A button that is nothing but its words or icons. */
export function SecondaryButtonWithoutPadding({ children, style, ...touchable }: TouchableProps) {
  return (
    <Touchable style={[styles.button, style]} {...touchable}>
      <View style={styles.content}>{children}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
