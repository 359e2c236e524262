import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObservedState } from '@/core/react/observe';
import { mockQueryStore } from '@/core/stores';
import { currentTour } from '@/core/tour/tour';
import { holdBackButton } from '@/device/backButton';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { createBundle } from './screen';

/** With the sample records, so that they are there at once. */
const useTourGuide = createBundle(async () => {
  const [guide] = await Promise.all([
    import('@/screens/tour/TourGuide'),
    import('@/api/mockServer'),
  ]);
  return guide;
});

/** Around every screen. While a tour runs nothing of them can be pressed; its code loads when it starts. */
export function TourGuideProvider({ children }: { children: ReactNode }) {
  const tour = useObservedState(currentTour);
  const isTouring = tour !== undefined;
  useEffect(() => {
    if (!isTouring) return;
    const release = holdBackButton();
    return () => {
      release();
      mockQueryStore(new Set());
    };
  }, [isTouring]);
  // Whoever signs in next begins without it.
  useEffect(() => () => void currentTour(undefined), []);

  return (
    <View style={styles.screens}>
      <View aria-hidden={isTouring} style={styles.screens}>
        {children}
        <BusyOverlay busy={isTouring} />
      </View>
      {tour && <Guide tour={tour} />}
    </View>
  );
}

function Guide({ tour }: { tour: NonNullable<ReturnType<typeof currentTour>> }) {
  const guide = useTourGuide();
  return guide && <guide.TourGuide tour={tour} />;
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
