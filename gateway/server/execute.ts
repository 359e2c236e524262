/*
 * Runs GraphQL operations against the generated schema. The subjects' resolvers are merged into
 * one table by type and field, and a single field resolver looks each field up there, because a
 * schema built from text has no resolvers. Parsed documents are shared by all executors, keyed by
 * their text.
 */
import {
  buildSchema,
  execute,
  GraphQLError,
  parse,
  validate,
  type DocumentNode,
  type ExecutionResult,
} from 'graphql';
import { schema as schemaText } from '@/api/generated/schemaText';
import type { Context, Subject } from '../subjects/context';

export type Operation = {
  operationName?: string;
  query: string;
  variables?: Record<string, unknown>;
};

const schema = buildSchema(schemaText);
const documents = new Map<string, DocumentNode>();

/**
 * Only valid documents are kept, so a faulty text is parsed and refused anew each time. Of several
 * validation errors the first is thrown.
 */
function readDocument(text: string) {
  let document = documents.get(text);
  if (!document) {
    document = parse(text);
    const [error] = validate(schema, document);
    if (error) throw error;
    documents.set(text, document);
  }
  return document;
}

/** Answers operations from the subjects' resolvers; a field without one is the record's own. */
export function createExecutor(subjects: Subject[], publicFields: string[]) {
  const resolvers: Subject = {};
  for (const subject of subjects) {
    for (const [type, fields] of Object.entries(subject)) {
      // Subjects may add to the same type; if two define the same field, the later one wins.
      resolvers[type] = { ...resolvers[type], ...fields };
    }
  }

  return async (operation: Operation, context: Context): Promise<ExecutionResult> => {
    try {
      const result = await execute({
        schema,
        document: readDocument(operation.query),
        operationName: operation.operationName,
        variableValues: operation.variables,
        contextValue: context,
        fieldResolver(record, args, _, { parentType, fieldName }) {
          const isRoot = parentType.name === 'Query' || parentType.name === 'Mutation';
          // Only root fields are checked, as nested ones are reached through a root field that was
          // let through.
          if (isRoot && !context.userId && !publicFields.includes(fieldName)) {
            throw new GraphQLError('Not signed in', { extensions: { code: 'UNAUTHENTICATED' } });
          }
          const resolve = resolvers[parentType.name]?.[fieldName];
          if (resolve) return resolve(record, args, context);
          if (isRoot) throw new Error(`Nothing answers ${fieldName}`);
          return record[fieldName];
        },
        // For interfaces and unions the record's own __typename comes first, then the type's
        // __resolveType.
        typeResolver: (record, _, __, type) =>
          record.__typename ?? resolvers[type.name]?.__resolveType?.(record, {}, context),
      });
      for (const { originalError } of result.errors ?? []) {
        // What a resolver did not mean to throw is a fault of the gateway.
        if (originalError && !(originalError instanceof GraphQLError)) console.error(originalError);
      }
      return result;
    } catch (error) {
      // Parsing and validation errors end here before any field is resolved, so the answer has
      // errors and no data.
      return { errors: [error as GraphQLError] };
    }
  };
}
