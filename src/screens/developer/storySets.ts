import type { StorySet } from '@/ui/catalogue/storySet';

/** Every story set, in the order in which the catalogue lists them. */
export const storySets: StorySet[] = [];
