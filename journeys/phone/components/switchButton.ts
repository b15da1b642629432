import { screen } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Kind, View } from '../tree/view.ts';

const boxOf = (view: View) => view.element as HTMLInputElement;

const SIZE = { width: 47, height: 27 };

export const switchButton: Kind = {
  drawsChildren: true,
  element(view) {
    const element = screen.createElement('input');
    element.type = 'checkbox';
    element.className = 'view';
    element.addEventListener('change', () => send(view.node, 'topChange', { value: element.checked }));
    return element;
  },
  update(view, props) {
    boxOf(view).setAttribute('role', 'switch');
    boxOf(view).checked = Boolean(props.on ?? props.value);
    boxOf(view).disabled = props.enabled === false || props.disabled === true;
    view.box.setMeasureFunc(() => SIZE);
  },
  commands: {
    setNativeValue(view, value: boolean) {
      boxOf(view).checked = value;
    },
  },
};
