import { insets, isIPhone } from '../device.ts';
import { emit } from '../modules/deviceEvents.ts';
import { idle } from '../modules/strict.ts';
import { page, screen, soon } from '../page.ts';
import { listeners, send } from '../tree/events.ts';
import { windowSize } from '../tree/layout.ts';
import { boundsOf } from '../tree/measure.ts';
import type { Props } from '../tree/node.ts';
import { type Kind, nodesAround, type View, views } from '../tree/view.ts';
import { caretOf, input } from './input.ts';

/** With the system's bar below it, over which it lies too. */
const HEIGHT = isIPhone ? 335 : 300;
/** Shorter than a phone takes, as journeys wait for it. */
const DURATION = 80;

/** The view by which the app hears how the keyboard moves. */
let observer: View | undefined;
let field: View | undefined;
let height = 0;
let goal = 0;

const board = screen.createElement('div');
board.className = 'keyboard';
board.setAttribute('aria-hidden', 'true');
// Who types keeps the field.
board.addEventListener('mousedown', event => event.preventDefault());

const targetOf = () => field?.node.tag ?? -1;

function tell(name: string, event: Props): void {
  if (observer) send(observer.node, name, event);
}

const tellMove = (stage: '' | 'Start' | 'End', at: number) =>
  tell(`topKeyboardMove${stage}`, {
    height: at,
    progress: at / HEIGHT,
    duration: DURATION,
    target: targetOf(),
  });

/** Both React Native and the library for keyboards have events by these names. */
function announce(when: 'Will' | 'Did'): void {
  const name = `keyboard${when}${goal > 0 ? 'Show' : 'Hide'}`;
  const about = { height: goal, duration: DURATION, timestamp: Date.now(), target: targetOf() };
  emit(`KeyboardController::${name}`, { ...about, type: 'default', appearance: 'light' });
  if (when === 'Will' && !isIPhone) return;
  const { width, height: bottom } = windowSize();
  const covered = isIPhone ? goal : Math.max(0, goal - insets.bottom);
  const endCoordinates = { screenX: 0, screenY: bottom - goal, width, height: covered };
  emit(name, { duration: DURATION, easing: 'keyboard', endCoordinates, isEventFromThisApp: true });
}

const NO_FIELD = { target: -1, parentScrollViewTarget: -1 };

function layoutOf(view: View): Props {
  const [absoluteX, absoluteY, width, tall] = boundsOf(view.node);
  const { left: x = 0, top: y = 0 } = view.frame ?? {};
  let around = view.parent;
  while (around && !around.element.classList.contains('scroller')) around = around.parent;
  return {
    target: view.node.tag,
    parentScrollViewTarget: around?.node.tag ?? -1,
    layout: { x, y, width, height: tall, absoluteX, absoluteY },
  };
}

const tellField = () => tell('topFocusedInputLayoutChanged', field ? layoutOf(field) : NO_FIELD);

function tellCaret(): void {
  if (!field) return;
  const [start, end] = caretOf(field);
  tell('topFocusedInputSelectionChanged', { target: targetOf(), selection: { start, end } });
}

function moveTo(wanted: number): void {
  goal = wanted;
  const [from, began] = [height, page.performance.now()];
  announce('Will');
  tellMove('Start', goal);
  const step = () => {
    if (goal !== wanted) return;
    const part = Math.min(1, (page.performance.now() - began) / DURATION);
    height = from + (goal - from) * part;
    board.style.height = `${height}px`;
    tellMove('', height);
    if (part < 1) return page.requestAnimationFrame(step);
    tellMove('End', goal);
    announce('Did');
  };
  page.requestAnimationFrame(step);
}

function follow(next: View | undefined): void {
  if (next === field) return;
  field = next;
  tellField();
  tellCaret();
  const wanted = field ? HEIGHT : 0;
  if (goal !== wanted) moveTo(wanted);
  else for (const stage of ['Start', 'End'] as const) tellMove(stage, goal);
}

function focusedField(): View | undefined {
  const view = views.get(nodesAround(screen.activeElement)[0]?.tag ?? -1);
  return view?.kind === input && !view.element.hasAttribute('readonly') ? view : undefined;
}

listeners.push((node, name) => {
  if (name === 'topFocus' || name === 'topBlur') {
    // From one field to the next the keyboard stays.
    soon(() => follow(focusedField()));
  } else if (name === 'topSelectionChange' && node.tag === targetOf()) {
    tellField();
    tellCaret();
  }
});

page.addEventListener('resize', () => emit('KeyboardController::windowDidResize', windowSize()));

export const keyboardObserver: Kind = {
  appear(view) {
    observer = view;
    screen.body.append(board);
  },
  commands: {
    synchronizeFocusedInputLayout() {
      tellField();
      emit('KeyboardController::layoutDidSynchronize', {});
    },
  },
};

export const keyboardModule = {
  ...idle('preload setDefaultMode setFocusTo setInputMode setTranslucent'),
  getConstants: () => ({ keyboardBorderRadius: 0 }),
  dismiss(keepsFocus: boolean) {
    if (keepsFocus) moveTo(0);
    else if (field) (field.element as HTMLElement).blur();
  },
  async viewPositionInWindow(tag: number) {
    const view = views.get(tag);
    if (!view) throw new Error('there is no such view');
    const [x, y, width, height] = boundsOf(view.node);
    return { x, y, width, height };
  },
};

/** The room that the keyboard takes is added below what scrolls; on Android by a view around it. */
export const belowScrolling: Kind = {
  element() {
    const element = screen.createElement('div');
    element.className = 'view spaced';
    return element;
  },
  update(view, props) {
    view.looks += `;--below:${props.contentInsetBottom ?? 0}px`;
  },
};
