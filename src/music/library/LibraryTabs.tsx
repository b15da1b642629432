/*
 * Draws one tab for each entry of TABS in a strip that scrolls sideways, and marks the current
 * one. It keeps no choice of its own: a press hands the tab to the caller, and the mark moves once
 * the caller passes a new current tab.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { lookStyles } from '@/theme/look';
import { mt } from '../shared/texts';
import { type LibraryTab, TABS } from './libraryView';

interface Props {
  current: LibraryTab;
  disabled: boolean;
  onChoose: (tab: LibraryTab) => void;
}

export function LibraryTabs({ current, disabled, onChoose }: Props) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      alwaysBounceHorizontal={false}
      role="tablist"
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {TABS.map(tab => {
        const selected = tab === current;
        // The tabs share the window less both side paddings as their least width: at 384 wide, 360
        // is divided by the number of tabs. A longer label may still widen its tab, and then the
        // strip scrolls.
        return (
          <Press
            key={tab}
            role="tab"
            aria-selected={selected}
            disabled={disabled}
            onPress={() => onChoose(tab)}
            style={[styles.tab, { minWidth: (width - 2 * SIDE) / TABS.length }, selected && styles.selected]}
          >
            <Text style={[styles.text, selected && styles.selectedText]}>{mt(tab)}</Text>
          </Press>
        );
      })}
    </ScrollView>
  );
}

/**
 * Used for the padding of the strip and for the width of the tabs; if the two differed, the tabs
 * would no longer fill the strip exactly.
 */
const SIDE = 12;

/**
 * Each tab has the transparent border, so selecting one changes a colour and does not shift its
 * label.
 */
const useStyles = lookStyles(look => ({
  strip: { flexGrow: 0 },
  tabs: { paddingHorizontal: SIDE },
  tab: {
    minHeight: 44,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: colors.playing },
  text: { color: look.body, fontSize: 14 },
  selectedText: { color: colors.playing, fontWeight: '600' },
}));
