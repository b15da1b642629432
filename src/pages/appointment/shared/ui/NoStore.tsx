import { StyleSheet, Text, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Failure } from './LoadState';

interface Props {
  icon: IconName;
  /** It is not known whether there is one. */
  failed: boolean;
  onRetry: () => void;
}

/** In place of a member's screen where no store is meant. */
export const NoStore = ({ icon, failed, onRetry }: Props) =>
  failed ? (
    <Failure onRetry={onRetry} />
  ) : (
    <View style={styles.empty}>
      <LucideIcon name={icon} size={42} color="#9CA3AF" strokeWidth={1.5} />
      <Text style={styles.text}>暂无可预约门店</Text>
    </View>
  );

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingBottom: 80 },
  text: { color: '#6B7280', fontSize: 15 },
});
