import type { DefinitionNode, DocumentNode } from 'graphql';

/** One operation or fragment, followed by every fragment it reaches, each once. */
export function doc(own: unknown, ...fragments: DocumentNode[]): any {
  const definitions = new Set([
    own as DefinitionNode,
    ...fragments.flatMap((fragment) => fragment.definitions),
  ]);
  return { kind: 'Document', definitions: [...definitions] };
}

export function operationName(document: DocumentNode) {
  const [operation] = document.definitions;
  return operation.kind === 'OperationDefinition' ? operation.name?.value : undefined;
}
