import { palette } from '@/ui/theme/palette';
import launch1 from '../../../assets/carousels/pj-launch-1.png';
import launch2 from '../../../assets/carousels/pj-launch-2.png';
import launch3 from '../../../assets/carousels/pj-launch-3.png';
import launch4 from '../../../assets/carousels/pj-launch-4.png';
import onboarding1 from '../../../assets/carousels/pj-only-onboarding-1.png';
import onboarding2 from '../../../assets/carousels/pj-only-onboarding-2.png';
import onboarding3 from '../../../assets/carousels/pj-only-onboarding-3.png';
import onboarding4 from '../../../assets/carousels/pj-only-onboarding-4.png';
import type { CarouselPage } from './TrainTrackCarousel';

type Carousel = { pages: CarouselPage[]; offersDemo?: boolean };

/** By the track that shows them. */
export const carousels: Record<string, Carousel> = {
  'pj-only-onboarding-v1': {
    pages: [
      {
        title: 'Welcome to Zervio',
        text: 'Manage all your work in one place. Source leads, schedule work & manage paperwork.',
        image: onboarding1,
        background: palette.purple.dark,
      },
      {
        title: 'Calendar',
        text: 'View your schedule and manage your booked jobs. See which jobs are available nearby.',
        image: onboarding2,
        background: palette.blue.base,
      },
      {
        title: 'Office',
        text: 'Easily view and book jobs. Manage your invoices, contacts, quotes and certificates.',
        image: onboarding3,
        background: palette.orange.base,
      },
      {
        title: "You're in control",
        text: 'Tap your initials to set your preferences, availability and business information.',
        image: onboarding4,
        background: palette.green.base,
      },
    ],
  },
  'pj-launch-v1': {
    offersDemo: true,
    pages: [
      {
        title: 'Welcome to Private Jobs!',
        text: 'Manage your work beyond BWC\n Use your personal contacts privately\n See all your jobs on the same calendar.',
        image: launch1,
        background: palette.purple.dark,
      },
      {
        title: 'Keep your data private',
        text: 'Rest assured that the information you add will remain private. We will not share it with Brightwell Cover or anyone else.',
        image: launch2,
        background: palette.green.base,
      },
      {
        title: 'Look more professional',
        text: 'Easily create beautiful, professional and personalised invoices, quotes and records.',
        image: launch3,
        background: palette.orange.base,
      },
      {
        title: 'Save time every day',
        text: 'Take the pain out of scheduling with calendar, job booking and reminders.',
        image: launch4,
        background: palette.blue.base,
      },
    ],
  },
};
