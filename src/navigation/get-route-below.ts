type Stack = { getState(): { index: number; routes: readonly { name: string }[] } };

/** The name of the route that Back leads to within the caller's own stack. */
export function getRouteBelow(navigation: Stack): string | undefined {
  const { index, routes } = navigation.getState();
  return routes[index - 1]?.name;
}
