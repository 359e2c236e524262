type Route = { name: string; params?: object };

/** The route under the lowest one whose name has that text in it. */
export function findRouteBefore(routes: readonly Route[], text: string): Route | undefined {
  return routes[routes.findIndex(({ name }) => name.includes(text)) - 1];
}
