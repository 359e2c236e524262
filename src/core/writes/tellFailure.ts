import { errorReporter } from '@/device/errorReporter';
import { mainToasts } from '../toast';

/** For what fails under the engineer's hands: the maker gets the error, the engineer the message. */
export function tellFailure(error: unknown, message: string) {
  errorReporter.captureException(error);
  mainToasts.showToast(message, { mode: 'error' });
}
