import { StyleSheet, View } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { counted } from '@/ui/counted';
import { Image } from '@/ui/frame/Image';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { theme, type IconName } from '@/ui/theme';
import { countWeeklyJobs } from '../slots/slots';
import { useWeeklyAvailability } from '../slots/useAvailability';
import { ExplanationScreen } from './ExplanationScreen';
import { TextBanner } from './TextBanner';

/** What autobooking is, and how it is set for this engineer. */
export function AutobookEducationalModal() {
  const week = useWeeklyAvailability();
  const profile = useTradespersonDetails();
  const maxTravelTime = profile.data?.tradesperson?.maxTravelTime;
  const isWeekKnown = !week.loading && !week.error;

  return (
    <ExplanationScreen>
      <View style={styles.intro}>
        <P
          role="heading"
          aria-level={2}
          color="white"
          size={28}
          lineHeight={34}
          weight="600"
          align="center"
        >
          Autobook has evolved!
        </P>
        <P color="white" align="center">
          Save time from your daily work.{'\n'}Let us auto-schedule your jobs in a time that suits
          you best!
        </P>
        <Image name="calendarWithLightning" />
        <P color="white" align="center">
          Our focus is to give you full control over how you work. This is why Autobook is based on
          your personal preferences.
        </P>
      </View>
      <View style={styles.settings}>
        <SettingCard
          icon="calendarMarked"
          title="Autobook Availability"
          advice="Choose when and how much you want to work. We’ll do the rest."
          settingTitle="Your current availability setting is"
          setting={
            week.data
              ? `${counted(countWeeklyJobs(week.data), 'job')} per week`
              : isWeekKnown && 'You have not set your availability yet'
          }
          button="Edit Autobook Availability"
          route="EditAvailability"
        />
        <SettingCard
          icon="car"
          title="Drive Time Limit"
          advice="Make your drive limit work for you! Set the max time you’re willing to drive in-between jobs. We’ll do the rest."
          settingTitle="You've currently set this to"
          setting={
            typeof maxTravelTime === 'number'
              ? `${maxTravelTime} mins`
              : profile.data && 'You have not set your drive time yet'
          }
          button="Edit Drive Time Limit"
          route="EditMaxTravelTime"
        />
      </View>
    </ExplanationScreen>
  );
}

type SettingCardProps = {
  icon: IconName;
  title: string;
  advice: string;
  settingTitle: string;
  /** Nothing until it is known. */
  setting?: string | false;
  button: string;
  route: 'EditAvailability' | 'EditMaxTravelTime';
};

function SettingCard({
  icon,
  title,
  advice,
  settingTitle,
  setting,
  button,
  route,
}: SettingCardProps) {
  const { pop, navigate } = useNavigation();
  const { popCount = 1 } = useRouteParams('AutobookEducationalModal');
  const edit = () => {
    pop(popCount);
    navigate(route);
  };
  return (
    <TextBanner icon={icon} title={title} lines={[advice]}>
      {setting && (
        <P color="action" align="center">
          {settingTitle}
          {'\n'}
          {setting}
        </P>
      )}
      <CTAButton onPress={edit}>{button}</CTAButton>
    </TextBanner>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: space[4], padding: space[4] },
  settings: { gap: space[7], paddingTop: space[3], paddingBottom: space[7] },
});
