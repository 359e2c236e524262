import { useEffect, useState } from 'react';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuth } from '@/core/session/AuthProvider';
import { useSkillsProgress } from '@/core/skills/useSkillsProgress';
import { errorReporter } from '@/device/errorReporter';
import { storage } from '@/device/storage';
import { SkillsProgress } from '@/ui/frame/SkillsProgress';

export const SkillsReminder = () => useFlag('showSkillsTrainerInSettings') && <Progress />;

/** Stands there while something is left to learn. */
function Progress() {
  const { navigate } = useNavigation();
  const progress = useProgress();
  if (progress === undefined || progress === 1) return null;
  return <SkillsProgress progress={progress} onPress={() => navigate('SkillsTrainer')} />;
}

/** Until the gateway has answered, as it was last time: what stands below must not move under a thumb. */
function useProgress() {
  const { data, error } = useSkillsProgress();
  const key = `skillsProgress/${useAuth().user?.userId}`;
  const [last, setLast] = useState<number>();

  useEffect(() => {
    storage
      .read(key)
      .then((text) => setLast(text ? Number(text) : undefined), errorReporter.captureException);
  }, [key]);
  useEffect(() => {
    if (data) storage.write(key, String(data.progress ?? '')).catch(errorReporter.captureException);
  }, [key, data]);

  if (data) return data.progress;
  return error ? undefined : last;
}
