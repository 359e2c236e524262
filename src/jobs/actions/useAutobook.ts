import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import {
  AvailabilityDocument,
  SetAppointmentsForAutobookingDocument,
  TradespersonDetailsDocument,
} from '@/api';
import type { SetAppointmentsForAutobooking } from '@/api/types';
import { trackEvent } from '@/core/analytics';
import { addWeeks, formatISO, startOfDay } from '@/core/dates';
import { useEvent } from '@/core/events';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useToast } from '@/core/toast';
import { useAsyncAction } from '@/core/useAsyncAction';
import { useWrite } from '@/core/useWrite';
import { ask } from '@/device/ask';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { autobook, type AppointmentSelection } from './autobook';
import { staleAfter } from './staleAfter';

/** Hands appointments to the server, which books their customers into the engineer's free slots. */
