import { screen } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Kind } from '../tree/view.ts';

export const slider: Kind = {
  drawsChildren: true,
  element(view) {
    const element = screen.createElement('input');
    element.type = 'range';
    element.className = 'view';
    element.tabIndex = -1;
    const tell = (name: string) => send(view.node, name, { value: element.valueAsNumber, fromUser: true });
    element.addEventListener('pointerdown', () => tell('topRNCSliderSlidingStart'));
    element.addEventListener('input', () => tell('topRNCSliderValueChange'));
    element.addEventListener('change', () => tell('topRNCSliderSlidingComplete'));
    return element;
  },
  update(view, props) {
    const element = view.element as HTMLInputElement;
    element.min = String(props.minimumValue ?? 0);
    element.max = String(props.maximumValue ?? 1);
    element.step = String(props.step || 'any');
    element.value = String(props.value ?? 0);
    element.disabled = props.disabled === true;
  },
};
