import { useSkillsTrainer } from '@/api/generated/SkillsTrainer';
import { useParseQuery } from '@/api/queryResults';
import type { SkillsTrainer } from '@/api/types';
import { useRefetchOnFocus } from '../data/useRefetchOnFocus';

/** What the engineer has learnt to do in the app, section by section. */
export function useSkillsProgress() {
  const query = useSkillsTrainer({ fetchPolicy: 'cache-and-network' });
  useRefetchOnFocus(query);
  return useParseQuery(query, toProgress);
}

function toProgress({ skillsTrainer }: SkillsTrainer) {
  const sections = (skillsTrainer ?? []).filter((section) => section !== null);
  const shown = sections.map(({ section, skills }) => ({
    section,
    skills: (skills ?? []).filter((skill) => skill !== null),
  }));
  const skills = shown.flatMap((section) => section.skills);
  const done = skills.filter(({ value }) => value).length;
  return {
    sections: shown,
    /** From 0 to 1; nothing while there is nothing to learn. */
    progress: skills.length > 0 ? done / skills.length : undefined,
  };
}
