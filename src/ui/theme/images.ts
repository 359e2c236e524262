/*
 * Gathers the illustrations in one table, keyed by name, which the theme carries as `images`; a
 * new picture needs both its import and its entry in the table, as the bundler finds assets by
 * their static paths.
 */
import calculator from '../../../assets/illustrations/calculator.png';
import calendar from '../../../assets/illustrations/calendar.png';
import calendarWithLightning from '../../../assets/illustrations/calendarWithLightning.png';
import calendarWithLightningThreeDimensions from '../../../assets/illustrations/calendarWithLightningThreeDimensions.png';
import cardMachine from '../../../assets/illustrations/cardMachine.png';
import form from '../../../assets/illustrations/form.png';
import lightning from '../../../assets/illustrations/lightning.png';
import message from '../../../assets/illustrations/message.png';
import thumbsUp from '../../../assets/illustrations/thumbsUp.png';
import tools from '../../../assets/illustrations/tools.png';

/** The illustrations of empty lists and banners. */
export const images = {
  calculator,
  calendar,
  calendarWithLightning,
  calendarWithLightningThreeDimensions,
  cardMachine,
  form,
  lightning,
  message,
  thumbsUp,
  tools,
};

/**
 * Follows the table's keys, so removing an entry turns each typed use of its name into a compile
 * error.
 */
export type ImageName = keyof typeof images;
