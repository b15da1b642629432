/*
 * Draws the ways to pay as radio rows, followed by a switch for the balance's share when the
 * amount can be split. It holds no state: taps go out through onChoose and split.onChange, and the
 * marks change only when the parent passes new values.
 */
import { StyleSheet, View } from 'react-native';
import { ChoiceMark } from '@/components/ChoiceMark';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import type { Amount } from '@/services/goodsRecords';
import { Switch } from '@/ui';
import type { PayWay } from './payWays';

/**
 * The Record type makes the compiler ask for a title, an icon and a color as soon as a new PayWay
 * is added.
 */
const LOOKS: Record<PayWay, { title: string; icon: IconName; color: string }> = {
  balance: { title: '学分兑换', icon: 'wallet-outline', color: '#F0A020' },
  wechat: { title: '微信兑换', icon: 'message1', color: '#07C160' },
};

/**
 * The parts of a split are numbers and are shown with two decimals: a part of 30 and a rest of
 * 70.5 read ¥30.00 and ¥70.50. The rest appears only while the switch is on.
 */
interface Props {
  /**
   * Drawn in the order given; every row but the first gets a line above it. Each way may occur
   * once, as it is also the key.
   */
  ways: PayWay[];
  /**
   * Has to be one of the ways, or no row is marked.
   */
  chosen: PayWay;
  onChoose: (way: PayWay) => void;
  /**
   * While it is null or undefined the balance row shows no figure; a balance of 0 is shown.
   */
  balance?: Amount;
  /** The balance can pay a part of it, beside WeChat. */
  split?: { part: number; rest: number; used: boolean; onChange: (used: boolean) => void };
  /**
   * Blocks the rows and the switch together, so the way and the split can't change separately
   * while the parent holds them fixed.
   */
  disabled: boolean;
}

/** How the amount can be paid. */
export const PayWayList = ({ ways, chosen, onChoose, balance, split, disabled }: Props) => (
  <View style={styles.card}>
    {ways.map((way, index) => {
      const { title, icon, color } = LOOKS[way];
      // One comparison feeds both the visible mark and aria-checked, so a screen reader hears the
      // same choice that is seen.
      const isChosen = way === chosen;
      return (
        <Press
          key={way}
          accessibilityRole="radio"
          aria-checked={isChosen}
          disabled={disabled}
          onPress={() => onChoose(way)}
          style={[styles.row, index > 0 && styles.divided]}
        >
          <LucideIcon name={icon} size={24} color={color} />
          <Text style={styles.title}>{title}</Text>
          {way === 'balance' && balance != null && (
            <Text style={styles.hint}>{`${tx('可用')} ¥${balance}`}</Text>
          )}
          <ChoiceMark chosen={isChosen} />
        </Press>
      );
    })}
    {split && (
      <View style={[styles.row, styles.divided]}>
        <LucideIcon name="wallet-outline" size={24} color={LOOKS.balance.color} />
        <View style={styles.texts}>
          <Text style={styles.title}>{`${tx('学分抵扣')} ¥${split.part.toFixed(2)}`}</Text>
          {split.used && <Text style={styles.hint}>{`${tx('微信再付')} ¥${split.rest.toFixed(2)}`}</Text>}
        </View>
        <Switch
          accessibilityLabel={tx('学分抵扣')}
          checked={split.used}
          disabled={disabled}
          onChange={split.onChange}
        />
      </View>
    )}
  </View>
);

/**
 * The title takes up the free width and so pushes the figure and the mark to the right edge. In
 * the split row the column around the texts does this for the switch.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, paddingHorizontal: 16, borderRadius: 16, backgroundColor: colors.white },
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 12 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  texts: { flex: 1, gap: 3 },
  title: { flexGrow: 1, color: colors.text, fontSize: 16 },
  hint: { color: colors.quiet, fontSize: 13 },
});
