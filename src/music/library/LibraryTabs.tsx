import { View } from 'react-native';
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
  return (
    <View role="tablist" style={styles.tabs}>
      {TABS.map(tab => {
        const selected = tab === current;
        return (
          <Press
            key={tab}
            role="tab"
            aria-selected={selected}
            disabled={disabled}
            onPress={() => onChoose(tab)}
            style={[styles.tab, selected && styles.selected]}
          >
            <Text numberOfLines={1} style={[styles.text, selected && styles.selectedText]}>
              {mt(tab)}
            </Text>
          </Press>
        );
      })}
    </View>
  );
}

const useStyles = lookStyles(look => ({
  tabs: { flexDirection: 'row', paddingHorizontal: 12 },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: colors.playing },
  text: { color: look.body, fontSize: 14 },
  selectedText: { color: colors.playing, fontWeight: '600' },
}));
