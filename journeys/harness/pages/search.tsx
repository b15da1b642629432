import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedReply } from '@/components/list/PagedLoader';
import { ScreenFrame } from '@/components/ScreenFrame';
import {
  getTwoColumnSearchItemMarginRight,
  getTwoColumnSearchItemWidth,
  SEARCH_RESULTS_CONTENT_STYLE,
  SEARCH_RESULTS_LIST_STYLE,
} from '@/components/search/resultGrid';
import { SearchInput } from '@/components/search/SearchInput';
import { Text } from '@/components/Text';
import { windowWidth } from '@/utils/windowSize';

const service = async (): Promise<PagedReply<number>> => ({
  code: 0,
  msg: '',
  result: { list: [1, 2, 3], total_number: 3 },
});
const size = getTwoColumnSearchItemWidth(windowWidth);
const drawItem = ({ item, index }: { item: number; index: number }) => (
  <View style={[styles.item, { marginRight: getTwoColumnSearchItemMarginRight(index) }]}>
    <Text>{item}</Text>
  </View>
);

export default function Search() {
  const [text, setText] = useState('');
  return (
    <ScreenFrame dark scroll={false} title="搜索 SEARCH">
      <View style={styles.content}>
        <SearchInput placeholder="请输入专辑名称" onChange={setText} />
        <Text style={styles.text}>“{text}”</Text>
        <FlatListCom
          service={service}
          numColumns={2}
          renderItem={drawItem}
          keyExtractor={String}
          style={SEARCH_RESULTS_LIST_STYLE}
          contentContainerStyle={SEARCH_RESULTS_CONTENT_STYLE}
        />
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 15 },
  text: { color: '#fff', marginVertical: 15 },
  item: { width: size, height: size, marginBottom: 15, backgroundColor: '#ddd' },
});
