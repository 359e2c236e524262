import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useRef, type ReactNode } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useObservedState } from '@/core/react/observe';
import { addZone, currentTour } from '@/core/tour/tour';
import { ScreenScrollContext } from '../frame/screenScroll';

type Props = { /** As the tour's table names it. */ zoneKey: string; children: ReactNode };

/** Marks what the product tour explains. */
export function TourGuideZone({ zoneKey, children }: Props) {
  const view = useRef<ViewInstance>(null);
  const { frame, scrollView } = useContext(ScreenScrollContext);
  const isTouring = useObservedState(currentTour) !== undefined;

  // A covered screen may have the same place.
  useFocusEffect(
    useCallback(
      () => (isTouring ? addZone(zoneKey, { view, frame, scrollView }) : undefined),
      [isTouring, zoneKey, frame, scrollView],
    ),
  );
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}
