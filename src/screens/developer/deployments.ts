import gte from 'semver/functions/gte';

/** A release channel of the app, as the update service lists it. */
export type DeploymentEntry = {
  name: string;
  key: string;
  latest_release?: { target_binary_range: string } | null;
};

type Running = {
  /** The installed app's version. */
  version: string;
  /** Where the code that runs now came from, unless it was installed with the app. */
  key?: string | null;
};

/** The deployment that runs now, and those that the installed app could run. */
export function toDeployments(entries: DeploymentEntry[], running: Running) {
  const isCompatible = ({ latest_release: release }: DeploymentEntry) => {
    // ">=1.5.0"
    const minimum = release?.target_binary_range.split('=')[1];
    return Boolean(minimum) && gte(running.version, minimum!);
  };
  const compatible = entries.filter(isCompatible);
  const current = running.key ? entries.find(({ key }) => key === running.key) : undefined;
  return { current, others: compatible.filter(({ name }) => name !== current?.name) };
}
