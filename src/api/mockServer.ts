import type { DocumentNode, ExecutionResult, GraphQLOutputType } from 'graphql';
import { execute } from 'graphql/execution/execute';
import {
  getNamedType,
  isAbstractType,
  isEnumType,
  isLeafType,
  isListType,
  isNonNullType,
} from 'graphql/type/definition';
import { buildSchema } from 'graphql/utilities/buildASTSchema';
import { schema as schemaText } from './generated/schemaText';
import { mocks } from './mockData';

/** By the schema's type: what a value of it is, or as much of a record as matters. */
export type Resolvers = Record<string, () => unknown>;

const schema = buildSchema(schemaText);

/** What a field must hold that nobody has thought of; where it may be empty, it is. */
const scalars: Resolvers = {
  ID: () => 'mock-id',
  String: () => 'Example',
  Boolean: () => false,
  Int: () => 1,
  Float: () => 1,
  Date: () => '2022-01-01',
  DateTime: () => '2022-01-01T09:00:00.000Z',
  Time: () => '09:00:00',
  JSON: () => ({}),
};

/** Answers queries from the schema, with as much of the given data as fits. */
function createMockServer(resolvers: Resolvers) {
  /** A record's own values come before its type's. Each field is completed when it is read. */
  function complete(type: GraphQLOutputType, own?: any, isRequired = false): unknown {
    if (isNonNullType(type)) return complete(type.ofType, own, true);
    if (own === null) return null;
    if (isListType(type)) {
      const items: unknown[] = own ?? (isLeafType(getNamedType(type)) ? [] : [undefined]);
      return items.map((item) => complete(type.ofType, item));
    }
    if (isLeafType(type)) {
      const sample = own ?? resolvers[type.name]?.();
      if (sample !== undefined || !isRequired) return sample;
      return isEnumType(type) ? type.getValues()[0].value : scalars[type.name]();
    }
    const { name } = isAbstractType(type) ? schema.getPossibleTypes(type)[0] : type;
    return { __typename: name, ...(resolvers[name]?.() as object), ...own };
  }

  return async (document: DocumentNode, variables?: object): Promise<ExecutionResult<any>> =>
    execute({
      schema,
      document,
      variableValues: variables as Record<string, unknown>,
      fieldResolver: (record, _args, _context, { fieldName, returnType }) =>
        complete(returnType, record?.[fieldName]),
    });
}

const server = createMockServer(mocks);

/** Answers from the app's sample data, or from the given data alone. */
export const resolveQuery = (document: DocumentNode, variables?: object, resolvers?: Resolvers) =>
  (resolvers ? createMockServer(resolvers) : server)(document, variables);
