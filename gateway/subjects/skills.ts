import type { SkillsTrainerSkillInput } from '@/api/types';
import { signedIn, type Context, type Subject } from './context';

/** Marks what the engineer has just done for the first time. */
export function learn(skill: string, context: Context) {
  const skills = signedIn(context).skills.flatMap((section) => section.skills);
  Object.assign(
    skills.find(({ name }) => name === skill)!,
    { value: true },
  );
}

export default {
  Query: {
    skillsTrainer: (_, __, context) => signedIn(context).skills,
  },
  Mutation: {
    /** For the skills of which only the app knows. Without a value the skill counts as done. */
    createNewSkillsTrainerSkill(_, { input }: { input: SkillsTrainerSkillInput }, context) {
      const { skills: sections } = signedIn(context);
      let entry = sections.find(({ section }) => section === input.section);
      if (!entry) sections.push((entry = { section: input.section, skills: [] }));
      let skill = entry.skills.find(({ name }) => name === input.name);
      if (!skill) entry.skills.push((skill = { name: input.name, value: true }));
      skill.value = input.value ?? true;
      return skill;
    },
  },
} satisfies Subject;
