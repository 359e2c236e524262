export { action } from './actions';
export { useKnob } from './knobs';
export { ModalToggle } from './ModalToggle';
export { Content, Example, Outline, Story } from './page';
export { StoryData } from './StoryData';
export type { StorySet } from './storySet';
