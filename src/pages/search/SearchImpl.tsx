/*
 * Offers a search field and the earlier keywords, and opens the result screen for either. Both
 * ways meet in search, which navigates and then adds the words to the history. The typed text is
 * local to this screen, while the words come from useHistory, which the result screen uses too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { SearchHeader } from './shared/SearchHeader';
import { useHistory } from './shared/useHistory';

export const screenProps = { options: standardOptions() };

/** Searches the shop for a new keyword or an earlier one. */
export default function SearchImpl() {
  const navigation = useAppNavigation();
  const history = useHistory();
  // Follows the field as it is edited. Pressing an earlier word searches for it directly and
  // leaves this text alone.
  const [typed, setTyped] = useState('');

  // Takes the words as an argument and doesn't read typed, so the header and the history chips can
  // share it.
  function search(keywords: string) {
    navigation.navigate('search/result', { keywords });
    history.add(keywords);
  }

  // The button to clear the history and the 暂无 line exclude each other: the one needs at least one
  // word, the other none. The words are used as React keys, so the history must not hold a word
  // twice.
  return (
    <ScreenFrame
      header={<SearchHeader autoFocus value={typed} onChange={setTyped} onSubmit={search} />}
      backgroundColor={colors.white}
      contentStyle={styles.page}
    >
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          搜索历史
        </Text>
        {history.words.length > 0 && (
          <Press accessibilityLabel={tx('清空搜索历史')} onPress={history.clear} style={styles.clear}>
            <LucideIcon name="delete" size={18} color={colors.faint} />
          </Press>
        )}
      </View>
      {history.words.length === 0 && <Text style={styles.none}>暂无</Text>}
      <View style={styles.words}>
        {history.words.map(word => (
          <Press key={word} onPress={() => search(word)} style={styles.word}>
            <Text numberOfLines={1} style={styles.wordText}>
              {written(word)}
            </Text>
          </Press>
        ))}
      </View>
    </ScreenFrame>
  );
}

/**
 * The clear button is 44 wide for easy pressing, which leaves (44 - 18) / 2 = 13 beside its icon;
 * the margin of -12 takes that back, so the icon ends 1 short of the content's edge. A chip's
 * radius of 17 is half its height of 34, which rounds its ends fully, and maxWidth keeps a long
 * word within the row.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 15 },
  head: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: colors.text, fontSize: 15, fontWeight: '600' },
  clear: { width: 44, height: 50, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  none: { color: colors.second, fontSize: 14 },
  words: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  word: {
    minWidth: 44,
    maxWidth: '100%',
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: '#F4F4F4',
  },
  wordText: { color: colors.text, fontSize: 14 },
});
