import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { cardBackgroundColor } from '@/config/config';

interface Figure {
  title?: string;
  unit?: string;
  num?: number | string;
}

const CARDS: { icon: IconName; title: string }[] = [
  { icon: 'trending-up', title: '累计学习' },
  { icon: 'clock', title: '本周学习' },
];

/** Two figures side by side. */
export const StudyGrid = ({ data }: { data: Figure[] }) => (
  <View style={styles.grid}>
    {CARDS.map((card, index) => {
      const { title = card.title, unit = '分钟', num = 0 } = data[index] ?? {};
      return (
        <View key={card.title} style={styles.card}>
          <View style={styles.head}>
            <View style={styles.icon}>
              <LucideIcon name={card.icon} size={16} color="#E8D5A5" />
            </View>
            <Text numberOfLines={1} style={styles.small}>
              {title}
            </Text>
          </View>
          <View style={styles.amount}>
            <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.78} style={styles.number}>
              {num}
            </Text>
            <Text style={styles.small}>{unit}</Text>
          </View>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 12 },
  card: {
    flex: 1,
    gap: 10,
    padding: 14,
    borderRadius: 16,
    backgroundColor: cardBackgroundColor,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: 'rgba(232,213,165,0.12)',
  },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  number: { flexShrink: 1, color: '#FFFFFF', fontSize: 22, fontWeight: '600', fontVariant: ['tabular-nums'] },
  small: { color: 'rgba(255,255,255,0.6)', fontSize: 12 },
});
