export { AppErrorBoundary, AppErrorBoundaryWithIntercom, ScreenErrorBoundary } from './boundaries';
export { createErrorBoundary } from './createErrorBoundary';
export { ErrorMessage } from './ErrorMessage';
