import availability from '../../../assets/autobook/availability.png';
import driveTime from '../../../assets/autobook/driveTime.png';
import jobDurations from '../../../assets/autobook/jobDurations.png';
import unresponsiveJobs from '../../../assets/autobook/unresponsiveJobs.png';

/** They stand at the foot of the cards that explain booking by customers. */
export const autobookPictures = { availability, driveTime, jobDurations, unresponsiveJobs };
