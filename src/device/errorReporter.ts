export const errorReporter = {
  captureException: (_error: unknown) => {},
  captureMessage: (_message: string) => {},
  addBreadcrumb: (_crumb: {
    category?: string;
    message: string;
    type?: string;
    data?: object;
  }) => {},
  setUser: (_user: Record<string, unknown> | null) => {},
  setTag: (_key: string, _value: string) => {},
};
