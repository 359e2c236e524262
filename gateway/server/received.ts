/** What the app has sent, for tests to read. */
export function createReceived() {
  return {
    /** In the order of their arrival; a batch's operations share their `request`. */
    operations: [] as {
      request: number;
      name: string;
      variables: Record<string, any>;
      errors: string[];
    }[],
    /** Events of the error reporter. */
    errors: [] as Record<string, any>[],
    /** Calls of the analytics client: tracked events, screens, identifications. */
    analytics: [] as Record<string, any>[],
  };
}

/** An envelope is a line about itself, then two lines for each item: its header and its content. */
export function readErrorEvents(envelope: string): Record<string, any>[] {
  const [, ...lines] = envelope.split('\n');
  return lines.flatMap((line, index) => {
    const isHeader = index % 2 === 0 && line !== '';
    return isHeader && JSON.parse(line).type === 'event' ? [JSON.parse(lines[index + 1])] : [];
  });
}
