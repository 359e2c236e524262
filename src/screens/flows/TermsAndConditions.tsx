import { useState } from 'react';
import { useAppConfiguration } from '@/api/generated/AppConfiguration';
import { GiveConsentDocument } from '@/api/generated/GiveConsent';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useMergeQueries, useParseQuery } from '@/api/queryResults';
import { useDataClient } from '@/core/data/client';
import { refetchFailed } from '@/core/data/refetch';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { useLogout } from '@/core/session/useLogout';
import { mainToasts } from '@/core/toast';
import { useTrackStep } from '@/core/tracks/useTrackStep';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { useWrite } from '@/core/writes/useWrite';
import { openWeb } from '@/device/links';
import { phone } from '@/device/phone';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Fallback } from '@/ui/frame/Fallback';
import { LogoPage } from '@/ui/frame/LogoPage';
import { OverSheets } from '@/ui/frame/OverSheets';
import { Checkbox } from '@/ui/kit/Checkbox';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { toConsent, toTerms } from './terms';

type Props = {
  /** After the consent has been stored. */
  onAccept(): void;
  isAcceptBusy?: boolean;
};

function TermsAndConditions(props: Props) {
  const configuration = useAppConfiguration({ fetchPolicy: 'cache-and-network' });
  const details = useTradespersonDetails();
  const terms = {
    ...useParseQuery(useMergeQueries(configuration, details), toTerms),
    refetch: () => Promise.all([configuration.refetch(), details.refetch()]),
  };
  const content = (
    <ErrorGuard query={terms} message="Something went wrong, tap to try again">
      <Fallback
        query={terms}
        fallback={!terms.error && <Spinner fill testID="terms-and-conditions-spinner" />}
      >
        {(data) => <Consent terms={data} {...props} />}
      </Fallback>
    </ErrorGuard>
  );
  // While there is nothing to answer, an open sheet can be used.
  return terms.data ? <OverSheets>{content}</OverSheets> : content;
}

function Consent({ terms, onAccept, isAcceptBusy }: Props & { terms: ReturnType<typeof toTerms> }) {
  const { termsUrl, marketingText } = terms;
  const [agrees, setAgrees] = useState(false);
  const [wantsMarketing, setWantsMarketing] = useState(false);
  const [cancel] = useLogout('Cancelled Terms and Conditions');
  const { checkNetworkBeforePress } = useNetworkCheck();

  const [giveConsent, busy] = useWrite(GiveConsentDocument, {
    failure: 'Failed to agree to Terms & Conditions',
    event: () => [
      'agree_terms_and_conditions',
      { terms_url: termsUrl, agreed_to_marketing: wantsMarketing, marketing_text: marketingText },
    ],
    onDone: onAccept,
  });

  const accept = checkNetworkBeforePress(() => {
    if (!agrees)
      return mainToasts.showToast('You must accept terms to continue', { mode: 'error' });
    const consent = toConsent(terms, wantsMarketing, phone.model);
    if (consent.length > 0) void giveConsent({ consent });
  });

  const foot = (
    <>
      {marketingText !== '' && !terms.hasPreviouslyAcceptedMarketing && (
        <Checkbox
          label={marketingText}
          isSelected={wantsMarketing}
          onPress={() => setWantsMarketing(!wantsMarketing)}
        />
      )}
      <Checkbox
        label="I have read and agree to these terms"
        isSelected={agrees}
        onPress={() => setAgrees(!agrees)}
      />
      <CTAButton busy={busy || isAcceptBusy} onPress={accept} testID="button-accept-terms">
        Next
      </CTAButton>
      <CTAButton variant="secondary" onPress={cancel}>
        Cancel
      </CTAButton>
    </>
  );
  return (
    <LogoPage testID="screen-terms-and-conditions" foot={foot}>
      {terms.hasPreviouslyAcceptedTerms ? (
        <P>
          The <TermsLink url={termsUrl} /> have been updated please ensure you read and understand
          them before continuing.
        </P>
      ) : (
        <P>
          It is important that you read and understand the <TermsLink url={termsUrl} /> that will
          apply before continuing.
        </P>
      )}
    </LogoPage>
  );
}

function TermsLink({ url }: { url: string }) {
  const open = () => {
    if (!url) return;
    void openWeb(url);
    trackEvent('open_terms_and_conditions', { terms_url: url });
  };
  return (
    <P role="link" color="action" weight="600" onPress={open}>
      Terms & Conditions
    </P>
  );
}

/** The terms as a first step. */
export function TermsAndConditionsFlow() {
  const { complete, busy } = useTrackStep();
  return <TermsAndConditions onAccept={complete} isAcceptBusy={busy} />;
}

/** New terms, over whatever the engineer was doing. */
export function TermsAndConditionsScreen() {
  const { goBack } = useNavigation();
  const client = useDataClient();
  function goOn() {
    goBack();
    // Until now the gateway has refused everything. What fails again says so on its own screen.
    refetchFailed(client).catch(() => {});
  }
  return <TermsAndConditions onAccept={goOn} />;
}
