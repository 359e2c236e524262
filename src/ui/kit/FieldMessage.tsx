/*
 * Sets a short text in a notice box whose fill is fixed, so that only the text's colour is left to
 * the caller.
 */
import { StyleSheet } from 'react-native';
import { theme, type MessageColorKey } from '@/ui/theme';
import { NoticeBox } from './NoticeBox';
import { P } from './P';

/** A hint under a form's field. */
export function FieldMessage({ text, color = 'dark' }: { text: string; color?: MessageColorKey }) {
  return (
    <NoticeBox fill={theme.tokens.colors.message.skeleton} style={styles.box}>
      <P color={color} flex="flexibile">
        {text}
      </P>
    </NoticeBox>
  );
}

const { space } = theme.tokens;
/**
 * The margins inset the box from the edges of whatever holds it.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: space[4], marginVertical: space[2] },
});
