import { useIsFocused } from '@react-navigation/native';
import { useMemo } from 'react';
import { useAppState } from '@/core/appState/useAppState';
import { startOfDay } from '@/core/time/dates';
import { now, toUKDate } from '@/device/clock';

/** The day, as midnight. A phone that was put away yesterday shows the new one when it is taken up. */
export function useToday() {
  useIsFocused();
  useAppState();
  const time = startOfDay(now()).getTime();
  return useMemo(() => toUKDate(time), [time]);
}
