import { useState } from 'react';
import { env } from '@/core/env';
import { askToSkip, useTrackStep } from '@/core/tracks/useTrackStep';
import { openWeb } from '@/device/links';
import { carousels } from './carousels';
import { TrainTrackCarousel } from './TrainTrackCarousel';

/** The carousel of the track that the engineer is on. */
export function CarouselScreen() {
  const { currentTrack, complete, skip, busy } = useTrackStep();
  // While the next screen slides in, the track is already that screen's.
  const [{ pages, offersDemo }] = useState(() => carousels[currentTrack?.key ?? ''] ?? NONE);

  return (
    <TrainTrackCarousel
      pages={pages}
      onComplete={complete}
      onCompleteButtonText="Get started"
      onSkip={async () => {
        if (await askToSkip()) void skip();
      }}
      secondaryAction={
        offersDemo
          ? { text: 'Ask for a demo', onPress: () => openWeb(env.DEMO_BOOKING_URL) }
          : undefined
      }
      busy={busy}
    />
  );
}

const NONE = { pages: [], offersDemo: false };
