// Writes src/api/generated from the schema and the operation documents: `npm run codegen`.
import { codegen } from '@graphql-codegen/core';
import * as fragmentMatcher from '@graphql-codegen/fragment-matcher';
import * as typescript from '@graphql-codegen/typescript';
import * as operations from '@graphql-codegen/typescript-operations';
import { buildSchema, parse } from 'graphql';
import { mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { documentFiles, mocksPlugin, operationNames } from './codegenHooks.mjs';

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
