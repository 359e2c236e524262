import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { createTypographyStyle, theme, type IconName } from '@/ui/theme';
import { BaseText, type TextAlign } from './BaseText';
import { Icon } from './Icon';
import { Margin } from './layout';
import { NoticeBox } from './NoticeBox';

type NotificationProps = {
  variant: keyof typeof theme.notification.variant;
  children?: ReactNode;
  icon?: IconName;
  align?: TextAlign;
  testID?: string;
};

export function Notification({ variant, children, icon, align, testID }: NotificationProps) {
  const { text, background } = theme.tokens.colors.tag[theme.notification.variant[variant].color];
  return (
    <NoticeBox fill={background} testID={testID}>
      {icon && (
        <Margin right={2}>
          <Icon name={icon} />
        </Margin>
      )}
      <BaseText align={align} base={styles.text} style={{ color: text }}>
        {children}
      </BaseText>
    </NoticeBox>
  );
}

const styles = StyleSheet.create({
  text: { ...createTypographyStyle(theme.tokens, theme.notification.base.text), flex: 1 },
});
