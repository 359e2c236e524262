import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import type { TextColorKey } from './colorStyles';
import { Inline } from './Inline';
import { P } from './P';

type CircleWithCountProps = Pick<
  ComponentProps<typeof Inline>,
  'spaceBetween' | 'align' | 'role' | 'aria-label'
> & {
  textValue: string | number;
  /** A colour, not a key of the theme. */
  backgroundColor: string;
  textColor?: TextColorKey;
};

export function CircleWithCount({
  textValue,
  backgroundColor,
  textColor = 'white',
  ...row
}: CircleWithCountProps) {
  return (
    <Inline {...row}>
      <View style={[styles.disc, { backgroundColor }]}>
        <P
          color={textColor}
          align="center"
          size={1}
          lineHeight={19}
          weight="500"
          flex="flexibile"
          width={DIAMETER}
          allowFontScaling={false}
        >
          {textValue}
        </P>
      </View>
    </Inline>
  );
}

const DIAMETER = theme.tokens.space[5];
const styles = StyleSheet.create({
  disc: { top: 1, width: DIAMETER, height: DIAMETER, borderRadius: DIAMETER / 2 },
});
