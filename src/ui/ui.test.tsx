/*
 * Draws a few controls of the kit and checks who holds the state, which press counts, and which
 * style wins. The presses go by accessibility label or by visible text.
 */
import { StyleSheet } from 'react-native';
import { draw } from '@/testing/draw';
import { Checkbox, Notify, Title } from '@/ui';
import { ScaleText } from '@/ui/ScaleText';

test('a checkbox keeps its own state only while its owner does not', async () => {
  const own = jest.fn();
  const controlled = jest.fn();
  const { press, find } = draw(
    <>
      <Checkbox defaultChecked onChange={own} accessibilityLabel="own" />
      <Checkbox checked onChange={controlled} accessibilityLabel="controlled" />
      <Checkbox disabled onChange={own} accessibilityLabel="disabled" />
    </>,
  );
  const labels = ['own', 'controlled', 'disabled'];
  for (const label of labels) await press(label);
  // The first box starts checked, so its press reports false. The disabled box shares this mock,
  // so the single call also shows that it reported nothing.
  expect(own.mock.calls).toEqual([[{ target: { checked: false } }]]);
  expect(controlled).toHaveBeenCalledWith({ target: { checked: false } });
  // The controlled box reported false but still shows true, because its owner never passed a new
  // `checked`.
  expect(labels.map(label => find(label).getAttribute('aria-checked'))).toEqual(['false', 'true', 'false']);
});

test('a closable notice closes by its mark only', async () => {
  const onPress = jest.fn();
  const { press, text } = draw(
    <Notify title="标题" mode="closable" onPress={onPress}>
      内容
    </Notify>,
  );
  await press('标题');
  expect(onPress).not.toHaveBeenCalled();
  await press('关闭');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(text()).toBe('');
});

test('a heading takes its level, then the overrides that say something, then the style', () => {
  let style: unknown;
  function Heading() {
    // A `lineHeight` of 0 says nothing, so the 22 of level 4 stays, while the colour and the
    // weight come through. Both components are called as functions to get at the merged style.
    const title = Title({ level: 4, color: 'red', lineHeight: 0, style: { fontWeight: '700' } });
    const text = ScaleText(title.props);
    style = StyleSheet.flatten(text.props.style);
    return text;
  }
  draw(<Heading />);
  expect(style).toEqual({
    fontSize: 18,
    lineHeight: 22,
    color: 'red',
    fontWeight: '700',
  });
});
