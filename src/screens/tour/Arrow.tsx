import { StyleSheet, View } from 'react-native';
import { Drawing, Path } from '@/ui/kit/Drawing';
import { theme } from '@/ui/theme';

/** A straight edge that narrows in two curves to a blunt tip. */
const outlines = {
  up: 'M2 15.5H23.3C19 14 16.5 8 14.5 2.2Q13 -0.8 11.5 2.2C9.5 8 6.5 14 2 15.5Z',
  down: 'M2 0.5H23.3C19 2 16.5 8 14.5 13.8Q13 16.8 11.5 13.8C9.5 8 6.5 2 2 0.5Z',
};

/** From the explanation to what it is about. */
export const Arrow = ({ direction }: { direction: keyof typeof outlines }) => (
  <View testID={`tooltip-arrow-${direction}`} style={[styles.arrow, styles[direction]]}>
    <Drawing width={26} height={17}>
      <Path d={outlines[direction]} fill={color} stroke={color} />
    </Drawing>
  </View>
);

const color = theme.tokens.colors.background.white;
const styles = StyleSheet.create({
  arrow: { zIndex: 1, alignSelf: 'flex-start' },
  // It grows out of the card.
  up: { marginLeft: 20, marginBottom: -2 },
  down: { marginLeft: '80%', marginTop: -2 },
});
