import { createContext, useContext } from 'react';

/** A context without a default: its reader fails loudly where the provider is missing. */
export function createSafeContext<Value>(name: string) {
  const context = createContext<Value | undefined>(undefined);

  function useValue() {
    const value = useContext(context);
    if (!value) {
      throw new Error(
        `No ${name} provider in scope. Provide a ${name} provider in a parent component.`,
      );
    }
    return value;
  }

  return [context, useValue] as const;
}
