import type { ReactElement } from 'react';
import type { Row, Table } from './screen';

type StackOf = { Screen: (props: any) => ReactElement | null };

/** The rows of a table as the screens of a stack. */
export function screensOf(Stack: StackOf, table: Table<any>): ReactElement[] {
  return Object.entries<Row>(table).map(([name, row]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={row.Screen}
      options={{
        presentation: row.presentation,
        gestureEnabled: row.swipe !== 'off',
        ...(row.header && { headerShown: true, title: row.header }),
      }}
    />
  ));
}
