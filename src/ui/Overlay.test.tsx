/*
 * Checks how everything that opens over the screens shares focus and the back button. The first
 * test runs each kind through opening and closing by its own button; the second stacks bare
 * overlays and records who hears of each press. Both act on real DOM elements, so `inert`,
 * `aria-hidden` and the active element can be read directly.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, Fragment, type ReactNode, useState } from 'react';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { useBackButton } from '@/components/useBackButton';
import { draw } from '@/testing/draw';
import { ActionSheet, DatePicker, Ground, Modal, Overlay, Picker, Popover, Provider } from '@/ui';

/**
 * The Escape key plays the back button here.
 */
const back = () => act(async () => window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })));
/**
 * A short real wait. Its 20 ms are far less than the 250 a Modal stays drawn after closing, so
 * focus has to return before the panel is gone.
 */
const settle = () => act(async () => new Promise(done => setTimeout(done, 20)));

const day = new Date(2000, 0, 1);
const nothing = () => undefined;

/**
 * Holds the open state for the kinds that leave it to their owner, with a button called `name` to
 * open them.
 */
function Switched({
  name,
  children,
}: {
  name: string;
  children: (open: boolean, close: () => void) => ReactNode;
}) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Press accessibilityLabel={name} onPress={() => setOpen(true)} />
      {children(open, () => setOpen(false))}
    </>
  );
}

/**
 * Each key is also the label of the button that opens its kind; the test finds the button by it.
 */
const kinds: Record<string, ReactNode> = {
  sheet: (
    <Switched name="sheet">
      {(open, close) => (
        <Sheet open={open} title="优惠券" onClose={close}>
          <Text>券</Text>
        </Sheet>
      )}
    </Switched>
  ),
  dialog: (
    <Switched name="dialog">
      {(open, close) => <Modal visible={open} title="新版本" onClose={close} />}
    </Switched>
  ),
  picker: (
    <Picker data={[{ label: 'a', value: 'a' }]} cols={1}>
      {({ toggle }) => <Press accessibilityLabel="picker" onPress={toggle} />}
    </Picker>
  ),
  date: (
    <DatePicker value={day} minDate={day} maxDate={day} onChange={nothing}>
      {({ toggle }) => <Press accessibilityLabel="date" onPress={toggle} />}
    </DatePicker>
  ),
  actions: (
    <Press
      accessibilityLabel="actions"
      onPress={() => ActionSheet.showActionSheetWithOptions({ options: ['回复'] }, nothing)}
    />
  ),
  menu: (
    <Popover accessibilityLabel="menu" overlay={<Popover.Item value="a">首页</Popover.Item>}>
      <Text>…</Text>
    </Popover>
  ),
};

test('whatever opens has the focus to itself, and gives it back', async () => {
  const { find } = draw(
    <Provider>
      <Ground>
        {Object.entries(kinds).map(([name, kind]) => (
          <Fragment key={name}>{kind}</Fragment>
        ))}
      </Ground>
    </Provider>,
  );
  for (const name of Object.keys(kinds)) {
    const button = find(name);
    // A click from a script does not move the focus, so the button gets it first and can be given
    // it back later.
    act(() => button.focus());
    await act(async () => button.click());
    await settle();
    const inFront = document.activeElement?.closest('[role=dialog]');
    const behind = button.closest('[inert][aria-hidden=true]');
    // The name is compared too, so that a failure tells which kind it was.
    expect([name, !!inFront, !!behind]).toEqual([name, true, true]);
    await back();
    await settle();
    expect([name, button.closest('[inert]'), document.activeElement]).toEqual([name, null, button]);
  }
});

test('the back button closes what opened last; what is open on a screen closes as that is left', async () => {
  const said: string[] = [];
  // `onClose` only notes the name: the overlay stays open until other content is shown.
  const open = (name: string) => (
    <Overlay title={name} onClose={() => said.push(name)}>
      <Text>{name}</Text>
    </Overlay>
  );
  function Screen() {
    useBackButton(true, () => said.push('screen'));
    return null;
  }
  let leaveScreen = () => {};
  // Stands for the navigation of a screen that is not in front. It keeps the blur listener, so
  // that the test can leave the screen by hand.
  const covered = {
    isFocused: () => false,
    addListener: (_: 'blur', leave: () => void) => {
      leaveScreen = leave;
      return nothing;
    },
  } as unknown as NavigationProp<ParamListBase>;
  const { update, find } = draw(<Provider>{null}</Provider>);
  const show = (overlays: ReactNode) =>
    update(
      <Provider>
        <Screen />
        {overlays}
      </Provider>,
    );
  show([<div key="one">{open('one')}</div>, <div key="two">{open('two')}</div>]);
  // Of two open overlays, only the one that opened last can be reached.
  expect([find('one'), find('two')].map(one => one.hasAttribute('inert'))).toEqual([true, false]);
  await back();
  // Replaces both overlays. As this one's screen is not focused, the next press passes it by and
  // reaches `Screen`.
  show(<NavigationContext value={covered}>{open('covered')}</NavigationContext>);
  await back();
  // Leaving the screen closes the overlay without any press, which puts "covered" last in the
  // list.
  leaveScreen();
  expect(said).toEqual(['two', 'screen', 'covered']);
});
