import { StyleSheet, View } from 'react-native';
import type { TradespersonDetails } from '@/api/types';
import { getInitials } from '@/core/initials';
import { Avatar } from '@/ui/kit/Avatar';
import { Card } from '@/ui/kit/Card';
import { Greek } from '@/ui/kit/Greek';
import { Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { Micro } from '@/ui/kit/Micro';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { SettingsDrawerMenuSeparator } from './SettingsDrawerMenuSeparator';

type Props = { tradesperson: NonNullable<TradespersonDetails['tradesperson']> };

/** Whose app this is. */
export function SettingsDrawerHeader({ tradesperson: { fullName, companyName } }: Props) {
  return (
    <>
      <Card>
        <Inline spaceBetween={2} align="center">
          {fullName && (
            <Avatar colors={{ top: action, bottom: action }}>{getInitials(fullName)}</Avatar>
          )}
          <View style={styles.names}>
            {fullName === undefined ? (
              <Greek characters={16} aria-label="Loading full name" />
            ) : (
              <Heading3 testID="tradesperson-name">{fullName}</Heading3>
            )}
            {companyName === undefined ? (
              <Micro.Skeleton characters={12} aria-label="Loading company name" />
            ) : (
              <P color="dark" testID="tradesperson-company-name">
                {companyName}
              </P>
            )}
          </View>
        </Inline>
      </Card>
      <SettingsDrawerMenuSeparator direction="top" />
    </>
  );
}

const { action } = theme.tokens.colors.message;
const styles = StyleSheet.create({ names: { flexShrink: 1 } });
