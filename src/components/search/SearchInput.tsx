import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { tx } from '@/i18n/tx';

interface SearchInputProps {
  placeholder?: string;
  /** Gets the text as it was typed once the member presses the keyboard's search key. */
  onChange?: (text: string) => void;
  wrapperStyle?: StyleProp<ViewStyle>;
}

export function SearchInput({ placeholder = '请输入关键词', onChange, wrapperStyle }: SearchInputProps) {
  return (
    <View style={[styles.box, wrapperStyle]}>
      <LucideIcon name="search" size={20} color="#888" strokeWidth={2} />
      <TextInput
        style={styles.input}
        accessibilityLabel={tx(placeholder)}
        placeholder={tx(placeholder)}
        placeholderTextColor="#666"
        underlineColorAndroid="transparent"
        returnKeyType="search"
        enterKeyHint="search"
        onSubmitEditing={event => onChange?.(event.nativeEvent.text)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: 'rgba(255,255,255,0.08)',
  },
  // A browser frames the field it types into, but here the box is the frame.
  input: {
    flex: 1,
    height: 24,
    padding: 0,
    fontSize: 15,
    color: '#FFF',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
