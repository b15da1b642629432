// Checks that every text which the app shows has its English in `src/i18n/english/`.
import { globSync, readFileSync } from 'node:fs';
import { parse } from '@babel/parser';
import { english, hasChinese } from '../src/i18n/english/index.ts';

/** Texts with English of their own beside them, texts for the staff, and places that the studio knows. */
const ELSEWHERE =
  /^src\/(i18n|testing|diagnostics)\/|\.test\.tsx?$|\/(music\/shared\/texts|music\/library\/playlistShare|appUpdate\/manifest|services\/location)\.ts$/;
/** What searches, compares or reports a text does not show it. */
const NOT_SHOWN =
  /^(includes|indexOf|startsWith|endsWith|split|replace|replaceAll|match|test|Error|RegExp|reportUmengSmokeTest|submitDiagnosticsReport)$/;
/** Names of sample data, of what only the studio reads, and of what is Chinese on purpose. */
const NOT_TRANSLATED = /^(keywords|cancelReason|sample[A-Z]?\w*|zh[A-Z]\w*)$/i;
/** The dates and times made from these are translated, not the formats. */
const FORMAT = /YYYY|yyyy|MM|dd/;

const VALUE = '\0';
/** A text with values in it must have English with one of these in their places. */
const SAMPLES = ['3', '05', 'A', '12:00', '3小时'];

interface Node {
  type: string;
  loc: { start: { line: number } };
  [name: string]: unknown;
}

const isNode = (value: unknown): value is Node =>
  typeof value === 'object' && value !== null && 'type' in value && typeof value.type === 'string';
const nodes = (value: unknown): Node[] => (Array.isArray(value) ? value : [value]).filter(isNode);
const partsOf = (node: Node): Node[] =>
  Object.entries(node).flatMap(([name, value]) => (name.endsWith('Comments') ? [] : nodes(value)));
const nameOf = (node: Node | undefined): string =>
  node?.type === 'MemberExpression' ? nameOf(nodes(node.property)[0]) : String(node?.name ?? '');

const isSum = ({ type, operator }: Node) => type === 'BinaryExpression' && operator === '+';
const holdsElement = (node: Node): boolean =>
  /^JSX(Element|Fragment)$/.test(node.type) || partsOf(node).some(holdsElement);
const isText = (node: Node) =>
  /^(StringLiteral|JSXText|TemplateLiteral)$/.test(node.type) ||
  isSum(node) ||
  (node.type === 'JSXElement' && !nodes(node.children).some(holdsElement));

/** The text between tags as the compiler has it: without the white space around line breaks. */
const betweenTags = (text: string) => text.replace(/^\s*\n\s*|\s*\n\s*$/g, '').replace(/\s*\n\s*/g, ' ');

/** The whole text that a node makes, with `VALUE` for what is not known before it runs. */
function written(node: Node): string {
  if (node.type === 'StringLiteral') return String(node.value);
  if (node.type === 'JSXText') return betweenTags(String(node.value));
  if (node.type === 'JSXEmptyExpression') return '';
  if (node.type === 'JSXExpressionContainer') return nodes(node.expression).map(written).join('');
  if (node.type === 'JSXElement') return nodes(node.children).map(written).join('');
  if (isSum(node)) return [...nodes(node.left), ...nodes(node.right)].map(written).join('');
  if (node.type !== 'TemplateLiteral') return VALUE;
  return nodes(node.quasis)
    .map(({ value }) => (value as { cooked: string }).cooked)
    .join(VALUE);
}

/** The parts of a node in which texts for the screen may stand. */
function shownParts(node: Node): Node[] {
  const { type } = node;
  if (/^(TS\w*(Annotation|Declaration|Instantiation|LiteralType)|ImportDeclaration)$/.test(type)) return [];
  if (type === 'SwitchCase') return nodes(node.consequent);
  if (/^(CallExpression|NewExpression)$/.test(type) && NOT_SHOWN.test(nameOf(nodes(node.callee)[0]))) {
    return nodes(node.callee);
  }
  if (/^(ObjectProperty|VariableDeclarator)$/.test(type)) {
    const [name] = nodes(node.key ?? node.id);
    return NOT_TRANSLATED.test(nameOf(name)) ? [] : nodes(node.value ?? node.init);
  }
  const compares = type === 'BinaryExpression' && !isSum(node);
  return partsOf(node).filter(part => !compares || part.type !== 'StringLiteral');
}

type Found = { text: string; line: number };

function textsIn(node: Node, joined = false): Found[] {
  const text = isText(node);
  const own = text && !joined ? [{ text: written(node), line: node.loc.start.line }] : [];
  const joins = text || (joined && node.type === 'JSXExpressionContainer');
  return [
    ...own,
    ...shownParts(node).flatMap(part => textsIn(part, joins && part.type !== 'JSXOpeningElement')),
  ];
}

const hasEnglish = (text: string) =>
  !hasChinese(text) ||
  FORMAT.test(text) ||
  SAMPLES.some(sample => !hasChinese(english(text.replaceAll(VALUE, sample))));

const problems: string[] = [];
for (const file of globSync('{src,ui}/**/*.{ts,tsx}').filter(file => !ELSEWHERE.test(file))) {
  const code = readFileSync(file, 'utf8');
  if (!hasChinese(code)) continue;
  const { program } = parse(code, { sourceType: 'module', plugins: ['typescript', 'jsx'] });
  for (const { text, line } of nodes(program).flatMap(node => textsIn(node))) {
    if (!hasEnglish(text)) problems.push(`${file}:${line}: no English for '${text.replaceAll(VALUE, '{}')}'`);
  }
}
if (problems.length > 0) problems.push('Add it to a file of src/i18n/english/.');
for (const problem of problems) console.error(problem);
process.exit(problems.length > 0 ? 1 : 0);
