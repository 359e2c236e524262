export type FlagValue = boolean | string | number;
export type FlagUser = { identifier: string; email?: string; custom: Record<string, string> };
type Service = { sdkKey: string; address?: string };
type Client = Awaited<ReturnType<typeof connect>>;

/** The flag service decides for each user. Its client is loaded when it is first asked. */
export function createFlagClient(service: Service) {
  let connecting: Promise<Client> | undefined;
  const client = () =>
    (connecting ??= connect(service).catch((error) => {
      connecting = undefined;
      throw error;
    }));

  return {
    /** One flag that can't be worked out doesn't hold back the others. */
    async fetchFlags(user: FlagUser) {
      const configCat = await client();
      const { isSuccess, errorException, errorMessage } = await configCat.forceRefreshAsync();
      if (!isSuccess) throw errorException ?? new Error(errorMessage ?? undefined);

      const answers = await configCat.getAllValueDetailsAsync(user);
      const values: Record<string, FlagValue> = {};
      for (const { key, value } of answers) if (value != null) values[key] = value;
      const failure: unknown = answers.find(({ errorException }) => errorException)?.errorException;
      return { values, failure };
    },
  };
}

async function connect({ sdkKey, address }: Service) {
  const configCat = await import('@configcat/sdk');
  return configCat.getClient(sdkKey, configCat.PollingMode.ManualPoll, {
    baseUrl: address,
    dataGovernance: configCat.DataGovernance.EuOnly,
    logger: configCat.createConsoleLogger(configCat.LogLevel.Off),
  });
}
