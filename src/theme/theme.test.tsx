/*
 * Checks which styles components end up with once `./appTheme` has been imported for its effect.
 * Components are called as plain functions or `extractStyle` is asked directly, so nothing is
 * drawn on a screen. The theme is shared state, and the test on the app theme changes it halfway.
 */
import { extractStyle } from '@ui/components/extractStyle';
import { Text, type TextProps } from '@ui/components/Text';
import { Colors } from '@ui/components/theme/colors';
import { ThemeManager } from '@ui/components/theme/ThemeManager';
import { View } from '@ui/components/View';
import { withNativeProps } from '@ui/components/withNativeProps';
import type { ReactElement } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import './appTheme';

/**
 * Takes the element that a component returned and merges its style, nested lists included, into
 * one object.
 */
const styleOf = (drawn: ReactElement<{ style?: TextStyle }>) => StyleSheet.flatten(drawn.props.style);

// Key order counts: of `primary` and `danger`, the one written last sets the colour. A `size` of
// 12 beats the 20 in `style`, but a `size` of 0 leaves it alone. `default: false` drops even the
// base colour and font size.
test.each<[TextProps, TextStyle]>([
  [{}, { color: '#000000', fontSize: 14 }],
  [
    { h1: true, color: '#BB0724' },
    { color: '#BB0724', fontSize: 38, lineHeight: 46, fontWeight: '600' },
  ],
  [
    { style: [{ fontSize: 20 }], size: 12 },
    { color: '#000000', fontSize: 12 },
  ],
  [
    { style: { fontSize: 20 }, size: 0 },
    { color: '#000000', fontSize: 20 },
  ],
  [
    { primary: true, danger: true },
    { color: '#ff3141', fontSize: 14 },
  ],
  [
    { danger: true, primary: true },
    { color: '#000000', fontSize: 14 },
  ],
  [{ default: false, style: { margin: 1 } }, { margin: 1 }],
])('a text with %j', (props, expected) => expect(styleOf(Text(props))).toEqual(expected));

test('a view lays its shorthands over its variants', () => {
  // `flexDirection` beats what `row` stands for, and a `gap` of 0 leaves no trace in the result.
  expect(styleOf(View({ row: true, center: true, flexDirection: 'column', gap: 0 }))).toEqual({
    flexDirection: 'column',
    justifyContent: 'center',
  });
});

test('the app theme lies over the base theme, and a later theme replaces it', () => {
  const label = (size: string) => extractStyle(['Button', 'Text'], { default: true, [size]: true });
  expect(label('large')).toEqual({ fontSize: 14, color: '#121217', fontWeight: '400', lineHeight: 20 });
  expect(extractStyle('Button', { default: true })).toMatchObject({ borderWidth: 1, borderRadius: 8 });
  // An empty style and undefined are different answers: `Image` gives the first for `thin`, `Mask`
  // the second.
  expect([Colors.primary, extractStyle('Image', { thin: true }), extractStyle('Mask', {})]).toEqual([
    '#1677ff',
    {},
    undefined,
  ]);

  // Loading changes what `extractStyle` reads from here on, so the expectations above have to be
  // checked first.
  ThemeManager.loadTheme({ Card: { flat: { elevation: 0 } } });
  ThemeManager.loadTheme({ Button: { round: { borderRadius: 12 } } });
  expect(extractStyle('Button', { large: true, round: true })).toMatchObject({
    paddingVertical: 11,
    borderRadius: 12,
  });
  expect(extractStyle('Card', { flat: true })).toEqual({ elevation: 0 });
  // `toBe` asks for the very same object on both calls, not just an equal one.
  expect(ThemeManager.getComponentTheme('Image')).toBe(ThemeManager.getComponentTheme('Image'));
});

test('native properties are handed on, others are not', () => {
  // `tabIndex` is 0 to show that a falsy value is handed on too. The given style is merged with
  // the element's own width instead of replacing it.
  const props = { 'aria-label': 'a', 'data-x': 1, tabIndex: 0 as const, style: { opacity: 0.5 }, onPress: 1 };
  expect(withNativeProps(props, <View style={{ width: 100 }} />).props).toEqual({
    'aria-label': 'a',
    'data-x': 1,
    tabIndex: 0,
    style: { width: 100, opacity: 0.5 },
  });
});
