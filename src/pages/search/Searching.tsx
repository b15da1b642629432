/*
 * Shows the search field above a list of suggested keywords, and both lead to the same results
 * screen. The text in the field is held here and handed down to the header, so each change also
 * redraws the suggestions with other characters darkened. Pressing a suggestion searches for that
 * suggestion whole, not for what has been typed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { SearchHeader } from './shared/SearchHeader';

export const screenProps = { options: standardOptions() };

/**
 * Each keyword doubles as its row's React key, so the list must hold no duplicates.
 */
const sampleKeywords = ['足尖鞋', '足尖鞋护垫', '足尖鞋缎带'];

const sampleTyped = '足尖';

/** Suggests keywords, with what the member has typed of them. */
export default function Searching() {
  const navigation = useAppNavigation();
  const [typed, setTyped] = useState(sampleTyped);
  // Replaces this screen with the results, so going back from them does not land on the
  // suggestions again.
  const search = (keywords: string) => navigation.replace('search/result', { keywords });
  return (
    <ScreenFrame
      header={<SearchHeader autoFocus value={typed} onChange={setTyped} onSubmit={search} />}
      backgroundColor={colors.white}
    >
      {sampleKeywords.map(suggestion => (
        <Press key={suggestion} onPress={() => search(suggestion)} style={styles.row}>
          <Text style={styles.text}>
            {[...suggestion].map((letter, index) => (
              <Text key={index} style={typed.includes(letter) && styles.typed}>
                {written(letter)}
              </Text>
            ))}
          </Text>
          <LucideIcon name="arrow-up-left" size={20} color={colors.off} />
        </Press>
      ))}
    </ScreenFrame>
  );
}

/**
 * Faint is the ground colour of a row; typed darkens single characters, wherever they stand. With
 * 足尖 in the field, 足尖鞋 shows its first two characters dark and 鞋 faint.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  text: { color: colors.faint, fontSize: 15 },
  typed: { color: colors.text },
});
