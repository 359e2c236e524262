import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';

const NavigationError = createErrorClass('NavigationError');

/** A screen that would take the place of an open section would take along what was typed. */
export function useRefuseReplacing() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { type, payload } = event.data.action;
        if (type !== 'REPLACE') return;
        event.preventDefault();
        const extra = { action: type, route: (payload as { name?: string })?.name };
        errorReporter.captureException(
          new NavigationError('Navigation attempted whilst completing jobsheet', { extra }),
        );
      }),
    [navigation],
  );
}
