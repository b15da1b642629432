import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow } from '@/components/header/NavHeader';
import { useFocusedStatusBar } from '@/components/header/SystemBarsProvider';
import { Press } from '@/components/Press';
import { SearchBox } from '@/components/search/SearchBox';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { ThemeStyle } from '@/theme/styles';

interface Props {
  value: string;
  onChange: (text: string) => void;
  onSubmit: (text: string) => void;
  autoFocus?: boolean;
}

/** The header of the goods search: the way back, the keyword, and the search itself. */
export function SearchHeader({ value, onChange, onSubmit, autoFocus }: Props) {
  const { top } = useSafeAreaInsets();
  useFocusedStatusBar({ barStyle: 'dark-content', backgroundColor: '#fff' });
  const submit = (text: string) => {
    Keyboard.dismiss();
    onSubmit(text);
  };
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <BackArrow />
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
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: '#fff',
  },
  box: { flex: 1, paddingVertical: 6, borderRadius: 18 },
  submit: { height: 52, justifyContent: 'center', paddingHorizontal: 16 },
  submitText: { color: ThemeStyle.themeColor, fontSize: 15, fontWeight: '500' },
});
