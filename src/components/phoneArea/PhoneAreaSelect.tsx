/*
 * Shows the chosen phone area with its calling code and opens a one-column picker to change it.
 * The picker works with lists, so the single value is wrapped on its way in, and what comes out is
 * passed on as a list of strings.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { txOptional } from '@/i18n/tx';
import { Picker } from '@/ui';
import { getPhoneAreaDisplayCode, type PhoneAreaOption, toPhoneAreaPickerValue } from './phoneArea';

interface PhoneAreaSelectProps {
  data: PhoneAreaOption[];
  /**
   * The area's letters, such as "MY", not its calling code.
   */
  value?: string;
  /** Called with the chosen area as the only member of a list. */
  onChange?: (value: string[]) => void;
  placeholder?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function PhoneAreaSelect({
  data,
  value,
  onChange,
  placeholder = '',
  textColor = colors.text,
  style,
}: PhoneAreaSelectProps) {
  // While the list is empty or lacks the value, nothing is found and the placeholder is shown. A
  // code of "+60" loses its plus before one is added here, so it never shows two.
  const chosen = data.find(option => option.value === value);
  const shown = chosen
    ? `${txOptional(chosen.label)} +${getPhoneAreaDisplayCode(chosen)}`
    : txOptional(placeholder);
  return (
    <View style={[styles.box, style]}>
      <Picker
        data={data}
        cols={1}
        value={toPhoneAreaPickerValue(value)}
        onChange={next => onChange?.(next.map(String))}
      >
        {({ toggle }) => (
          <Press accessibilityLabel={shown} hitSlop={10} onPress={toggle} style={styles.row}>
            <Text numberOfLines={1} style={[styles.text, { color: textColor }]}>
              {shown}
            </Text>
            <LucideIcon name="down" size={15} color={colors.faint} />
          </Press>
        )}
      </Picker>
    </View>
  );
}

/**
 * The text may shrink, so a long name is cut before it pushes out the arrow.
 */
const styles = StyleSheet.create({
  box: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1, fontSize: 16, lineHeight: 18 },
});
