export type { TrainTrack } from './nextTrack';
export { TrainTracksFlow, type Leave } from './TrainTracksFlow';
export { askToSkip, enterApp, useTrackStep } from './useTrackStep';
