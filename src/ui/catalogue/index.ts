export { action } from './actions';
export { useKnob } from './knobs';
export { Content, Example, Outline, Story } from './page';
export type { StorySet } from './storySet';
