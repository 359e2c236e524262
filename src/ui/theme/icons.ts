import { outlines } from './outlines';
import { tokens } from './tokens';

/** An icon that is more than one outline in a box of 24 by 24. */
export type IconDrawing = {
  path?: string;
  /** Drawn under and over the path in colours of their own. */
  outer?: string;
  inner?: string;
  viewBox: string;
  /** Wins over the size that is asked for. */
  size?: { width: number; height: number };
  /** For when no other colour is asked for. */
  color?: string;
};

const { message } = tokens.colors;

const drawings = {
  crossNew: {
    viewBox: '0 0 24 24',
    outer: 'M12 2a10 10 0 1 0 0 20a10 10 0 1 0 0 -20Z',
    inner:
      'M8.5 7L12 10.5L15.5 7L17 8.5L13.5 12L17 15.5L15.5 17L12 13.5L8.5 17L7 15.5L10.5 12L7 8.5Z',
  },
  info: {
    viewBox: '0 0 20 20',
    size: { width: 20, height: 20 },
    color: message.action,
    path: 'M10 0a10 10 0 1 0 0 20a10 10 0 1 0 0 -20ZM10 2a8 8 0 1 1 0 16a8 8 0 1 1 0 -16ZM9 5H11V7H9ZM9 9H11V15H9Z',
  },
  newTag: {
    viewBox: '0 0 50 24',
    outer: 'M5 2H45a5 5 0 0 1 5 5V17a5 5 0 0 1 -5 5H5a5 5 0 0 1 -5 -5V7a5 5 0 0 1 5 -5Z',
    inner:
      'M9 16.5V7.5H11L15.2 13.2V7.5H17.2V16.5H15.2L11 10.8V16.5ZM20.2 7.5H26.4V9.3H22.2V11.1H25.9V12.9H22.2V14.7H26.4V16.5H20.2ZM28 7.5H30.1L31.8 13.4L33.6 7.5H35.4L37.2 13.4L38.9 7.5H41L38.2 16.5H36.2L34.5 11.2L32.8 16.5H30.8Z',
  },
  roundLock: {
    viewBox: '0 0 24 25',
    color: message.dark,
    path: 'M7 10V7a5 5 0 0 1 10 0V10H15V7a3 3 0 0 0 -6 0V10ZM4.5 10H19.5V15.5a7.5 7.5 0 0 1 -15 0ZM6.5 12V15.5a5.5 5.5 0 0 0 11 0V12ZM12 13.5a2 2 0 1 0 0 4a2 2 0 1 0 0 -4Z',
  },
  send: {
    viewBox: '0 0 17 15',
    size: { width: 17, height: 15 },
    path: 'M0 6.2L17 0L10.8 15L6.6 10.4ZM1.9 6.4L13.7 2.1L6.5 9.3ZM7.8 10.4L14.6 3.6L10.5 13.4Z',
  },
} satisfies Record<string, IconDrawing>;

export const icons = { ...outlines, ...drawings };

export type IconName = keyof typeof icons;
