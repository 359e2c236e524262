import { createErrorClass } from '@/device/errors';

export const TokenStorageError = createErrorClass('TokenStorageError');
export const AuthTokenError = createErrorClass('AuthTokenError');
export const DecodeTokenError = createErrorClass('DecodeTokenError');
export const AuthenticationError = createErrorClass('AuthenticationError');
