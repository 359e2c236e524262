import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useSkillsProgress } from '@/core/skills/useSkillsProgress';
import { SkillsProgress } from '@/ui/frame/SkillsProgress';

export const SkillsReminder = () => useFlag('showSkillsTrainerInSettings') && <Progress />;

/** Stands there while something is left to learn. */
function Progress() {
  const { navigate } = useNavigation();
  const progress = useSkillsProgress().data?.progress;
  if (progress === undefined || progress === 1) return null;
  return <SkillsProgress progress={progress} onPress={() => navigate('SkillsTrainer')} />;
}
