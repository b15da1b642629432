/*
 * Compares two tab views holding generated tabs: three and seven in the custom one, two in the
 * simple one. The starting tabs differ as well, with the middle one and the last one preselected.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { SimpleTabView } from '@/components/tabs/SimpleTabView';

/**
 * Keys count from 0 and titles from 1. It reads styles, which is defined further down, so it may
 * be called while rendering but not while the module is still loading.
 */
const tabs = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    key: String(index),
    title: `标签 ${index + 1}`,
    component: <Text style={styles.page}>第 {index + 1} 页</Text>,
  }));

export default function Tabs() {
  return (
    <View style={styles.all}>
      <CustomTabView tabs={tabs(3)} initialIndex={1} />
      <CustomTabView tabs={tabs(7)} tabBarActiveColor="#5E3579" initialIndex={6} />
      <SimpleTabView tabs={tabs(2)} />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, gap: 10, backgroundColor: '#ddd' },
  page: { flex: 1, padding: 20, backgroundColor: '#f8f8f8' },
});
