export { enterApp, TrainTracksFlow, type Leave } from './TrainTracksFlow';
export { askToSkip, useTrackStep } from './useTrackStep';
