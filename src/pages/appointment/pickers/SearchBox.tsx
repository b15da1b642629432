/*
 * Draws a search field for use inside a bottom sheet, with an icon before it and a button to empty
 * it. It keeps no text of its own: typing and clearing both go through onChange, and the caller
 * must pass the new value back.
 */
import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { FAINT, INK, MUTED, SOFT } from '../shared/ui/colors';

// The sheet's own input moves it above the keyboard, and throws in a browser.
const Input = Platform.OS === 'web' ? TextInput : BottomSheetTextInput;

interface Props {
  placeholder: string;
  /**
   * Must be '' when nothing is typed, since the clear button is shown for any other value.
   */
  value: string;
  onChange: (text: string) => void;
}

/**
 * The system's own clear button is switched off, so that this one is the same on each platform and
 * does not appear twice.
 */
export const SearchBox = ({ placeholder, value, onChange }: Props) => (
  <View style={styles.box}>
    <LucideIcon name="search" size={18} color={MUTED} />
    <Input
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      placeholderTextColor={FAINT}
      value={value}
      onChangeText={onChange}
      returnKeyType="search"
      clearButtonMode="never"
      autoCorrect={false}
      autoCapitalize="none"
      style={styles.input}
    />
    {value !== '' && (
      <Press accessibilityLabel="清空" hitSlop={10} onPress={() => onChange('')}>
        <LucideIcon name="close" size={16} color={MUTED} />
      </Press>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    marginHorizontal: 20,
    marginBottom: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: SOFT,
  },
  // Smaller text makes browsers on phones zoom in.
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    color: INK,
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
