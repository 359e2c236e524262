import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ViewInstance } from 'react-native';
import { RecordTrainTracksActivityDocument } from '@/api/generated/RecordTrainTracksActivity';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { trackEvent } from '@/core/services/analytics';
import { currentTour, type TourKey } from '@/core/tour/tour';
import { useWrite } from '@/core/writes/useWrite';
import { useReducedMotion } from '@/ui/useReducedMotion';
import { Mask } from './Mask';
import { closePage, isInFront, openPage, useLeaving } from './pages';
import { showSamples } from './samples';
import { Tooltip } from './Tooltip';
import { tours } from './tours';
import { useZone } from './useZone';

const MOVE_MS = 400;
const TOOLTIP_MS = 600;

/** Leads the engineer over several pages, which show sample records meanwhile. */
export function TourGuide({ tour }: { tour: TourKey }) {
  const { steps, event, traintrackKey, finishLabel } = tours[tour];
  const [index, setIndex] = useState(0);
  const step = steps[index];
  const isLast = index === steps.length - 1;
  const { navigate } = useNavigation();
  const [record] = useWrite(RecordTrainTracksActivityDocument);

  function leave() {
    // Without the samples its page would ask the gateway for a record that isn't there.
    closePage();
    currentTour(undefined);
  }
  function skip() {
    trackEvent(event, { action: 'Skip', step: `${tour}-${step.zoneKey}` });
    leave();
  }
  function finish() {
    trackEvent(event, { action: 'End' });
    // On a bad connection nobody waits for it.
    void record({ keys: [traintrackKey] });
    leave();
  }
  function createJob() {
    finish();
    trackEvent(event, { action: 'New Job' });
    navigate('AddNewJob', { customerId: undefined });
  }
  const goOn = () => (isLast ? finish() : setIndex(index + 1));

  useEffect(() => void showSamples(), []);
  const { privatePartnerId } = usePartners();
  useEffect(() => openPage(step, privatePartnerId), [step, privatePartnerId]);
  useLeaving(step, skip);

  const layer = useRef<ViewInstance>(null);
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const area = useZone(step.zoneKey, layer, room, () => (isInFront(step) ? goOn() : skip()));
  const [shift] = useState(() => new Animated.Value(MOVE_MS));
  const speed = useReducedMotion() === false ? 1 : 0;

  return (
    <View
      ref={layer}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
      style={styles.layer}
    >
      <Mask area={area} duration={speed * MOVE_MS} />
      {area && (
        <Tooltip
          key={step.zoneKey}
          text={step.text}
          buttons={
            isLast
              ? [
                  { label: finishLabel, onPress: finish },
                  { label: step.nextLabel, onPress: createJob },
                ]
              : [
                  { label: 'Skip Tour', onPress: skip },
                  { label: step.nextLabel, onPress: goOn },
                ]
          }
          area={area}
          room={room.height}
          shift={shift}
          duration={speed * TOOLTIP_MS}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, overflow: 'hidden' },
});
