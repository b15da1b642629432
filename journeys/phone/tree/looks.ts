import { page } from '../page.ts';
import type { Props } from './node.ts';

/** Phones are sent a colour as a number, with its opacity in front. */
export function colorOf(value: unknown): string | undefined {
  if (typeof value !== 'number') return typeof value === 'string' ? value : undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map(shift => (value >>> shift) & 255);
  return `rgba(${red},${green},${blue},${(alpha ?? 255) / 255})`;
}

export const length = (value: unknown) => (typeof value === 'number' ? `${value}px` : String(value));

const angle = (value: unknown) => (typeof value === 'number' ? `${value}rad` : String(value));

const TRANSFORMS: Record<string, (value: unknown) => string> = {
  translate: value => `translate(${[value].flat().map(length).join(',')})`,
  translateX: value => `translateX(${length(value)})`,
  translateY: value => `translateY(${length(value)})`,
  scale: value => `scale(${[value].flat().join(',')})`,
  scaleX: value => `scaleX(${value})`,
  scaleY: value => `scaleY(${value})`,
  rotate: value => `rotate(${angle(value)})`,
  rotateZ: value => `rotate(${angle(value)})`,
  rotateX: value => `rotateX(${angle(value)})`,
  rotateY: value => `rotateY(${angle(value)})`,
  skewX: value => `skewX(${angle(value)})`,
  skewY: value => `skewY(${angle(value)})`,
  perspective: value => `perspective(${length(value)})`,
  matrix: value => `matrix3d(${[value].flat().join(',')})`,
};

const transformOf = (steps: Props[]) =>
  steps
    .flatMap(step => Object.entries(step).map(([name, value]) => TRANSFORMS[name]?.(value) ?? ''))
    .join(' ');

const CORNERS = {
  TopLeft: 'top-left',
  TopRight: 'top-right',
  BottomLeft: 'bottom-left',
  BottomRight: 'bottom-right',
  TopStart: 'top-left',
  TopEnd: 'top-right',
  BottomStart: 'bottom-left',
  BottomEnd: 'bottom-right',
};

const SIDES = { left: ['Left', 'Start'], top: ['Top'], right: ['Right', 'End'], bottom: ['Bottom'] };

const DOT = 1 / page.devicePixelRatio;

/** How thick the page draws a border: it knows whole dots only, and none thinner. */
export const drawnBorder = (width: number) =>
  width > 0 ? Math.max(1, Math.floor(width / DOT + 0.01)) * DOT : 0;

function borders(props: Props, css: string[]): void {
  for (const [side, names] of Object.entries(SIDES)) {
    const find = (what: string) =>
      ['', ...names].map(name => props[`border${name}${what}`]).findLast(value => value !== undefined);
    const width = Number(find('Width') ?? 0);
    if (!width) continue;
    const drawn = drawnBorder(width);
    const color = colorOf(find('Color')) ?? '#000';
    // What is thinner than a dot is paler in its place.
    const seen = width < drawn ? `color-mix(in srgb,${color} ${(100 * width) / drawn}%,transparent)` : color;
    css.push(`border-${side}:${drawn}px ${props.borderStyle ?? 'solid'} ${seen}`);
  }
  if (props.borderRadius !== undefined) css.push(`border-radius:${length(props.borderRadius)}`);
  for (const [name, corner] of Object.entries(CORNERS)) {
    const radius = props[`border${name}Radius`];
    if (radius !== undefined) css.push(`border-${corner}-radius:${length(radius)}`);
  }
}

interface Shadow {
  offsetX: number;
  offsetY: number;
  blurRadius?: number;
  spreadDistance?: number;
  color?: number;
  inset?: boolean;
}

const shadowOf = ({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color, inset }: Shadow) =>
  [offsetX, offsetY, blurRadius, spreadDistance].map(length).join(' ') +
  ` ${colorOf(color) ?? '#000'}${inset ? ' inset' : ''}`;

interface Gradient {
  type: string;
  direction?: { type: string; value: string | number };
  colorStops: { color: number; position?: string | number }[];
}

function gradientOf({ type, direction, colorStops }: Gradient): string {
  const stops = colorStops.map(
    ({ color, position }) => `${colorOf(color)} ${position === undefined ? '' : length(position)}`,
  );
  if (type !== 'linear-gradient') return `radial-gradient(${stops.join(',')})`;
  const to = direction?.type === 'angle' ? `${direction.value}deg` : (direction?.value ?? '180deg');
  return `linear-gradient(${to},${stops.join(',')})`;
}

/** How a view looks, apart from its place and size. */
export function looksOf(props: Props): string {
  const css: string[] = [];
  const add = (name: string, value: unknown) => {
    if (value !== undefined) css.push(`${name}:${value}`);
  };
  add('background-color', colorOf(props.backgroundColor));
  borders(props, css);
  add('opacity', props.opacity);
  if (props.transform) add('transform', transformOf(props.transform));
  if (props.transformOrigin) add('transform-origin', props.transformOrigin.map(length).join(' '));
  if (props.overflow && props.overflow !== 'visible') css.push('overflow:clip');
  // A raised view lies above its neighbours, whatever their order.
  const elevation = Number(props.elevation ?? 0);
  add('z-index', Math.round(elevation * 1000) + Number(props.zIndex ?? 0));
  if (elevation > 0) add('box-shadow', `0 ${elevation / 2}px ${elevation}px rgba(0,0,0,.24)`);
  if (props.boxShadow?.length) add('box-shadow', props.boxShadow.map(shadowOf).join(','));
  const image = props.backgroundImage ?? props.experimental_backgroundImage;
  if (image?.length) add('background-image', image.map(gradientOf).join(','));
  if (props.display === 'none') css.push('display:none');
  if (props.backfaceVisibility) add('backface-visibility', props.backfaceVisibility);
  return css.join(';');
}
