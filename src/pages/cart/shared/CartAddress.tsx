import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import type { AddressRecord } from '@/services/address';
import { Shy } from '@/utils/shy';

interface Props {
  /** `null` when the member has none yet. */
  address: AddressRecord | null;
  onChange: (id: number) => void;
  isOverseas?: boolean;
}

/** Where an order goes, and the way to another address. */
export function CartAddress({ address, onChange, isOverseas = false }: Props) {
  const navigation = useAppNavigation();
  if (!address) {
    return (
      <Press onPress={() => navigation.navigate('address/add', { isOverseas })} style={styles.block}>
        <LucideIcon name="plus" size={20} color={colors.brand} />
        <Text style={[styles.name, styles.texts]}>添加地址</Text>
        <LucideIcon name="chevron-right" size={18} color={colors.off} />
      </Press>
    );
  }
  return (
    <Press
      onPress={() => navigation.navigate('address/list', { onAddressChange: onChange, isOverseas })}
      style={styles.block}
    >
      <LucideIcon name="area" size={20} color={colors.brand} />
      <View style={styles.texts}>
        <Text style={styles.name}>{`${address.truename}  ${Shy.phone(address.mobile_phone) ?? ''}`}</Text>
        <Text style={styles.where}>{`${address.combine_detail} ${address.address}`}</Text>
        {isOverseas && <IdentityCard number={address.idcard} />}
      </View>
      <LucideIcon name="chevron-right" size={18} color={colors.off} />
    </Press>
  );
}

const IdentityCard = ({ number }: { number?: string }) =>
  number ? (
    <>
      <Text style={styles.where}>{`${tx('身份证号：')}${Shy.idcard(number)}`}</Text>
      <Text style={styles.hint}>强调：为了不影响清关，务必收货人与身份证上姓名一致</Text>
    </>
  ) : (
    <Text style={styles.missing}>点击补全身份证信息，为了不影响清关</Text>
  );

const styles = StyleSheet.create({
  block: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    backgroundColor: '#fff',
  },
  texts: { flex: 1, gap: 4 },
  name: { color: colors.text, fontSize: 16, fontWeight: '600' },
  where: { color: colors.second, fontSize: 13, lineHeight: 19 },
  hint: { color: colors.faint, fontSize: 12, lineHeight: 17 },
  missing: { color: colors.error, fontSize: 13, lineHeight: 19 },
});
