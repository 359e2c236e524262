import type { FlowRoutes } from '../navigation/routes';

/** A one-time step. The gateway remembers for each engineer which ones are done. */
export type TrainTrack = {
  /** Also the name of its analytics event. */
  key: string;
  /** Leads through the track. Without one, the screen that started the tracks does. */
  screen?: keyof FlowRoutes;
};

/** Tracks come in their own order, whatever the order in which they were done. */
export const nextTrack = (tracks: TrainTrack[], doneKeys: string[]) =>
  tracks.find(({ key }) => !doneKeys.includes(key));
