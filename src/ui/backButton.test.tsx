/*
 * Checks who answers the back button, played here by the Escape key, when several things want it.
 * The first test piles an action sheet on a dialog on a screen and takes them away one by one,
 * then tries both pickers. The second has two listeners at once, one of them on a screen without
 * focus. What happened is gathered in a list, so order and absence both count.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, useState } from 'react';
import { Text } from '@/components/Text';
import { useBackButton } from '@/components/useBackButton';
import { draw } from '@/testing/draw';
import { ActionSheet, DatePicker, Modal, Picker, Provider } from '@/ui';

// The kit listens on phones by itself.
jest.mock('react-native-web/dist/cjs/exports/BackHandler', () => ({
  __esModule: true,
  default: { addEventListener: () => ({ remove() {} }) },
}));

/**
 * The async act also waits for promises and updates that the key sets off, so the next line sees
 * the result.
 */
const back = () => act(async () => window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })));

test('the back button closes what opened last, and the screen only when nothing lies over it', async () => {
  const said: string[] = [];
  // Gives each picker a handler that adds its own name, as in "picker true" on opening.
  const tell = (name: string) => (open: boolean) => said.push(`${name} ${open}`);
  function Screen() {
    const [dialog, setDialog] = useState(false);
    // Listens all the time, so any back that slips past an open layer leaves a "left" in the list.
    useBackButton(true, () => said.push('left'));
    return (
      <>
        <Text onPress={() => setDialog(true)}>ask</Text>
        <Modal transparent visible={dialog} onClose={() => setDialog(false)}>
          <Text
            onPress={() =>
              ActionSheet.showActionSheetWithOptions({ options: ['no'], cancelButtonIndex: 0 }, index =>
                said.push(`sheet ${index}`),
              )
            }
          >
            more
          </Text>
        </Modal>
        <Picker data={[{ label: 'a', value: 'a' }]} cols={1} onVisibleChange={tell('picker')}>
          <Text>pick</Text>
        </Picker>
        <DatePicker onVisibleChange={tell('date')}>
          <Text>date</Text>
        </DatePicker>
        <Text>{`dialog ${dialog}`}</Text>
      </>
    );
  }
  const { press, find } = draw(
    <Provider>
      <Screen />
    </Provider>,
  );
  await press('ask');
  await press('more');
  await back();
  // One back took the sheet only; the dialog beneath is still open.
  find('dialog true');
  // Half a second of real time passes between the back for the sheet and the one for the dialog.
  await act(async () => new Promise(done => setTimeout(done, 500)));
  await back();
  find('dialog false');
  await press('pick');
  await back();
  await press('date');
  await back();
  // Back counts as the sheet's cancel button, hence index 0. That "left" is missing shows that
  // none of the four backs reached the screen.
  expect(said).toEqual(['sheet 0', 'picker true', 'picker false', 'date true', 'date false']);
  await back();
  expect(said.at(-1)).toBe('left');
});

test('the back button leaves alone what is open on a covered screen', async () => {
  const said: string[] = [];
  function Open({ on }: { on: string }) {
    useBackButton(true, () => said.push(on));
    return null;
  }
  // Stands in for the navigation of a screen that another one covers; only isFocused is given, and
  // the cast hides the rest.
  const covered = { isFocused: () => false } as NavigationProp<ParamListBase>;
  draw(
    <>
      <Open on="top" />
      <NavigationContext value={covered}>
        <Open on="covered" />
      </NavigationContext>
    </>,
  );
  // The covered listener is drawn last, so being the latest is not enough to get the back.
  await back();
  expect(said).toEqual(['top']);
});
