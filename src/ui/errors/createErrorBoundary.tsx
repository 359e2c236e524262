import { Component, type ComponentType, type ErrorInfo, type PropsWithChildren } from 'react';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';

const UnhandledError = createErrorClass('UnhandledError');

type Options<Props> = { name: string; ErrorView: ComponentType<Props> };

/**
 * A boundary that reports what failed to draw below it and shows `ErrorView`, with its own props,
 * from then on.
 */
export function createErrorBoundary<Props extends object = object>({
  name,
  ErrorView,
}: Options<Props>): ComponentType<PropsWithChildren<Props>> {
  return class extends Component<PropsWithChildren<Props>> {
    static displayName = name;
    static getDerivedStateFromError = () => ({ hasError: true });
    override state = { hasError: false };

    override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
      errorReporter.captureException(
        UnhandledError.from(error, `Error caught in ${name}`).withExtra({ componentStack }),
      );
    }

    override render() {
      return this.state.hasError ? <ErrorView {...this.props} /> : this.props.children;
    }
  };
}
