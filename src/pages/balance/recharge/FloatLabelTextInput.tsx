/*
 * Draws a text field with two copies of its placeholder: the one inside the empty field, and a
 * label above it that fades in once there is text. The text comes from the caller's value or,
 * without one, from the field's own state. Whether that text is empty drives one animated number,
 * and the label's place, its opacity and the field's margin are all read from it, so they move
 * together.
 */
import { type ComponentProps, type Ref, useEffect, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: only its type
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TextBox, type TextBoxHandle } from '@/components/form/TextBox';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/**
 * The native onChangeText and style are taken out because onChangeTextValue and the four style
 * props stand in for them. Other native props pass through to TextBox.
 */
interface Props extends Omit<ComponentProps<typeof TextInput>, 'onChangeText' | 'style'> {
  /**
   * Not picked out in the parameters, so it reaches TextBox within rest.
   */
  ref?: Ref<TextBoxHandle>;
  noBorder?: boolean;
  /** The width of an empty block before the field. */
  leftPadding?: number;
  inputStyle?: StyleProp<TextStyle>;
  inputWrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerInnerStyle?: StyleProp<ViewStyle>;
  onChangeTextValue?: (text: string) => void;
}

/** A text field whose placeholder moves above the text once there is one. */
export function FloatLabelTextInput({
  value,
  placeholder,
  noBorder = false,
  leftPadding = 0,
  inputStyle,
  inputWrapperStyle,
  containerStyle,
  containerInnerStyle,
  onFocus,
  onBlur,
  onChangeTextValue,
  ...rest
}: Props) {
  // Serves a field that is used without value; defaultValue fills it once, and later changes of
  // defaultValue are not followed.
  const [typed, setTyped] = useState(rest.defaultValue ?? '');
  const [focused, setFocused] = useState(false);
  // A given value wins, even an empty one; typed counts only when value is null or undefined.
  const text = value ?? typed;
  const floats = text !== '';
  // Made once and kept for the component's life. It begins at the end state, so a field that opens
  // with text shows its label at once instead of animating it in.
  const [place] = useState(() => new Animated.Value(floats ? 1 : 0));
  useEffect(() => {
    // The native driver can't animate layout properties, and both top and marginTop are such, so
    // this has to run in JavaScript.
    Animated.timing(place, { toValue: floats ? 1 : 0, duration: 230, useNativeDriver: false }).start();
  }, [place, floats]);
  // Turns the 0 to 1 of place into a distance. Halfway, at 0.5, the label's top of 9 to 5 stands
  // at 7 and the field's margin of 0 to 10 at 5.
  const move = (from: number, to: number) =>
    place.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  return (
    <View style={[styles.box, containerStyle]}>
      <View style={[styles.row, !noBorder && styles.ruled, containerInnerStyle]}>
        <View style={{ width: leftPadding }} />
        <View style={styles.field}>
          <Animated.View style={[styles.label, { top: move(9, 5), opacity: place }]}>
            <Text style={[styles.labelText, focused && styles.focused]}>{placeholder}</Text>
          </Animated.View>
          <Animated.View style={[inputWrapperStyle, { marginTop: move(0, 10) }]}>
            <TextBox
              {...rest}
              placeholder={placeholder}
              value={text}
              onFocus={event => {
                // The field's own state is set first, then the caller's handler runs; as both
                // handlers are taken out of rest, it would not be called otherwise.
                setFocused(true);
                onFocus?.(event);
              }}
              onBlur={event => {
                setFocused(false);
                onBlur?.(event);
              }}
              onChangeText={next => {
                // Noted even when value is given, but not shown then: the caller has to hand the
                // new text back through value.
                setTyped(next);
                onChangeTextValue?.(next);
              }}
              style={inputStyle}
            />
          </Animated.View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: '#C8C7CC' },
  field: { flex: 1, paddingTop: 14 },
  label: { position: 'absolute', left: 0, pointerEvents: 'none' },
  labelText: { color: colors.faint, fontSize: 13 },
  focused: { color: colors.brand },
});
