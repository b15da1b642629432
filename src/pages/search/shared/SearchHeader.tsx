/*
 * Joins the back arrow, the text field and a search button in one header. The text belongs to the
 * owner: it comes in as value and goes out through onChange.
 */
import { Keyboard, StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { SearchBox } from '@/components/search/SearchBox';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { SearchBar } from './SearchBar';

interface Props {
  value: string;
  onChange: (text: string) => void;
  onSubmit: (text: string) => void;
  autoFocus?: boolean;
}

/** The header of the goods search: the way back, the keyword, and the search itself. */
export function SearchHeader({ value, onChange, onSubmit, autoFocus }: Props) {
  // The field and the button both come through here, so the keyboard is put away in either case
  // before the owner moves on to another screen. The button sends the current value unchanged,
  // with no trimming or check for empty text.
  const submit = (text: string) => {
    Keyboard.dismiss();
    onSubmit(text);
  };
  return (
    <SearchBar>
      <SearchBox
        placeholder="请输入商品关键字"
        value={value}
        onChange={onChange}
        onSubmit={submit}
        autoFocus={autoFocus}
        style={styles.box}
      />
      <Press onPress={() => submit(value)} style={styles.submit}>
        <Text style={styles.submitText}>搜索</Text>
      </Press>
    </SearchBar>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, paddingVertical: 6, borderRadius: 18 },
  submit: { height: 52, justifyContent: 'center', paddingHorizontal: 16 },
  submitText: { color: colors.brand, fontSize: 15, fontWeight: '500' },
});
