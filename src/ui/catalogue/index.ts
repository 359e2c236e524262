export { Content, Example, ModalToggle, Outline, Story } from './page';
export { action, useKnob, type StorySet } from './story';
export { StoryData } from './StoryData';
