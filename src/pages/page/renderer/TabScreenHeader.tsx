/*
 * Shows a tab's title and description beside round-cornered buttons for music, search and
 * messages, under the status bar. The buttons only navigate; the one piece of shared state read
 * here is the sign-in, which decides where the bell leads. The status bar is given the header's
 * own background colour, so that the two look like one surface.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedStatusBar } from '@/components/header/SystemBarsProvider';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import { primaryBackgroundColor } from '@/config/config';
import { tx } from '@/i18n/tx';
import { useStore } from '@/store/hooks';
import { Paragraph, Title } from '@/ui';

/**
 * title and desc are passed on as they come, without tx, unlike the button labels. title also goes
 * to the status bar hook.
 */
export interface TabScreenHeaderProps {
  title: string;
  desc: string;
  /** The screen that the magnifier opens. */
  search: 'lesson/search' | 'album/search' | 'article/search';
  /** Leads to the member's music. */
  library?: boolean;
}

/** The header of the tabs that show a decorated page. */
export function TabScreenHeader({ title, desc, search, library = false }: TabScreenHeaderProps) {
  // The inset is padding around the row, not part of its height of 80: with an inset of 44 the
  // header is 124 high.
  const { top } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  // Selecting just this field draws the header anew when it changes, so the bell's target follows
  // a sign-in or sign-out.
  const login = useStore(state => state.user.login);
  useFocusedStatusBar({ barStyle: 'light-content', backgroundColor: primaryBackgroundColor, title });

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Title level={3} color={colors.white}>
            {title}
          </Title>
          <Paragraph level={1} color={colors.faint}>
            {desc}
          </Paragraph>
        </View>
        {library && (
          <HeaderButton
            icon="disc"
            label="我的音乐"
            onPress={() => navigation.navigate('album/catalogue', {})}
          />
        )}
        <HeaderButton icon="search" label="搜索" onPress={() => navigation.navigate(search)} />
        <HeaderButton
          icon="bell"
          label="消息"
          onPress={() => navigation.navigate(login ? 'message/system' : 'login')}
        />
      </View>
    </View>
  );
}

/**
 * label is never drawn. It is translated and given to assistive technology, which would otherwise
 * have only an icon to go by.
 */
interface ButtonProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

const HeaderButton = ({ icon, label, onPress }: ButtonProps) => (
  <Press accessibilityLabel={tx(label)} onPress={onPress} style={styles.button} pressedStyle={styles.pressed}>
    <View style={styles.box}>
      <LucideIcon name={icon} size={20} strokeWidth={2} color="#E5E7EB" />
    </View>
  </Press>
);

/**
 * The texts take what the buttons leave. With all three, buttons and gaps need 3 × 42 + 3 × 12 =
 * 162, and the side padding 30 more.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: primaryBackgroundColor },
  row: { height: 80, paddingHorizontal: 15, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  button: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  box: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.12)',
    backgroundColor: colors.nightField,
  },
});
