/** A value that views are drawn by, or something that is computed of others, as the app describes it. */
export interface Config {
  type: string;
  value?: number;
  offset?: number;
  input?: number | number[];
  inputRange?: number[];
  outputRange?: (number | string)[];
  outputType?: string | null;
  extrapolateLeft?: string;
  extrapolateRight?: string;
  modulus?: number;
  min?: number;
  max?: number;
  style?: Record<string, number>;
  props?: Record<string, number>;
  transforms?: { property: string; nodeTag?: number; value?: unknown }[];
  r?: number;
  g?: number;
  b?: number;
  a?: number;
}

export interface AnimatedNode {
  config: Config;
  children: Set<number>;
  parent?: number;
  value: number;
  offset: number;
  /** Of a limited difference: where the value it follows was last. */
  followed?: number;
  view?: number;
  listened?: boolean;
}

export const nodes = new Map<number, AnimatedNode>();

const numbers = /-?\d+(\.\d+)?/g;

function between(from: unknown, to: unknown, part: number, isColor: boolean): unknown {
  if (typeof from === 'number' && typeof to === 'number') {
    if (!isColor) return from + (to - from) * part;
    const mixed = [24, 16, 8, 0].map(shift => {
      const [one, other] = [(from >>> shift) & 255, (to >>> shift) & 255];
      return Math.round(one + (other - one) * part) << shift;
    });
    return mixed.reduce((color, share) => color | share, 0);
  }
  const ends = String(to).match(numbers) ?? [];
  let place = 0;
  return String(from).replace(numbers, start => {
    const end = Number(ends[place++] ?? start);
    return String(Number(start) + (end - Number(start)) * part);
  });
}

function interpolate(config: Config, at: number): unknown {
  const { inputRange: from = [], outputRange: to = [], outputType } = config;
  const last = from.length - 1;
  let place = from.findIndex((limit, index) => index > 0 && at < limit) - 1;
  if (place < 0) place = at < (from[0] ?? 0) ? 0 : last - 1;
  const [low = 0, high = 1] = [from[place], from[place + 1]];
  let part = high === low ? (at < low ? 0 : 1) : (at - low) / (high - low);
  const outside = part < 0 ? config.extrapolateLeft : part > 1 ? config.extrapolateRight : undefined;
  if (outside === 'identity') return at;
  if (outside === 'clamp') part = Math.min(1, Math.max(0, part));
  return between(to[place], to[place + 1], part, outputType === 'color');
}

const inputsOf = ({ input = [] }: Config) => [input].flat().map(tag => Number(readNode(tag)));

const COMPUTED: Record<string, (node: AnimatedNode) => unknown> = {
  value: ({ value, offset }) => value + offset,
  interpolation: ({ config, parent }) =>
    interpolate(config, Number(parent === undefined ? 0 : readNode(parent))),
  addition: ({ config }) => inputsOf(config).reduce((sum, one) => sum + one),
  subtraction: ({ config }) => inputsOf(config).reduce((rest, one) => rest - one),
  multiplication: ({ config }) => inputsOf(config).reduce((product, one) => product * one),
  division: ({ config }) => inputsOf(config).reduce((part, one) => part / one),
  modulus({ config }) {
    const [value = 0] = inputsOf(config);
    const { modulus = 1 } = config;
    return ((value % modulus) + modulus) % modulus;
  },
  diffclamp(node) {
    const [now = 0] = inputsOf(node.config);
    const { min = 0, max = 0 } = node.config;
    node.value = Math.min(max, Math.max(min, node.value + now - (node.followed ?? now)));
    node.followed = now;
    return node.value;
  },
  color({ config: { r = 0, g = 0, b = 0, a = 0 } }) {
    const [red, green, blue, alpha] = [r, g, b, a].map(tag => Number(readNode(tag)));
    return `rgba(${red},${green},${blue},${alpha})`;
  },
  transform: ({ config }) =>
    (config.transforms ?? []).map(({ property, nodeTag, value }) => ({
      [property]: nodeTag === undefined ? value : readNode(nodeTag),
    })),
  style: ({ config }) => all(config.style),
  props({ config }) {
    const { style, ...props } = all(config.props);
    return { ...props, ...(style as object) };
  },
};

const all = (tags: Record<string, number> = {}): Record<string, unknown> =>
  Object.fromEntries(Object.entries(tags).map(([name, tag]) => [name, readNode(tag)]));

export function readNode(tag: number): unknown {
  const node = nodes.get(tag);
  return node && COMPUTED[node.config.type]?.(node);
}
