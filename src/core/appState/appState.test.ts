import { expect, test } from 'vitest';
import { handleAppStateChange } from './appState';

test('leaving by way of "inactive" is one departure, and every return counts', () => {
  const told: string[] = [];
  const states = ['active', 'inactive', 'background', 'active', 'inactive', 'active'] as const;
  states.slice(1).forEach((next, index) =>
    handleAppStateChange(states[index], next, {
      onForeground: () => told.push('front'),
      onBackground: () => told.push('away'),
    }),
  );
  expect(told).toEqual(['away', 'front', 'away', 'front']);
});
