import type { ReactNode } from 'react';
import { Image as Picture, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import {
  theme,
  type BackgroundColorKey,
  type IconName,
  type ImageName,
  type MessageColorKey,
} from '@/ui/theme';
import { Icon } from '../kit/Icon';
import { Image } from './Image';

type Props = {
  /** Above everything. */
  tag?: ReactNode;
  background?: BackgroundColorKey;
  icon?: IconName;
  iconColor?: MessageColorKey;
  /** Of the tile that holds the icon. */
  iconBackground?: BackgroundColorKey;
  placeholderImage?: ImageName;
  /** Drawn at the foot of the card. */
  graphic?: ImageSourcePropType;
  topMargin?: number;
  bottomMargin?: number;
  children?: ReactNode;
};

/** A coloured card headed by an icon or a picture; what it says and offers are its children. */
export function BannerCard({
  tag,
  background = 'white',
  icon,
  iconColor = 'white',
  iconBackground = 'white',
  placeholderImage,
  graphic,
  topMargin,
  bottomMargin,
  children,
}: Props) {
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colors.background[background] },
        { marginTop: topMargin, marginBottom: bottomMargin },
      ]}
    >
      <View style={styles.content}>
        {tag}
        {icon && (
          <View style={[styles.icon, { backgroundColor: colors.background[iconBackground] }]}>
            <Icon name={icon} color={iconColor} width={25} height={25} />
          </View>
        )}
        {placeholderImage && (
          <View style={styles.picture}>
            <Image name={placeholderImage} />
          </View>
        )}
        {children}
      </View>
      {graphic && <Picture source={graphic} resizeMode="contain" style={styles.graphic} />}
    </View>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: { marginHorizontal: space[4], borderRadius: borderRadius.large, overflow: 'hidden' },
  content: { padding: space[4] },
  icon: {
    width: 48,
    height: 48,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: space[4],
    borderRadius: borderRadius.medium,
  },
  // The card cuts off its lower end.
  graphic: { width: '100%', height: 300, marginBottom: -40 },
  picture: { alignItems: 'center', marginBottom: space[4] },
});
