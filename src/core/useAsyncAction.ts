import { useCallback, useEffect, useRef, useState } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { useUpdatingRef } from './useUpdatingRef';

type Options<Result> = {
  onComplete?(result: Result): void;
  /** Without it a failure is reported. */
  onError?(error: unknown): void;
  /** A press while busy runs the action once more when the running one ends. */
  again?: boolean;
};

/** Runs an asynchronous action from a button or a form: one run at a time, and who is told how it ended. */
export function useAsyncAction<Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
  options: Options<Result> = {},
) {
  const [busy, setBusy] = useState(false);
  const [result, setResult] = useState<Result>();
  const latest = useUpdatingRef({ action, options });
  const running = useRef(false);
  const next = useRef<Args>(undefined);
  const mounted = useMounted();

  const run = useCallback(
    async (...args: Args) => {
      if (running.current) {
        if (latest.current.options.again) next.current = args;
        return;
      }
      running.current = true;
      setBusy(true);
      let finish: () => void;
      try {
        const value = await latest.current.action(...args);
        finish = () => {
          setResult(() => value);
          latest.current.options.onComplete?.(value);
        };
      } catch (error) {
        finish = () => {
          const { onError } = latest.current.options;
          if (onError) onError(error);
          else errorReporter.captureException(error);
        };
      }
      running.current = false;
      if (mounted.current) setBusy(false);
      finish();
      const waiting = next.current;
      next.current = undefined;
      if (waiting) void run(...waiting);
    },
    [latest, mounted],
  );

  return [run, busy, result] as const;
}

function useMounted() {
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return mounted;
}
