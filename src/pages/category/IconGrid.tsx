/*
 * Lays out pressable pictures with a one-line name below each, in rows of three under an optional
 * heading. It knows nothing of what the icons stand for: each brings its own `onPress`, so the
 * caller decides where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/**
 * Cells are keyed by position, so equal titles do no harm.
 */
export interface GridIcon {
  title?: string;
  img?: string;
  onPress: () => void;
}

/** Pictures with names, three side by side. */
export const IconGrid = ({ title, icons }: { title?: string; icons: readonly GridIcon[] }) => (
  <View style={styles.block}>
    {!!title && <Text style={styles.title}>{title}</Text>}
    <View style={styles.grid}>
      {icons.map((icon, index) => (
        <Press key={index} accessibilityRole="link" onPress={icon.onPress} style={styles.cell}>
          <ThemeFastImage source={{ uri: icon.img }} style={styles.picture} />
          <Text numberOfLines={1} style={styles.name}>
            {icon.title}
          </Text>
        </Press>
      ))}
    </View>
  </View>
);

/**
 * Three cells of 33% take 99% of the width and a fourth would need 132%, so it wraps. A last row
 * that isn't full starts at the left.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 14 },
  title: { paddingHorizontal: 15, paddingBottom: 10, color: colors.text, fontSize: 14, fontWeight: '600' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33%', alignItems: 'center', gap: 8, paddingBottom: 18 },
  picture: { width: 60, height: 60, borderRadius: 12 },
  name: { maxWidth: '92%', color: colors.text, fontSize: 12 },
});
