import { useFlag } from '../flags/flags';
import { getPartnerType } from '../partners/partnerRules';
import { usePartners } from '../partners/partners';
import type { CustomerFilter, JobPick, Routes } from './routes';
import { useNavigation } from './useNavigation';

/** Each kind of partner has a screen of its own for the same list. */
const jobsRoutes = {
  bwc: 'BWCPartnerJobs',
  zrv: 'ZervioPartnerJobs',
  private: 'PrivatePartnerJobs',
  other: 'PartnerJobs',
} as const;
const invoicesRoutes = {
  bwc: 'BWCPartnerInvoices',
  zrv: 'ZervioPartnerInvoices',
  private: 'PrivateInvoices',
  other: 'PartnerInvoices',
} as const;

type JobsRoute = (typeof jobsRoutes)[keyof typeof jobsRoutes];

function useGetKind() {
  const hasOwnScreens = useFlag('partnerScopedScreenNames2');
  const { partners } = usePartners();
  return (partnerId?: string) =>
    (hasOwnScreens && getPartnerType(partnerId, partners)) || ('other' as const);
}

/** Opens a partner's invoices. */
export function useNavigateToPartnerInvoices() {
  const { navigate } = useNavigation();
  const getKind = useGetKind();
  return (params: NonNullable<Routes['PartnerInvoices']>) => {
    if (params.partnerId !== undefined) navigate(invoicesRoutes[getKind(params.partnerId)], params);
  };
}

type Options = {
  /** Told which screen is about to open: a form that waits for a pick sets its anchor there. */
  beforeTransition?(route: JobsRoute): void;
};

/** Opens a partner's jobs. */
export function useNavigateToJobs() {
  const { push } = useNavigation();
  const getKind = useGetKind();
  return (params: NonNullable<Routes['PartnerJobs']>, { beforeTransition }: Options = {}) => {
    const route = jobsRoutes[getKind(params.partnerId)];
    beforeTransition?.(route);
    push(route, params);
  };
}

type Picking = {
  contactId?: string;
  contactAddressId?: string;
  jobAddressId?: string;
  mode?: JobPick;
  selectingJob?: boolean;
};

/** Opens the engineer's own jobs to pick one: those of a customer, or at one of the customer's addresses. */
export function useNavigateToSelectJob() {
  const { privatePartnerId } = usePartners();
  const navigateToJobs = useNavigateToJobs();
  return (
    {
      contactId,
      contactAddressId,
      jobAddressId,
      mode = { name: 'select-job' },
      selectingJob = true,
    }: Picking,
    options?: Options,
  ) => {
    const addressId = jobAddressId ?? contactAddressId;
    const customerFilter: CustomerFilter = {
      ...(contactId && { contactId }),
      ...(addressId && { addressId }),
    };
    const partnerId = privatePartnerId ?? undefined;
    navigateToJobs({ partnerId, filter: 'All', customerFilter, mode, selectingJob }, options);
  };
}
