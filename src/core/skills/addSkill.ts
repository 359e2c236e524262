import type { ApolloClient } from '@apollo/client';
import { CreateNewSkillsTrainerSkillDocument } from '@/api/generated/CreateNewSkillsTrainerSkill';
import { SkillsTrainerDocument } from '@/api/generated/SkillsTrainer';

/** The skills that only the app sees being used, with their sections. The gateway marks the others. */
const sections = {
  explore_the_menu: 'getting_started',
  view_availability_for_autobook: 'work_smarter_with_autobook',
};

/** Marks a skill as learnt, once. A failure is no loss: the next use of the skill marks it. */
export async function addSkill(name: keyof typeof sections, client: ApolloClient) {
  const section = sections[name];
  try {
    const { data } = await client.query({ query: SkillsTrainerDocument });
    const known = data?.skillsTrainer?.find((each) => each?.section === section);
    if (known?.skills?.some((skill) => skill?.name === name && skill.value)) return;

    const variables = { input: { section, name } };
    await client.mutate({ mutation: CreateNewSkillsTrainerSkillDocument, variables });
    // A skill has no id by which its new state could reach the list.
    await client.query({ query: SkillsTrainerDocument, fetchPolicy: 'network-only' });
  } catch {}
}
