import { inEnglish } from './loadEnglish';
import { getCurrentLocale } from './locale';
import { aroundWritten } from './written';

type Params = Readonly<Record<string, unknown>>;

/** The text in the member's language, with `{{name}}` filled from `params`. */
export function tx(text: string, params?: Params): string {
  return formatMessage(getCurrentLocale() === 'en-US' ? aroundWritten(text, inEnglish) : text, params);
}

/**
 * For a word that English tells apart by its sense, which follows in brackets: `txAs('预约（动作）')` has English of its own,
 * and in Chinese reads "预约".
 */
export const txAs = (text: string): string =>
  getCurrentLocale() === 'en-US' ? tx(text) : text.replace(/（[^）]*）$/, '');

/** For an optional title or placeholder: what is no text comes back as it is. */
export function txOptional(text: string, params?: Params): string;
export function txOptional<Value>(value: Value, params?: Params): Value;
export function txOptional(value: unknown, params?: Params): unknown {
  return typeof value === 'string' ? tx(value, params) : value;
}

/** For the children of a text component: texts are translated at any depth, elements and numbers stay. */
export function txNode<Node>(node: Node): Node;
export function txNode(node: unknown): unknown {
  return Array.isArray(node) ? node.map(member => txNode(member)) : txOptional(node);
}

/** As `txNode`, but a text drawn in pieces is looked up whole first: English may order it otherwise. */
export function txChildren<Children>(children: Children): Children | string;
export function txChildren(children: unknown): unknown {
  if (getCurrentLocale() === 'zh-CN') return children;
  const pieces = Array.isArray(children) ? children : [];
  if (pieces.length > 0 && pieces.every(piece => typeof piece === 'string' || typeof piece === 'number')) {
    const whole = pieces.join('');
    const translated = tx(whole);
    if (translated !== whole) return translated;
  }
  return txNode(children);
}

export const createNamespacedT = (namespace: string) => (key: string, params?: Params) =>
  tx(`${namespace}.${key}`, params);

export function formatMessage(text: string, params?: Params): string {
  if (!params) return text;
  return text.replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) =>
    Object.hasOwn(params, name) ? String(params[name] ?? '') : '',
  );
}
