/*
 * Runs each GraphQL operation of the app against a gateway started for these tests and expects
 * answers without errors. On the way, every field that came back with a value is noted in the
 * shared set `answered`. The last test compares that set with the fields the operations select, so
 * it depends on the operation tests having run before it.
 */
import {
  buildSchema,
  getNamedType,
  isAbstractType,
  parse,
  print,
  separateOperations,
  TypeInfo,
  visit,
  visitWithTypeInfo,
  type DocumentNode,
} from 'graphql';
import { readdirSync, readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startGateway, type Gateway } from '.';
import { day, variables, type Variables } from './operationVariables';
import { signIn } from './signIn';

const folder = new URL('../src/api/', import.meta.url);
const schema = buildSchema(readFileSync(new URL('schema.graphql', folder), 'utf8'));
const texts = readdirSync(new URL('operations', folder)).map((file) =>
  readFileSync(new URL(`operations/${file}`, folder), 'utf8'),
);
/**
 * Joining the texts first lets an operation use a fragment from another file. The result is keyed
 * by operation name, and each entry holds just the fragments its operation needs.
 */
const documents = separateOperations(parse(texts.join('\n')));

let gateway: Gateway;
/** Fields that were answered with a value at least once, as "Job.id". */
const answered = new Set<string>();

beforeAll(async () => {
  gateway = await startGateway({ day });
});
afterAll(() => gateway.close());

async function send(name: string, entries: Variables[], accessToken: string) {
  const query = print(withTypeNames(documents[name]));
  const response = await fetch(`${gateway.url}/graphql`, {
    method: 'POST',
    headers: { authorization: `Bearer ${accessToken}` },
    body: JSON.stringify(entries.map((variables) => ({ query, variables }))),
  });
  return response.json();
}

test.each(Object.keys(documents))('%s is answered', async (name) => {
  gateway.reset();
  const { store } = gateway;
  const tokens = await signIn(
    gateway,
    name === 'ImpersonateUser' ? 'robin@zervio.example' : undefined,
  );
  // Built after signing in, because the login link and the refresh token come from that step.
  const spendable: Record<string, Variables> = {
    authenticateUser: { loginToken: new URL(gateway.loginLink()).searchParams.get('token') },
    RefreshAuthTokens: { refreshToken: tokens.refreshToken },
  };
  // `flat` accepts one set of variables or a list of them. An operation with no entry anywhere is
  // sent once with `{}`.
  const entries = [spendable[name] ?? variables[name]?.(store) ?? {}].flat();
  // With an empty list the loop below would check nothing and the test would pass.
  expect(entries).not.toEqual([]);
  for (const { data, errors } of await send(name, entries, tokens.accessToken)) {
    // Without errors the chain yields undefined; otherwise the joined messages show up in the
    // failure.
    expect(errors?.map(({ message }: Error) => message).join()).toBeUndefined();
    noteAnswered(data, aliasesIn(documents[name]));
  }
});

test('the sample data has a value for every field that the app reads', () => {
  // A field selected on an interface is covered as soon as one of its possible types has answered
  // it.
  const missing = selectedFields().filter((types) => !types.some((field) => answered.has(field)));
  expect(missing.map(([field]) => field)).toEqual([]);
});

const withTypeNames = (document: DocumentNode) =>
  visit(document, {
    // The operation's own selection set stays as it is; all others gain `__typename`, which
    // `noteAnswered` needs to name the holder.
    SelectionSet: (node, _, parent) =>
      parent && 'kind' in parent && parent.kind === 'OperationDefinition'
        ? undefined
        : { ...node, selections: [...node.selections, ...typeName] },
  });
const typeName = (parse('{ __typename }').definitions[0] as any).selectionSet.selections;

function aliasesIn(document: DocumentNode) {
  const aliases: Record<string, string> = {};
  visit(document, {
    Field: ({ alias, name }) => {
      if (alias) aliases[alias.value] = name.value;
    },
  });
  return aliases;
}

function noteAnswered(value: any, aliases: Record<string, string>) {
  if (Array.isArray(value)) value.forEach((item) => noteAnswered(item, aliases));
  if (!value || typeof value !== 'object') return;
  for (const [key, content] of Object.entries(value)) {
    // Null does not count as a value, but false, 0 and an empty list do.
    if (content === null) continue;
    if (value.__typename) answered.add(`${value.__typename}.${aliases[key] ?? key}`);
    noteAnswered(content, aliases);
  }
}

/** Every selected field, with the types that can hold it. */
function selectedFields(): string[][] {
  const fields = new Map<string, string[]>();
  const typeInfo = new TypeInfo(schema);
  for (const document of Object.values(documents)) {
    visit(
      document,
      visitWithTypeInfo(typeInfo, {
        Field({ name: { value: name } }) {
          const type = getNamedType(typeInfo.getParentType());
          // Root fields are skipped because root answers carry no `__typename` and so are not
          // noted.
          if (!type || type === schema.getQueryType() || type === schema.getMutationType()) return;
          const holders = isAbstractType(type) ? schema.getPossibleTypes(type) : [type];
          fields.set(
            `${type.name}.${name}`,
            holders.map((holder) => `${holder.name}.${name}`),
          );
        },
      }),
    );
  }
  return [...fields.values()];
}
