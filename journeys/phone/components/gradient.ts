import { colorOf } from '../tree/looks.ts';
import type { Kind } from '../tree/view.ts';

const pointOf = (point: unknown, usual: [number, number]) =>
  (Array.isArray(point) ? point : point ? Object.values(point) : usual) as [number, number];

export const gradient: Kind = {
  update(view, props) {
    const [fromX, fromY] = pointOf(props.startPoint, [0.5, 0]);
    const [toX, toY] = pointOf(props.endPoint, [0.5, 1]);
    const turn = Math.atan2(toY - fromY, toX - fromX) + Math.PI / 2;
    const stops = props.colors.map((color: number, place: number) => {
      const at = props.locations?.[place];
      return `${colorOf(color)}${at === undefined ? '' : ` ${at * 100}%`}`;
    });
    view.looks += `;background-image:linear-gradient(${turn}rad,${stops.join(',')});overflow:clip`;
  },
};
