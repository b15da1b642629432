/*
 * Shows the search header and search field on a dark screen and repeats the reported text below
 * them. Typing reaches this page through onChange, and the echo makes visible what the field
 * passed on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenFrame } from '@/components/ScreenFrame';
import { SearchInput } from '@/components/search/SearchInput';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { SearchNavHeader } from '@/spare/components/SearchNavHeader';

export default function Search() {
  // The quotes around the echo stay when this is empty, so an empty value can still be seen.
  const [text, setText] = useState('');
  return (
    <ScreenFrame dark scroll={false} header={<SearchNavHeader dark title="搜索 SEARCH" />}>
      <View style={styles.content}>
        <SearchInput placeholder="请输入专辑名称" onChange={setText} />
        <Text style={styles.text}>“{text}”</Text>
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 15 },
  text: { color: colors.white, marginVertical: 15 },
});
