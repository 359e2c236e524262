import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Card } from '@/ui/kit/Card';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { TextLink } from '@/ui/kit/TextLink';
import { theme } from '@/ui/theme';

type Look = Partial<ComponentProps<typeof ActionCard>>;
type Entry = Pick<Look, 'title' | 'label' | 'testID' | 'leftIcon'> & {
  route: 'AutobookingWizardIntro' | 'EditAvailability' | 'EditMaxTravelTime' | 'EditJobDurations';
};

const wizard: Entry[] = [
  {
    title: 'Autobook Setup Wizard',
    label: 'Quickly go through the basic settings for Autobook and leave the rest to us.',
    testID: 'autobook-setup-wizard-button',
    leftIcon: 'robot',
    route: 'AutobookingWizardIntro',
  },
];
const settings: Entry[] = [
  {
    title: 'Availability for Autobook',
    label: 'Set up your recurring weekly availability or create exceptions for specific weeks.',
    testID: 'autobook-availability-button',
    leftIcon: 'calendarMarked',
    route: 'EditAvailability',
  },
  {
    title: 'Max Drive Time',
    label: 'See or edit the maximum time you are willing to drive between booked jobs.',
    testID: 'drive-time-limit-button',
    leftIcon: 'timer',
    route: 'EditMaxTravelTime',
  },
  {
    title: 'Job Durations',
    label: 'Define your personal estimation of how much time different job types may take.',
    testID: 'job-durations-button',
    leftIcon: 'car',
    route: 'EditJobDurations',
  },
];

const onBlue: Look = {
  backgroundColor: 'action',
  titleColor: 'white',
  color: 'lightestBlue',
  leftIconColor: 'white',
};
const onWhite: Look = { titleColor: 'black', color: 'dark', leftIconColor: 'action' };

/** Everything that autobooking goes by, in one menu. */
export function AutobookSettingsScreen() {
  const { navigate } = useNavigation();
  return (
    <Screen title="Autobook Settings" smallTitle back testID="autobook-settings-screen">
      <View style={styles.page}>
        <Card>
          <P style={styles.intro}>
            Save time on scheduling with Autobook. Let us auto-schedule your jobs based on how often
            and where you want to work.
          </P>
          <TextLink style={styles.link} onPress={() => navigate('AutobookEducationalModal')}>
            Learn more about Autobook
          </TextLink>
        </Card>
        <Group entries={wizard} look={onBlue} />
        <Group entries={settings} look={onWhite} />
      </View>
    </Screen>
  );
}

function Group({ entries, look }: { entries: Entry[]; look: Look }) {
  const { navigate } = useNavigation();
  return (
    <Stack dividers>
      {entries.map(({ route, ...entry }, index) => (
        <ActionCard
          key={route}
          {...look}
          {...entry}
          titleStyle={styles.title}
          labelStyle={styles.label}
          boldLabel={false}
          leftIconHeight={20}
          icon="arrowRight"
          iconHeight={12}
          rightIconWidth={20}
          rightIconMarginLeft={48}
          applyBorderRadiusTop={index === 0}
          applyBorderRadiusBottom={index === entries.length - 1}
          onPress={() => navigate(route)}
        />
      ))}
    </Stack>
  );
}

const { space, typography } = theme.tokens;
const styles = StyleSheet.create({
  page: { gap: space[4], padding: space[4] },
  intro: { marginBottom: space[4] },
  link: { alignItems: 'flex-start' },
  title: {
    fontSize: typography.fontSize[2],
    lineHeight: typography.lineHeight[2],
    fontWeight: '600',
    textTransform: 'none',
  },
  label: { fontSize: 13, lineHeight: 18 },
});
