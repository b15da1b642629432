/*
 * Shows the address of an order as a row that leads on to the address pages. Without an address
 * the row leads to adding one; with one it leads to the list, which is handed `onChange` to report
 * another choice. For overseas orders the identity card is shown as well, or asked for when its
 * number is missing.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { LinkRow } from '@/components/LinkRow';
import { useAppNavigation } from '@/components/navigation';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import type { AddressRecord } from '@/services/address';
import { addressText } from '@/utils/places';
import { Shy } from '@/utils/shy';

interface Props {
  /** `null` when the member has none yet. */
  address: AddressRecord | null;
  /**
   * Travels to the address list as a navigation parameter, so it is called from another page while
   * this one lies beneath it.
   */
  onChange: (id: number) => void;
  isOverseas?: boolean;
}

/** Where an order goes, and the way to another address. */
export function CartAddress({ address, onChange, isOverseas = false }: Props) {
  const navigation = useAppNavigation();
  if (!address) {
    return (
      <LinkRow
        lead={<LucideIcon name="plus" size={20} color={colors.brand} />}
        title="添加地址"
        onPress={() => navigation.navigate('address/add', { isOverseas })}
      />
    );
  }
  // Empty parts are filtered out before joining, so a missing name or phone leaves no stray
  // spaces.
  return (
    <LinkRow
      lead={<LucideIcon name="area" size={20} color={colors.brand} />}
      title={[written(address.truename), Shy.phone(address.mobile_phone)].filter(Boolean).join('  ')}
      text={
        <>
          <Text style={styles.where}>{written(addressText(address))}</Text>
          {isOverseas && <IdentityCard number={address.idcard} />}
        </>
      }
      onPress={() => navigation.navigate('address/list', { onAddressChange: onChange, isOverseas })}
    />
  );
}

/**
 * Undefined and an empty string both count as missing. The request to fill it in is plain text;
 * the press belongs to the row around it.
 */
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
  where: { color: colors.second, fontSize: 13, lineHeight: 19 },
  hint: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
  missing: { color: colors.error, fontSize: 13, lineHeight: 19 },
});
