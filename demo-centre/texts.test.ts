import fs from 'node:fs';
import path from 'node:path';
import * as ts from 'typescript';

const app = path.join(__dirname, '..', 'src', 'app');
const translations = path.join(__dirname, 'configuration', 'translations');

/** Some texts stand together under one key, each with a name of its own. */
const keys: string[] = [];
for (const file of fs.readdirSync(translations)) {
  JSON.parse(fs.readFileSync(path.join(translations, file), 'utf8'), (key) => void keys.push(key));
}

/** What gives a text for a key. */
const givers = ['text', 'getText', 'textForCount', 'useTextList'];

/** The keys written out in an argument, also within a condition or the call of a helper that adds the rest. */
const findWrittenKeys = (node: ts.Node): string[][] => {
  if (ts.isStringLiteralLike(node)) return [[node.text]];
  if (ts.isTemplateExpression(node)) {
    return [[node.head.text, ...node.templateSpans.map(({ literal }) => literal.text)]];
  }
  const isCompared = ts.isBinaryExpression(node) && /^[!=]==$/.test(node.operatorToken.getText());
  return isCompared ? [] : node.getChildren().flatMap(findWrittenKeys);
};

/** The pieces stand in one key, in their order. */
const isKnown = (pieces: string[]) => keys.some((key) => new RegExp(pieces.join('.+')).test(key));

test('every text that the app asks for by its key stands in the centre', () => {
  const unknown: string[] = [];
  for (const file of fs.readdirSync(app, { recursive: true, encoding: 'utf8' })) {
    if (!/(?<!\.test)\.tsx?$/.test(file)) continue;
    const source = ts.createSourceFile(
      file,
      fs.readFileSync(path.join(app, file), 'utf8'),
      ts.ScriptTarget.Latest,
      true,
    );
    const look = (node: ts.Node) => {
      if (ts.isCallExpression(node) && givers.includes(node.expression.getText())) {
        const missing = node.arguments.flatMap(findWrittenKeys).filter((pieces) => !isKnown(pieces));
        unknown.push(...missing.map((pieces) => `${file}: ${pieces.join('…')}`));
      }
      node.forEachChild(look);
    };
    look(source);
  }
  expect(unknown).toEqual([]);
});
