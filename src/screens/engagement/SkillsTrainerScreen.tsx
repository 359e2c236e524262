import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { useSkillsProgress } from '@/core/skills/useSkillsProgress';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { Card } from '@/ui/kit/Card';
import { CircularProgress } from '@/ui/kit/CircularProgress';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { Confetti } from './Confetti';
import { getSkillsMappings } from './skills';

/** A checklist of what the app can do for the engineer. */
export function SkillsTrainerScreen() {
  const { goBack } = useNavigation();
  const query = useSkillsProgress();
  const mappings = getSkillsMappings(usePartners().canDoBWCJobs);

  return (
    <>
      <ModalScreen
        title="Level-up your skills!"
        close={false}
        action={{ title: 'OK', onPress: goBack }}
        background="lighter"
        query={query}
        failure="Failed to load your skills"
        scrollTestID="screen-skillstrainer"
      >
        {({ sections, progress }) => (
          <View style={styles.content}>
            <View style={styles.ring}>
              <CircularProgress progress={progress} label="Completed" />
            </View>
            {sections.map(({ section, skills }) => {
              const known = mappings[section];
              return (
                known && (
                  <View key={section}>
                    <Heading3 style={styles.title}>{known.title}</Heading3>
                    {skills.map(({ name, value }) => {
                      const skill = known.skills[name];
                      return skill && <SkillCard key={name} {...skill} isDone={Boolean(value)} />;
                    })}
                  </View>
                )
              );
            })}
          </View>
        )}
      </ModalScreen>
      {query.data?.progress === 1 && <Confetti />}
    </>
  );
}

type SkillProps = { title: string; description: string; isDone: boolean };

const SkillCard = ({ title, description, isDone }: SkillProps) => (
  <Card color={isDone ? 'lightest' : 'white'} style={styles.card}>
    <View style={styles.texts}>
      <P size={3} weight="600">
        {title}
      </P>
      <P>{description}</P>
    </View>
    <View style={styles.tick}>
      {isDone && (
        <View accessible role="img" aria-label="Done">
          <Icon name="tick" color="success" width={26} height={26} />
        </View>
      )}
    </View>
  </Card>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  content: { paddingBottom: space[15] },
  ring: { alignItems: 'center', marginVertical: space[3] },
  title: { margin: space[5] },
  card: {
    flexDirection: 'row',
    width: 'auto',
    marginHorizontal: space[5],
    marginBottom: space[2],
  },
  texts: { flex: 1 },
  tick: { width: '20%', alignItems: 'center', justifyContent: 'center' },
});
