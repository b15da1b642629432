/*
 * Shows one delivery address with its actions and keeps no state of its own. Every press hands the
 * card's `id` to a callback, and the parent changes the data and passes it down again. The upper
 * part chooses the address; the lower part holds the default mark, editing and deletion, outside
 * the upper press area so that using them doesn't choose the address as well.
 */
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { PublicStyles } from '@/theme/styles';
import { Shy } from '@/utils/shy';

interface AddressCardProps<Id> {
  id: Id;
  name?: string;
  phone?: string;
  address?: string;
  /**
   * Its line is left out when this is null or empty; otherwise the number is shown through
   * `Shy.idcard`.
   */
  idcard?: string | null;
  /** 1 for the member's default address. */
  is_default?: number;
  /**
   * Without it the upper part is disabled and loses its button role, so the card only displays the
   * address.
   */
  onAddressChecked?: (id: Id) => void;
  /**
   * Called on each press of the checkbox, also when the address is the default already. The tick
   * moves only once the parent passes a new `is_default`.
   */
  onChangeDefault?: (id: Id) => void;
  onEdit: (id: Id) => void;
  onDel: (id: Id) => void;
}

/**
 * `Id` is generic so that the callbacks get the same type the caller passed in, number or string,
 * without a cast.
 */
export function AddressCard<Id extends number | string>({
  id,
  name,
  phone,
  address,
  idcard,
  is_default = 0,
  onAddressChecked,
  onChangeDefault,
  onEdit,
  onDel,
}: AddressCardProps<Id>) {
  // Name and phone are joined after empty parts are dropped, so a missing one leaves no stray
  // space.
  return (
    <View style={styles.card}>
      <Press
        accessibilityRole={onAddressChecked && 'button'}
        disabled={!onAddressChecked}
        onPress={() => onAddressChecked?.(id)}
        style={styles.upper}
        pressedStyle={styles.pressed}
      >
        <Text style={[PublicStyles.boldTitle, styles.name]}>
          {[written(name), Shy.phone(phone)].filter(Boolean).join(' ')}
        </Text>
        <Text style={PublicStyles.descFour9}>{written(address)}</Text>
        {!!idcard && <Text style={PublicStyles.descFour9}>{`${tx('身份证号：')}${Shy.idcard(idcard)}`}</Text>}
      </Press>
      <View style={[PublicStyles.rowBetweenCenter, styles.lower]}>
        <Press
          accessibilityRole="checkbox"
          aria-checked={!!is_default}
          onPress={() => onChangeDefault?.(id)}
          style={styles.standard}
        >
          <LucideIcon name="checkcircle" size={16} color={is_default ? colors.brand : colors.off} />
          <Text style={[PublicStyles.descFour9, styles.standardText]}>
            {is_default ? '默认地址' : '设为默认'}
          </Text>
        </Press>
        <View style={styles.actions}>
          <Action icon="square-pen" text="编辑" onPress={() => onEdit(id)} />
          <Action icon="delete" text="删除" onPress={() => onDel(id)} />
        </View>
      </View>
    </View>
  );
}

const Action = ({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.action}>
    <LucideIcon name={icon} size={18} color={colors.faint} />
    <Text style={PublicStyles.descFour9}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: colors.white },
  upper: { padding: 15 },
  pressed: { opacity: 0.8 },
  name: { fontSize: 18, marginBottom: 10 },
  lower: { borderTopWidth: 0.5, borderTopColor: '#eaeaea' },
  standard: { flexDirection: 'row', alignItems: 'center', padding: 10 },
  standardText: { marginLeft: 10, color: colors.brand },
  actions: { flexDirection: 'row', gap: 10, paddingRight: 10 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingVertical: 10 },
});
