/*
 * Shows what a screen displays while it waits, fails, is empty or is busy, next to the search box,
 * chips and buttons. The same block is rendered twice, on a light and on a dark ground, so the two
 * looks can be compared side by side.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { LoadFailed } from '@/components/LoadFailed';
import { MainButton } from '@/components/MainButton';
import { Notice } from '@/components/Notice';
import { SearchBox } from '@/components/search/SearchBox';
import { Waiting } from '@/components/Waiting';
import { DarkGround } from '@/theme/look';

/**
 * The const assertion keeps the keys as literal types, from which the type of the chosen key is
 * derived below; a key added here is accepted there too.
 */
const choices = [
  { key: 'all', title: '全部' },
  { key: 'open', title: '待付款' },
  { key: 'sent', title: '已发货' },
] as const;

/**
 * Mounted once per half, so each copy has its own state: choosing a chip or typing on the light
 * side leaves the dark side alone.
 */
function States() {
  const [chosen, setChosen] = useState<(typeof choices)[number]['key']>('all');
  const [text, setText] = useState('');
  return (
    <>
      <SearchBox placeholder="搜索订单" value={text} onChange={setText} />
      <Chips choices={choices} current={chosen} onChoose={setChosen} />
      <Waiting />
      <LoadFailed within reason="网络连接失败，请检查网络后重试" onRetry={() => {}} />
      <Notice within title="暂无订单" text="去商城看看吧" />
      <MainButton label="去商城" onPress={() => {}} />
      <MainButton label="提交" busyLabel="提交中..." busy onPress={() => {}} />
      <MainButton label="已售罄" disabled onPress={() => {}} />
    </>
  );
}

export default function StatesPage() {
  // The halves share the row equally through flex, and the dark flag sets both the DarkGround
  // value and the matching background.
  return (
    <View style={styles.page}>
      {[false, true].map(dark => (
        <DarkGround key={String(dark)} value={dark}>
          <View style={[styles.half, { backgroundColor: dark ? '#0E0B11' : '#F8F8F8' }]}>
            <States />
          </View>
        </DarkGround>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  half: { flex: 1, gap: 12, padding: 16, overflow: 'hidden' },
});
