import { toClashQuestion } from '@/core/drafts/useSettle';
import type { SectionDefinition } from '../sheet/definition';

/** Before answers take the place of somebody else's. */
export const toSectionQuestion = ({ fields }: SectionDefinition, names: Iterable<string>) =>
  toClashQuestion(names, (name) =>
    fields?.find((field) => field.name === name)?.title.replace(/\?$/, ''),
  );
