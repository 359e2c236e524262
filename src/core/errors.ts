// It stands beside the error reporter, which reads what these errors carry; the app takes it from here.
export { createErrorClass } from '@/device/errors';
