import { screen } from '../page.ts';
import { colorOf } from '../tree/looks.ts';
import type { Node, Props } from '../tree/node.ts';
import type { Kind } from '../tree/view.ts';

const SPACE = 'http://www.w3.org/2000/svg';

const SHAPES: Record<string, string | undefined> = {
  RNSVGGroup: 'g',
  RNSVGPath: 'path',
  RNSVGRect: 'rect',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGLine: 'line',
  RNSVGDefs: 'defs',
  RNSVGClipPath: 'clipPath',
  RNSVGMask: 'mask',
  RNSVGLinearGradient: 'linearGradient',
  RNSVGRadialGradient: 'radialGradient',
  RNSVGUse: 'use',
  RNSVGImage: 'image',
};

/** What is called the same on a phone and in a page. */
const NUMBERS = [
  'd',
  'x',
  'y',
  'width',
  'height',
  'rx',
  'ry',
  'cx',
  'cy',
  'r',
  'fx',
  'fy',
  'x1',
  'y1',
  'x2',
  'y2',
];

const CAPS = ['butt', 'round', 'square'];
const JOINS = ['miter', 'round', 'bevel'];

interface Brush {
  type?: number;
  payload?: number;
  brushRef?: string;
}

function paint(brush: Brush | number | null): string {
  if (brush === null) return 'none';
  if (typeof brush === 'number') return colorOf(brush) ?? 'none';
  if (brush.type === 1) return `url(#${brush.brushRef})`;
  return brush.type === 2 ? 'currentColor' : (colorOf(brush.payload) ?? 'none');
}

/** An inherited value is sent too; only those in `propList` are the shape's own. */
function attributesOf(props: Props): Record<string, unknown> {
  const own = new Set<string>(props.propList ?? []);
  const told: Record<string, unknown> = { id: props.name };
  for (const name of NUMBERS) told[name] = props[name];
  if (own.has('fill')) told.fill = paint(props.fill ?? null);
  if (own.has('stroke')) told.stroke = paint(props.stroke ?? null);
  if (own.has('fillOpacity')) told['fill-opacity'] = props.fillOpacity;
  if (own.has('strokeOpacity')) told['stroke-opacity'] = props.strokeOpacity;
  if (own.has('strokeWidth')) told['stroke-width'] = props.strokeWidth;
  if (own.has('strokeLinecap')) told['stroke-linecap'] = CAPS[props.strokeLinecap];
  if (own.has('strokeLinejoin')) told['stroke-linejoin'] = JOINS[props.strokeLinejoin];
  if (own.has('strokeDasharray')) told['stroke-dasharray'] = props.strokeDasharray?.join(' ');
  if (own.has('strokeDashoffset')) told['stroke-dashoffset'] = props.strokeDashoffset;
  if (own.has('fillRule')) told['fill-rule'] = props.fillRule === 0 ? 'evenodd' : 'nonzero';
  if (props.opacity !== undefined && props.opacity !== 1) told.opacity = props.opacity;
  if (props.matrix) told.transform = `matrix(${props.matrix.join(' ')})`;
  if (props.clipPath) told['clip-path'] = `url(#${props.clipPath})`;
  if (props.mask) told.mask = `url(#${props.mask})`;
  if (props.href) told.href = `#${props.href}`;
  return told;
}

function stopsOf(gradient: number[] = []): Element[] {
  const stops: Element[] = [];
  for (let place = 0; place < gradient.length; place += 2) {
    const stop = screen.createElementNS(SPACE, 'stop');
    stop.setAttribute('offset', String(gradient[place]));
    stop.setAttribute('stop-color', colorOf(gradient[place + 1]) ?? 'none');
    stops.push(stop);
  }
  return stops;
}

function draw(node: Node): Element[] {
  const name = SHAPES[node.name];
  if (!name) return node.children.flatMap(draw);
  const shape = screen.createElementNS(SPACE, name);
  for (const [key, value] of Object.entries(attributesOf(node.props))) {
    if (value !== undefined && value !== null) shape.setAttribute(key, String(value));
  }
  shape.append(...stopsOf(node.props.gradient), ...node.children.flatMap(draw));
  return [shape];
}

/** A drawing, with all its shapes. */
export const svg: Kind = {
  drawsChildren: true,
  element() {
    const element = screen.createElementNS(SPACE, 'svg');
    element.setAttribute('class', 'view');
    return element;
  },
  update(view, props) {
    const { minX = 0, minY = 0, vbWidth, vbHeight } = props;
    if (vbWidth && vbHeight) view.element.setAttribute('viewBox', `${minX} ${minY} ${vbWidth} ${vbHeight}`);
    if (props.align) {
      view.element.setAttribute(
        'preserveAspectRatio',
        props.align === 'none' ? 'none' : `${props.align} ${props.meetOrSlice === 1 ? 'slice' : 'meet'}`,
      );
    }
    const color = colorOf(props.color ?? props.tintColor);
    if (color) view.looks += `;color:${color}`;
    view.element.replaceChildren(...view.node.children.flatMap(draw));
  },
};
