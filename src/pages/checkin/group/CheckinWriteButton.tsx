/*
 * A round button, placed absolutely at the lower right of its parent, that opens the page for a
 * new note in the group. A press asks ensureLogin first and navigates only if that returns a
 * truthy value. GroupNotes draws it after its list, so it lies on top.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

/** Floats over a group's notes and leads to a new one. */
export function CheckinWriteButton({ groupId }: { groupId: number }) {
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  // Merged in at render, because a value from a hook can't stand in the static styles below.
  const bottom = useBottomSpace(16);
  return (
    <Press
      accessibilityLabel={tx('发布')}
      onPress={() => ensureLogin() && navigation.navigate('checkin/add', { id: groupId })}
      style={[styles.button, { bottom }]}
    >
      <LucideIcon name="square-pen" size={22} color={colors.white} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.brand,
    boxShadow: '0 4px 12px rgba(0,0,0,0.4)',
  },
});
