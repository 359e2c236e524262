import { useState } from 'react';
import { env } from '@/core/env';
import { useEffectOnce } from '@/core/react/hooks';
import { thisBuild } from '@/core/version/appVersion';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { crashNatively, errorReporter } from '@/device/errorReporter';
import { fetchInTime } from '@/device/fetchInTime';
import { phone } from '@/device/phone';
import { updates, useUpdateStatus } from '@/device/updates';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading1 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { SearchBar } from '@/ui/kit/SearchBar';
import { toDeployments } from './deployments';
import { ToolPage } from './ToolPage';

/** Tries the error reporter, and switches to another release of the app. */
export function DeveloperScreen() {
  const [load, , deployments] = useAsyncAction(getCodePushDeploymentsInformation);
  useEffectOnce(() => void load());
  const [filter, setFilter] = useState('');
  const shown = deployments?.others.filter(({ name }) =>
    name.toLowerCase().includes(filter.toLowerCase()),
  );

  const [install, isInstalling] = useAsyncAction(async (key: string) => {
    updates.followChannel(key);
    await updates.syncNow(true);
  });
  const percentage = Math.round(100 * useUpdateStatus().progress);

  return (
    <ToolPage testID="screen-login">
      <Heading1>Trigger exceptions</Heading1>
      {crashNatively && <CTAButton onPress={crashNatively}>Cause a native crash</CTAButton>}
      <CTAButton onPress={() => errorReporter.captureException(new Error('Test Exception'))}>
        Trigger a runtime error
      </CTAButton>

      <Heading1>Available versions</Heading1>
      {deployments?.current && <P>{deployments.current.name}</P>}
      {isInstalling && percentage > 0 && <P>{percentage} % downloaded</P>}
      <SearchBar filterItems={setFilter} switchColor />
      {shown?.map(({ name, key }) => (
        <CTAButton key={key} onPress={() => void install(key)}>
          {name}
        </CTAButton>
      ))}
    </ToolPage>
  );
}

/** A build on the developer's own machine can run everything. */
const LOCAL_VERSION = '99.0.0';

async function getCodePushDeploymentsInformation() {
  const { APPCENTER_URI, APPCENTER_APP_ID, READONLY_APPCENTER_API_TOKEN = '' } = env;
  if (APPCENTER_URI === undefined) return undefined;
  const answer = await fetchInTime(
    `${APPCENTER_URI}/v0.1/apps/Zervio/${APPCENTER_APP_ID}/deployments`,
    { headers: { Accept: 'application/json', 'X-API-Token': READONLY_APPCENTER_API_TOKEN } },
  );
  const version = phone.appVersion ?? thisBuild.version ?? 'Unknown';
  return toDeployments(await answer.json(), {
    version: version === 'local' ? LOCAL_VERSION : version,
    key: updates.running()?.channel,
  });
}
