/*
 * Sets an optional icon, on a grey ground, beside a column of content in a white box. Without an
 * icon its well is left out too, so no gap remains at the left.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

/** A few words on what a screen is for. */
export const InfoBox = ({ icon, children }: { icon?: ReactNode; children: ReactNode }) => (
  <View style={styles.box}>
    {icon && <View style={styles.well}>{icon}</View>}
    <View style={styles.content}>{children}</View>
  </View>
);

const { space, colors, borderRadius } = theme.tokens;
/**
 * `content` takes the width that the well leaves, so a long text wraps.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[3],
    padding: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
  well: {
    padding: space[3],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.grey,
  },
  content: { flex: 1, gap: space[2] },
});
