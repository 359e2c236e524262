// They stand beside the error reporter, which reads their data; the app takes them from here.
export { createErrorClass, LinkingError } from '@/device/errors';
