import type { AutobookTopic } from '@/core/navigation/routes';
import { autobookPictures } from '@/ui/frame/autobookPictures';
import type { IconName, MessageColorKey } from '@/ui/theme';

type Explanation = {
  title: string;
  text: string;
  icon: IconName;
  iconColor?: MessageColorKey;
  picture: keyof typeof autobookPictures;
  /** Words between asterisks are bold. */
  sections: { heading: string; paragraphs: string[] }[];
};

export const explanations: Record<AutobookTopic, Explanation> = {
  Availability: {
    title: 'Why you need to set your availability',
    text: 'We need to know the times you want to work so we can get your jobs booked in at a time that suits you!',
    icon: 'calendarMarked',
    picture: 'availability',
    sections: [
      {
        heading: 'What happens when you send a job to Autobook?',
        paragraphs: [
          'You can select jobs to send to Autobook, one by one or in *bulk by sending from Office or Unbooked Jobs.*',
          'After you send jobs to Autobook, we send an email or SMS to the customer with a link to a booking portal. We ask them to choose a *date and time* for the job (like the one on the image above).',
          'Of course, to do so, we need to be sure that you’re going to be available on that time.',
        ],
      },
      {
        heading: 'What are the best settings',
        paragraphs: [
          'Your availability is yours to manage however engineers with at least *26 slots* per week have a successful experience with Autobook.',
        ],
      },
    ],
  },
  JobDurations: {
    title: 'What are Job Durations',
    text: 'Different jobs take a different amount of time to be done. Setting these times will help us book jobs in a time efficient way.',
    icon: 'timer',
    picture: 'jobDurations',
    sections: [
      {
        heading: 'Why set Job Durations?',
        paragraphs: [
          'When we Autobook jobs for you, we avoid overbooking a slot or leaving too much time free.',
          'If you have a good idea of how long a certain type of job takes, pop it in the settings, and we’ll factor that into your calendar.',
        ],
      },
      {
        heading: 'What are the best settings ',
        paragraphs: [
          'We’ll be honest. You know better than us. We set a default duration based on our knowledge but *it’s best if you define the estimated time needed* for each job type.',
        ],
      },
    ],
  },
  DriveTime: {
    title: 'What is Max Driving Time',
    text: 'Autobook saves you time from booking jobs, but also helps you book jobs in the most convenient way for you.',
    icon: 'car',
    picture: 'driveTime',
    sections: [
      {
        heading: 'Why does drive time matter?',
        paragraphs: [
          'You know your area best. And you know what is the most amount of time you’re prepared to drive between jobs.',
          'You tell us how much you’re willing to drive and we’ll only show your customers slots within this proximity to existing jobs.',
        ],
      },
      {
        heading: 'What are the best settings',
        paragraphs: [
          'Drive time is very specific to area so you’ll know what works best for you!',
          'If you feel like you’re spending too much time in the car and not enough time on the job, you can always adjust drive time from settings and see what brings the best results for you.',
        ],
      },
    ],
  },
  UnresponsiveJobs: {
    title: 'What are unresponsive jobs In Autobook',
    text: 'These are jobs you sent to Autobook and, although we’ve sent three reminders to the customer, they still haven’t book them.',
    icon: 'calendarUnavailable',
    iconColor: 'error',
    picture: 'unresponsiveJobs',
    sections: [
      {
        heading: 'What happens when you send a job to Autobook?',
        paragraphs: [
          'Once a job has been sent to Autobook we inform your customers to book their job in.',
          'If the job does not get booked in...',
          '*We send another 3 reminders every week for the next 3 weeks.*',
          'After 28 days, we tag them as Unresponsive, and we stop sending reminders to the customer.',
        ],
      },
      {
        heading: 'What to do',
        paragraphs: ['It’s best to call the customer and get these jobs booked in manually.'],
      },
    ],
  },
};
