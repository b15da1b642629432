import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { SkuPickerProps } from './SkuPicker';

export const limitText = (limit = 0) => (limit > 0 ? `每人限购${limit}件` : '不限购');

/** Keeps the picker within what a flash sale gives to each member; 0 is no limit. */
export const saleLimit = (limit = 0): Pick<SkuPickerProps, 'most' | 'notes'> =>
  limit > 0
    ? {
        most: sku => Math.min(sku.format.stock, limit),
        notes: () => <Text style={styles.text}>{limitText(limit)}</Text>,
      }
    : {};

const styles = StyleSheet.create({ text: { color: colors.second, fontSize: 12, lineHeight: 17 } });
