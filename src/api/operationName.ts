/*
 * Reads only the first definition; a fragment there gives undefined.
 */
import type { DocumentNode } from '@apollo/client';

export function operationName(document: DocumentNode) {
  const [operation] = document.definitions;
  return operation.kind === 'OperationDefinition' ? operation.name?.value : undefined;
}
