import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { waitMs } from '@/core/time/dates';
import type { IconName } from '@/ui/theme';

export type AddNewOption = { title: string; icon: IconName; onPress(): void };

/** The list of certificates asks for a type as it opens, and the next sheet needs this one gone. */
const BEFORE_NEXT_SHEET_MS = 500;

/** What an engineer can create, in the groups in which it is offered. */
export function useOfficeModalConfig(): Record<'EVENT' | 'PRODUCTIVITY', AddNewOption[]> {
  const { navigate } = useNavigation();
  const showNewCreateJobFlow = useFlag('showNewCreateJobFlow');

  function addJob() {
    if (!showNewCreateJobFlow) return navigate('AddNewJob', {});
    navigate('SelectContact', { mode: 'create-job-from-contact', showAddressModal: true });
  }
  async function addCertificate() {
    await waitMs(BEFORE_NEXT_SHEET_MS);
    navigate('Records', { recordTypeModalVisible: true });
  }

  return {
    EVENT: [{ title: 'Job', icon: 'spanner', onPress: addJob }],
    PRODUCTIVITY: [
      { title: 'Contact', icon: 'contact', onPress: () => navigate('AddNewContact') },
      { title: 'Quote', icon: 'quotes', onPress: () => navigate('CreateQuote') },
      { title: 'Certificate', icon: 'records', onPress: addCertificate },
      { title: 'Invoice', icon: 'invoices', onPress: () => navigate('CreatePrivateInvoice') },
    ],
  };
}
