/*
 * A fixed page that says the store's rules are not available yet; it loads nothing and has no
 * refresh.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation, useGoBack, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { resolveStoreId } from './shared/api/replies';
import { BookingScreen } from './shared/ui/BookingScreen';
import { INK, MUTED, SOFT } from './shared/ui/colors';

export const screenProps = { options: standardOptions('门店规则') };

/** The place for a store's booking rules, of which the server tells none yet. */
export default function AppointmentNotice() {
  const navigation = useAppNavigation();
  // The store plays no part in the text. It is read for the way back, so that the member's page
  // opens for the same store.
  const storeId = resolveStoreId(useParams<'appointment/notice'>());
  // Replaces this page rather than adding to the stack, so going back from the member's page does
  // not lead here again.
  const back = useGoBack(() => navigation.replace('appointment/my', { storeId }));
  return (
    <BookingScreen title="门店规则" onBack={back}>
      <View style={styles.card}>
        <View style={styles.disc}>
          <LucideIcon name="info-circle" size={24} color={MUTED} />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          门店规则暂未同步
        </Text>
        <Text style={styles.text}>当前没有服务端返回的约课规则配置，暂不展示规则说明。</Text>
      </View>
    </BookingScreen>
  );
}

/**
 * The radius of the disc is half its width and height, 28 of 56, which makes it a circle; changing
 * one size means changing the three together.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginTop: 4,
    paddingHorizontal: 24,
    paddingVertical: 36,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 8,
    borderRadius: 28,
    backgroundColor: SOFT,
  },
  title: { color: INK, fontSize: 17, lineHeight: 24, fontWeight: '600' },
  text: { color: MUTED, fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
