import { StyleSheet, View } from 'react-native';
import { Circle } from '../kit/Circle';
import { Heading2 } from '../kit/Heading';
import { Icon } from '../kit/Icon';
import { Stack } from '../kit/Stack';

type Props = { successMessage: string; imageSize?: number };

/** A large tick with what has just worked, above what comes next. */
export const SuccessHeader = ({ successMessage, imageSize = 75 }: Props) => (
  <Stack spaceBefore={2} spaceAfter={4} spaceBetween={4}>
    <View testID="success-header" style={styles.picture}>
      <Circle sizeMultiplier={1.3}>
        <Icon name="tick" color="action" width={imageSize} height={imageSize} />
      </Circle>
    </View>
    <Heading2 align="center">{successMessage}</Heading2>
  </Stack>
);

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
