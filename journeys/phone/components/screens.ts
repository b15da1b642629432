import { soon } from '../page.ts';
import { send } from '../tree/events.ts';
import type { Kind, View } from '../tree/view.ts';

const coversAll = ({ props }: View) => !/transparent/i.test(props.stackPresentation ?? '');

const cover = ({ element }: View, covered: boolean) => element.toggleAttribute('inert', covered);

/** The screen on top of each stack. */
const tops = new WeakMap<View, View>();

const tell = (screen: View | undefined, names: string[]) => {
  if (screen?.element.isConnected) for (const name of names) send(screen.node, name);
};

/** How long a screen takes to slide over the one before. */
const SLIDE = 80;

/** Only the last screen is seen, and those below where it lets them through. */
function coverLower({ children }: View): void {
  let covered = false;
  for (const screen of children.toReversed()) {
    cover(screen, covered);
    covered ||= coversAll(screen);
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
