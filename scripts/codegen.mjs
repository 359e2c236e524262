// Writes src/api/generated from the schema and the operation documents: `npm run codegen`.
import { codegen } from '@graphql-codegen/core';
import * as fragmentMatcher from '@graphql-codegen/fragment-matcher';
import * as typescript from '@graphql-codegen/typescript';
import * as operations from '@graphql-codegen/typescript-operations';
import { buildSchema, Kind, parse, visit } from 'graphql';
import { mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';

const sdl = readFileSync('src/api/schema.graphql', 'utf8');
const folder = 'src/api/operations';
const out = 'src/api/generated';
const documents = readdirSync(folder)
  .sort()
  .map((file) => ({
    location: file,
    document: parse(readFileSync(`${folder}/${file}`, 'utf8')),
  }));

const config = {
  sort: false,
  omitOperationSuffix: true,
  enumsAsConst: true,
  dedupeFragments: true,
  nonOptionalTypename: true,
  skipTypeNameForRoot: true,
  namingConvention: { enumValues: 'change-case-all#pascalCase' },
  scalars: { DateTime: 'string', Date: 'string', Time: 'string', JSON: 'any', Void: 'null' },
};

async function write(filename, plugins, pluginMap) {
  const options = { filename, schema: parse(sdl), schemaAst: buildSchema(sdl), documents, config };
  writeFileSync(`${out}/${filename}`, await codegen({ ...options, plugins, pluginMap }));
}

mkdirSync(out, { recursive: true });
// File by file: a bundler that is running loses sight of a folder that goes.
readdirSync(out).forEach((file) => rmSync(`${out}/${file}`));
await write('types.ts', [{ typescript: {} }, { operations: {} }], { typescript, operations });
for (const [name, text] of documentFiles(documents)) writeFileSync(`${out}/${name}.ts`, text);
writeFileSync(`${out}/operationNames.ts`, operationNames(documents));
await write('mocks.ts', [{ mocks: {} }], { mocks: { plugin: mocksPlugin } });
await write('possibleTypes.ts', [{ fragmentMatcher: { apolloClientVersion: 3 } }], {
  fragmentMatcher,
});
// The app's own mock engine builds the schema from this text; the first bundle doesn't load it.
writeFileSync(`${out}/schemaText.ts`, `export const schema = ${JSON.stringify(sdl)};\n`);

// Of our own: each operation as a ready-made syntax tree with its typed functions.

/** The operation's name as the code spells it: `requestSignedURL` becomes `RequestSignedUrl`. */
function stem(operation) {
  return operation.name.value.replace(/URL/g, 'Url').replace(/^./, (first) => first.toUpperCase());
}

function split(files) {
  const all = files.flatMap((file) => file.document.definitions);
  return {
    fragments: new Map(
      all.filter((d) => d.kind === Kind.FRAGMENT_DEFINITION).map((d) => [d.name.value, d]),
    ),
    operations: all.filter((d) => d.kind === Kind.OPERATION_DEFINITION),
  };
}

function spreads(definition) {
  const names = new Set();
  visit(definition, { FragmentSpread: (node) => void names.add(node.name.value) });
  return [...names];
}

function isNoise(key, value) {
  return key === 'loc' || (key !== 'definitions' && Array.isArray(value) && value.length === 0);
}

function documentText(definition) {
  const tree = JSON.stringify(definition, (key, value) =>
    isNoise(key, value) ? undefined : value,
  );
  return `doc(${[tree, ...spreads(definition)].join(', ')})`;
}

function fragmentFile(fragment) {
  const name = fragment.name.value;
  return [
    `import { doc } from '../doc';`,
    ...fragmentImports(fragment),
    `export const ${name} = ${documentText(fragment)};`,
  ];
}

function fragmentImports(definition) {
  return spreads(definition).map((name) => `import { ${name} } from './${name}';`);
}

function operationLines(operation) {
  const name = stem(operation);
  const types = `<T.${name}, T.${name}Variables>`;
  const document = `export const ${name}Document: TypedDocumentNode${types} = ${documentText(operation)};`;
  if (operation.operation !== 'query')
    return [
      document,
      `export const use${name} = (options?: Apollo.useMutation.Options${types}) => Apollo.useMutation${types}(${name}Document, options);`,
    ];

  const needsVariables = operation.variableDefinitions?.some(
    (v) => v.type.kind === Kind.NON_NULL_TYPE && !v.defaultValue,
  );
  const options = needsVariables
    ? `options: Apollo.QueryHookOptions${types} & ({ variables: T.${name}Variables } | { skip: boolean })`
    : `options?: Apollo.QueryHookOptions${types}`;
  return [
    document,
    `export const use${name} = (${options}) => Apollo.useQuery${types}(${name}Document, options);`,
    `export const use${name}LazyQuery = (options?: Apollo.useLazyQuery.Options${types}) => Apollo.useLazyQuery${types}(${name}Document, options);`,
  ];
}

function operationFile(operation) {
  return [
    `import type { TypedDocumentNode } from '@apollo/client';`,
    `import * as Apollo from '../apollo';`,
    `import { doc } from '../doc';`,
    ...fragmentImports(operation),
    `import type * as T from './types';`,
    ...operationLines(operation),
  ];
}

/** A file for each operation and fragment, so that each loads with the screens that use it. */
function documentFiles(files) {
  const { fragments, operations } = split(files);
  return [
    ...[...fragments.values()].map((each) => [each.name.value, fragmentFile(each)]),
    ...operations.map((each) => [stem(each), operationFile(each)]),
  ].map(([name, lines]) => [name, `${lines.join('\n')}\n`]);
}

/** The names as types, so that a list of them can't hold one that doesn't exist. */
function operationNames(files) {
  const { operations } = split(files);
  const union = (kind) =>
    operations
      .filter(({ operation }) => operation === kind)
      .map(({ name }) => `\n  | '${name.value}'`)
      .join('');
  return `export type QueryName =${union('query')};\n\nexport type MutationName =${union('mutation')};\n`;
}

/** One function for each query that answers it from sample data. */
function mocksPlugin(_schema, files) {
  const queries = split(files).operations.filter((o) => o.operation === 'query');
  return {
    prepend: [
      `import { type Resolvers, resolveQuery } from '../mockServer';`,
      ...queries.map(stem).map((name) => `import { ${name}Document } from './${name}';`),
      `import type * as T from './types';`,
    ],
    content: queries
      .map(stem)
      .map(
        (name) =>
          `export const get${name}Mock = (variables?: T.${name}Variables, resolvers?: Resolvers) => resolveQuery(${name}Document, variables, resolvers);`,
      )
      .join('\n'),
  };
}
