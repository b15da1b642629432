/*
 * Lays out a white rounded box with an optional header line and an optional body. The whole card,
 * the header and the body each take a press handler of their own. In each part the caller's style
 * follows the built-in one, so its values win.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PressBox } from './PressBox';
import { Colors } from './theme/colors';
import { ViewTextAuto } from './ViewTextAuto';

interface CardProps {
  title?: ReactNode;
  extra?: ReactNode;
  children?: ReactNode;
  onPress?: () => void;
  onHeaderPress?: () => void;
  onBodyPress?: () => void;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  headerTitleStyle?: StyleProp<TextStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
}

/**
 * The header appears when there is a title or an extra, the body when there are children. The `!!`
 * matters: a bare 0 or empty string would otherwise be rendered outside a Text, which React Native
 * does not allow.
 */
export const Card = (props: CardProps) => (
  <PressBox onPress={props.onPress} style={[styles.card, props.style]}>
    {!!(props.title || props.extra) && (
      <PressBox onPress={props.onHeaderPress} style={[styles.header, props.headerStyle]}>
        <ViewTextAuto style={[styles.title, props.headerTitleStyle]}>{props.title}</ViewTextAuto>
        <ViewTextAuto style={styles.text}>{props.extra}</ViewTextAuto>
      </PressBox>
    )}
    {!!props.children && (
      <PressBox onPress={props.onBodyPress} style={[styles.body, props.bodyStyle]}>
        <ViewTextAuto style={styles.text}>{props.children}</ViewTextAuto>
      </PressBox>
    )}
  </PressBox>
);

/**
 * Line heights are 1.4 times the font size: 15 gives 21 and 14 gives 19.6.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, borderRadius: 8, backgroundColor: '#ffffff' },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.border,
    backgroundColor: Colors.white,
  },
  title: { fontSize: 15, lineHeight: 21, fontWeight: 'bold' },
  text: { fontSize: 14, lineHeight: 19.6, color: Colors.text },
  body: { paddingVertical: 12 },
});
