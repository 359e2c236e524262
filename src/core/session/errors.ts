import { createErrorClass } from '@/device/errors';

export const TokenStorageError = createErrorClass('TokenStorageError');
export const AuthTokenError = createErrorClass('AuthTokenError');
export const DecodeTokenError = createErrorClass('DecodeTokenError');
export const AuthenticationError = createErrorClass('AuthenticationError');
/** What was begun in a session ends with it, also when the same user signs in again. */
export const SessionEndedError = createErrorClass('SessionEndedError');
