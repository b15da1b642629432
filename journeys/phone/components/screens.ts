import { screen, soon } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Kind, View } from '../tree/view.ts';

const coversAll = ({ props }: View) => !/transparent/i.test(props.stackPresentation ?? '');

function cover({ element }: View, covered: boolean): void {
  // What is typed in there ends, and with it the keyboard.
  if (covered && element.contains(screen.activeElement)) (screen.activeElement as HTMLElement).blur();
  element.toggleAttribute('inert', covered);
}

/** The screen on top of each stack. */
const tops = new WeakMap<View, View>();

const tell = (view: View | undefined, names: string[]) => {
  if (view?.element.isConnected) for (const name of names) send(view.node, name);
};

/** How long a screen takes to slide over the one before. */
const SLIDE = 80;

/** Only the last screen is seen, and those below where it lets them through. */
function coverLower({ children }: View): void {
  let covered = false;
  for (const one of children.toReversed()) {
    cover(one, covered);
    covered ||= coversAll(one);
  }
}

export const screenStack: Kind = {
  arrange(stack) {
    const last = stack.children.at(-1);
    if (last) cover(last, false);
    setTimeout(() => coverLower(stack), SLIDE);
    const before = tops.get(stack);
    const top = stack.children.at(-1);
    if (!top || top === before) return;
    tops.set(stack, top);
    soon(() => {
      tell(before, ['topWillDisappear', 'topDisappear']);
      tell(top, ['topWillAppear', 'topAppear']);
      send(stack.node, 'topFinishTransitioning');
    });
  },
};

/** A tab's screen says by itself whether it is seen. */
export const appScreen: Kind = {
  update(view, props) {
    if (props.activityState !== undefined) cover(view, props.activityState === 0);
  },
};
