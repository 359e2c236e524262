import { env } from '@/core/env';
import { useNavigation } from '@/core/navigation/useNavigation';
import { openPhone } from '@/device/links';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P, Strong } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import type { FieldProps } from './fieldProps';

/** Why a callout's costs can't be approved here, and who can. It asks for nothing. */
export function NoApprovalText({ options }: FieldProps) {
  const { goBack } = useNavigation();
  const accept = () => {
    options?.onAccept?.();
    goBack();
  };
  return (
    <Stack spaceBetween={5} spaceBefore={3} role="alert">
      <Heading3 align="center">
        Unfortunately, we are unable to automatically authorise this callout
      </Heading3>
      <P align="center">
        Please call{' '}
        <Strong role="link" color="action" onPress={() => openPhone(env.COSTS_AUTHORISATION_PHONE)}>
          {env.COSTS_AUTHORISATION_PHONE}
        </Strong>
        , option 2
      </P>
      <CTAButton onPress={accept}>OK</CTAButton>
    </Stack>
  );
}
