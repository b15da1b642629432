/*
 * Draws a search field with an icon and, while there is text, a button that empties it. The text
 * belongs to the caller: typing and emptying both go through `onChange`, and the new text shows
 * once it comes back as `value`. The keyboard's search key hands the field's text to `onSubmit`.
 * Only the focus is tracked here, and the frame that goes with it is laid over the box.
 */
import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FieldInput, useFocusFrame } from '@/components/fieldInput';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { tx } from '@/i18n/tx';
import { MAX_TEXT_SCALE } from '@/theme/fonts';
import { lookStyles, useLook } from '@/theme/look';

interface Props {
  placeholder: string;
  value: string;
  /**
   * Also called with an empty string by the button that empties the field.
   */
  onChange: (text: string) => void;
  /** The member has pressed the keyboard's search key. */
  onSubmit?: (text: string) => void;
  autoFocus?: boolean;
  /**
   * Comes last in the style list, so it wins over the box and the focus frame.
   */
  style?: StyleProp<ViewStyle>;
}

/** Searches while the member types, or when they are done. */
export function SearchBox({ placeholder, value, onChange, onSubmit, autoFocus, style }: Props) {
  const styles = useStyles();
  const { muted } = useLook();
  // The input component is taken from context, so a provider further up can replace it. The
  // capital letter matters: JSX treats a lower-case name as a built-in element.
  const Input = use(FieldInput);
  const [frame, setFocused] = useFocusFrame();
  return (
    <View style={[styles.box, frame, style]}>
      <LucideIcon name="search" size={20} color={muted} strokeWidth={2} />
      <Input
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        accessibilityLabel={tx(placeholder)}
        placeholder={tx(placeholder)}
        placeholderTextColor={muted}
        underlineColorAndroid="transparent"
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        autoFocus={autoFocus}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={event => onSubmit?.(event.nativeEvent.text)}
        returnKeyType="search"
        enterKeyHint="search"
        clearButtonMode="never"
        autoCorrect={false}
        autoCapitalize="none"
        style={styles.input}
      />
      {value !== '' && (
        <Press accessibilityLabel={tx('清空')} hitSlop={0} onPress={() => onChange('')} style={styles.clear}>
          <LucideIcon name="close" size={16} color={muted} />
        </Press>
      )}
    </View>
  );
}

/**
 * In `clear`, the padding widens the 16 wide icon to a touch area of 16 + 2 * 14 = 44, and the
 * equal negative margin keeps it from taking more than 16 in the row. Change the two together.
 */
const useStyles = lookStyles(look => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: look.soft,
  },
  // Smaller text makes browsers on phones zoom in.
  clear: { margin: -14, padding: 14 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 24,
    padding: 0,
    color: look.ink,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
