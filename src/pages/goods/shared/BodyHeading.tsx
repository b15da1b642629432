import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/** Stands above what the shop has laid out for a goods. */
export const BodyHeading = () => (
  <Text accessibilityRole="header" style={styles.heading}>
    商品详情
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    marginTop: 10,
    paddingHorizontal: 15,
    paddingVertical: 14,
    color: colors.text,
    fontSize: 16,
    fontWeight: '600',
    backgroundColor: colors.white,
  },
});
