/*
 * Shows the whole icon table as a grid, each icon above its name, so an icon added to the table
 * appears here without further work.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { icons } from '@/components/icons/iconTable';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/**
 * Object.keys is typed as string[], so the cast restores the names LucideIcon accepts.
 */
const names = Object.keys(icons) as IconName[];

export default function Icons() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.grid}>
      {names.map(name => (
        <View key={name} style={styles.cell}>
          <LucideIcon name={name} size={20} color="#333" />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Six cells of 16.6% take 99.6% of the line. A column gap in the grid would push the sixth cell
 * onto the next line.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  cell: { width: '16.6%', alignItems: 'center', paddingVertical: 6, gap: 2 },
  name: { fontSize: 7, color: '#666' },
});
