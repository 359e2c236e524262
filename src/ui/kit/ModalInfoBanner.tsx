import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { Icon } from './Icon';
import { NoticeBox } from './NoticeBox';
import { P } from './P';

type InfoBannerItem = {
  icon?: IconName;
  /** Of icon and text. */
  color: MessageColorKey;
  labelNode: ReactNode;
};

/** White boxes that explain something in a sheet or among settings. */
export function ModalInfoBanner({ infoBannerItems }: { infoBannerItems: InfoBannerItem[] }) {
  return (
    <View>
      {infoBannerItems.map(({ icon, color, labelNode }, index) => (
        <NoticeBox key={index} fill={theme.tokens.colors.background.white} style={styles.box}>
          {icon && (
            <View style={styles.icon}>
              <Icon name={icon} color={color} />
            </View>
          )}
          <View style={styles.label}>
            <P color={color}>{labelNode}</P>
          </View>
        </NoticeBox>
      ))}
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  box: { marginBottom: space[3] },
  icon: { padding: space[3] },
  label: { flex: 1, paddingHorizontal: space[3] },
});
