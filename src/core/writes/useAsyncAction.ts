import { useCallback, useRef, useState } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { useUpdatingRef } from '../react/hooks';

type Options<Result> = {
  onComplete?(result: Result): void;
  /** Without it a failure is reported. */
  onError?(error: unknown): void;
  /** A press while busy runs the action once more when the running one ends. */
  again?: boolean;
};

/** An asynchronous action of a button or a form. A press while it runs does nothing, unless `again` is set. */
export function useAsyncAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  options: Options<Result> = {},
) {
  const [busy, setBusy] = useState(false);
  const [result, setResult] = useState<Result>();
  const latest = useUpdatingRef({ action, options });
  const isRunning = useRef(false);
  const waiting = useRef<Args>(undefined);

  const run = useCallback(
    async function run(...args: Args): Promise<void> {
      if (isRunning.current) {
        if (latest.current.options.again) waiting.current = args;
        return;
      }
      isRunning.current = true;
      setBusy(true);
      const [outcome] = await Promise.allSettled([(async () => latest.current.action(...args))()]);
      isRunning.current = false;
      setBusy(false);

      const { onComplete, onError = errorReporter.captureException } = latest.current.options;
      if (outcome.status === 'rejected') onError(outcome.reason);
      else {
        setResult(() => outcome.value);
        onComplete?.(outcome.value);
      }

      const next = waiting.current;
      waiting.current = undefined;
      if (next) void run(...next);
    },
    [latest],
  );

  return [run, busy, result] as const;
}
