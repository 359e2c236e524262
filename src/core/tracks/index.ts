export { passedSteps } from './passedSteps';
export { enterApp, getKeys, TrainTracksFlow, type Leave } from './TrainTracksFlow';
export { askToSkip, useTrackStep } from './useTrackStep';
