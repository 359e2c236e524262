import { useFlag } from '@/core/flags/flags';
import type { FlagKey } from '@/core/flags/flagTable';
import {
  DATE_LAST_PROMPTED_FOR_UPDATE_KEY,
  DATE_UPDATE_DETECTED_KEY,
} from '@/core/version/newVersion';
import { Heading3 } from '@/ui/kit/Heading';
import { StoredDates } from './StoredDates';
import { StateWord, ToolPage } from './ToolPage';

const dates = [
  { key: DATE_UPDATE_DETECTED_KEY, label: 'Update detected', name: 'update detected date' },
  { key: DATE_LAST_PROMPTED_FOR_UPDATE_KEY, label: 'Last prompted', name: 'last prompted date' },
];
const flags: FlagKey[] = [
  'checkIfNewNativeAppVersionExists',
  'checkIfNewNativeAppVersionCanBeInstantlyUpdated',
  'allowAppVersionCheckInNonProd',
  'showVersionPromptWhenOnLatestVersion',
];

/** All that decides when the engineer is asked to install a newer version. */
export const AppVersionCheckScreen = () => (
  <ToolPage>
    <StoredDates dates={dates} />
    <Heading3>Flags</Heading3>
    {flags.map((name) => (
      <FlagStatus key={name} name={name} />
    ))}
  </ToolPage>
);

function FlagStatus({ name }: { name: FlagKey }) {
  const value = useFlag(name);
  return (
    <StateWord label={name} color={value ? 'green' : 'error'}>
      {String(value)}
    </StateWord>
  );
}
