import { Edge } from 'yoga-layout';
import { isIPhone } from '../device.ts';
import { screen } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Box } from '../tree/layout.ts';
import { lettersOf } from '../tree/letters.ts';
import { colorOf } from '../tree/looks.ts';
import type { Props } from '../tree/node.ts';
import { measureText } from '../tree/text.ts';
import { layOutSoon } from '../tree/tree.ts';
import { destroyView, type Kind, type View } from '../tree/view.ts';

type Field = HTMLInputElement | HTMLTextAreaElement;

const fieldOf = (view: View) => view.element as Field;

const KEYBOARDS: Record<string, string> = {
  numeric: 'numeric',
  'number-pad': 'numeric',
  'decimal-pad': 'decimal',
  'phone-pad': 'tel',
  'email-address': 'email',
  url: 'url',
};

/** How often each field has told the app of a change. An answer to an earlier one comes too late. */
const changes = new WeakMap<View, number>();

function listen(view: View, field: Field): void {
  const tell = (name: string, event: Props = {}) => send(view.node, name, { text: field.value, ...event });
  const tellSelection = () => {
    const { selectionStart: start, selectionEnd: end } = field;
    send(view.node, 'topSelectionChange', { selection: { start: start ?? 0, end: end ?? 0 } });
  };
  field.addEventListener('focus', () => tell('topFocus'));
  field.addEventListener('blur', () => {
    tell('topEndEditing');
    tell('topBlur');
  });
  field.addEventListener('input', () => {
    const eventCount = (changes.get(view) ?? 0) + 1;
    changes.set(view, eventCount);
    tell('topChange', { eventCount });
    tellSelection();
    grow(view);
  });
  field.addEventListener('keydown', event => {
    const { key, isComposing } = event as KeyboardEvent;
    if (key.length === 1 || key === 'Enter' || key === 'Backspace') send(view.node, 'topKeyPress', { key });
    const { submitBehavior } = view.props;
    if (key !== 'Enter' || isComposing || submitBehavior === 'newline') return;
    event.preventDefault();
    tell('topSubmitEditing');
    if (submitBehavior !== 'submit') field.blur();
  });
}

function write(view: View, text: string): void {
  const field = fieldOf(view);
  if (field.value !== text) field.value = text;
}

/** A field of several lines is as high as its text. */
function grow(view: View): void {
  if (!view.props.multiline) return;
  const { scrollHeight: height, clientWidth: width } = view.element;
  send(view.node, 'topContentSizeChange', { contentSize: { width, height } });
  view.box.markDirty();
  layOutSoon();
}

const asHtml = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** Where the selection begins and ends, from the top of the field. */
export function caretOf(view: View) {
  const { value, selectionStart, selectionEnd, clientWidth } = fieldOf(view);
  const letters = lettersOf(view.props);
  const padding = view.box.getComputedPadding(Edge.Top);
  return [selectionStart, selectionEnd].map(place => {
    const position = place ?? value.length;
    const text = view.props.multiline ? value.slice(0, position) : '';
    const { height } = measureText(letters, asHtml(`${text} `), clientWidth);
    return { x: 0, y: padding + height, position };
  });
}

/** What an Android field has around its text where the app says nothing of it. */
const PADDING = [
  [Edge.Start, 4, /^padding(|Horizontal|Left|Start|Inline|InlineStart)$/],
  [Edge.End, 4, /^padding(|Horizontal|Right|End|Inline|InlineEnd)$/],
  [Edge.Top, 10, /^padding(|Vertical|Top|Block|BlockStart)$/],
  [Edge.Bottom, 11, /^padding(|Vertical|Bottom|Block|BlockEnd)$/],
] as const;

function padAsAndroid(box: Box, props: Props): void {
  const names = Object.keys(props);
  for (const [edge, width, said] of PADDING) {
    if (!names.some(name => said.test(name))) box.setPadding(edge, width);
  }
}

/** A field that the member writes in. */
export const input: Kind = {
  drawsChildren: true,
  element(view) {
    const field = screen.createElement(view.node.props.multiline ? 'textarea' : 'input');
    field.className = 'view';
    listen(view, field);
    return field;
  },
  update(view, props, before) {
    const field = fieldOf(view);
    if (!isIPhone) padAsAndroid(view.box, props);
    const letters = lettersOf(props);
    view.looks += `;${letters};resize:none`;
    if (props.caretHidden) view.looks += ';caret-color:transparent';
    view.looks += `;--placeholder:${colorOf(props.placeholderTextColor) ?? '#757575'}`;
    field.placeholder = props.placeholder ?? '';
    if (field instanceof Object && 'type' in field && !props.multiline) {
      (field as HTMLInputElement).type = props.secureTextEntry ? 'password' : 'text';
    }
    field.readOnly = props.editable === false;
    field.inputMode = props.inputMode ?? KEYBOARDS[props.keyboardType] ?? 'text';
    if (props.maxLength !== undefined) field.maxLength = props.maxLength;
    const answered = props.mostRecentEventCount ?? 0;
    if (
      typeof props.text === 'string' &&
      props.text !== before.text &&
      answered >= (changes.get(view) ?? 0)
    ) {
      write(view, props.text);
    }
    view.box.setMeasureFunc((width, mode) => {
      const shown = field.value || field.placeholder || ' ';
      const html = asHtml(props.multiline ? `${shown}${shown.endsWith('\n') ? ' ' : ''}` : ' ');
      const size = measureText(letters, html, mode === 0 ? Number.NaN : width);
      return mode === 1 ? { ...size, width } : size;
    });
    view.box.markDirty();
  },
  appear(view) {
    if (view.props.autoFocus) fieldOf(view).focus();
  },
  leave(view) {
    fieldOf(view).blur();
    for (const child of view.children) destroyView(child);
  },
  commands: {
    focus: view => fieldOf(view).focus(),
    blur: view => fieldOf(view).blur(),
    setTextAndSelection(view, count: number, text: string | null, start: number, end: number) {
      if (count < (changes.get(view) ?? 0)) return;
      if (text !== null) write(view, text);
      if (start >= 0) fieldOf(view).setSelectionRange(start, end);
    },
  },
};
