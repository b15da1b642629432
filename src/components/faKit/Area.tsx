import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { tx, txOptional } from '@/i18n/tx';
import { PublicStyles } from '@/theme/styles';
import { Picker } from '@/ui';
import type { AreaOption } from '@/utils/areaOptions';

export type RegionValue = AreaOption['value'];

interface AreaProps {
  areaList?: AreaOption[] | null;
  /** The chosen region of each column. */
  value?: RegionValue[];
  /** What the row shows, as the labels of the chosen regions. */
  areaNames?: string;
  placeholder?: string;
  columnsNum?: number;
  onChange?: (change: { value: RegionValue[] }) => void;
}

/** A row that shows a region and opens a picker with a column for each of its levels. */
export function Area({
  areaList,
  value = ['0', '0', '0'],
  areaNames,
  placeholder = '请选择地区',
  columnsNum = 3,
  onChange,
}: AreaProps) {
  if (!areaList?.length) return null;
  return (
    <View style={PublicStyles.rowBetweenCenter}>
      <View style={styles.picker}>
        <Picker
          title={tx('选择地区')}
          data={areaList}
          cols={columnsNum}
          value={value}
          onOk={chosen => onChange?.({ value: chosen })}
        >
          {({ toggle }) => (
            <Pressable accessibilityRole="button" hitSlop={10} onPress={toggle}>
              <Text style={[styles.text, !areaNames && styles.placeholder]}>
                {txOptional(areaNames || placeholder)}
              </Text>
            </Pressable>
          )}
        </Picker>
      </View>
      <LucideIcon name="ios-arrow-forward" size={16} color="#ccc" />
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { flex: 1 },
  text: { fontSize: 15, lineHeight: 20, color: '#333' },
  placeholder: { color: '#bbb' },
});
