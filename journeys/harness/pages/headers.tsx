/*
 * Stacks NavHeader variants from a table of props, with a SearchNavHeader below them. Each entry
 * tries a different mix of ground, height, insets and side content.
 */
import { View } from 'react-native';
import { NavHeader, type NavHeaderProps } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { colors } from '@/config/colors';
import { SearchNavHeader } from '@/spare/components/SearchNavHeader';

const more = <LucideIcon name="more-horizontal" size={20} color="#999" />;
/**
 * A title may be text or an element, as the last entry shows. That entry also leaves out the left
 * side.
 */
const headers: NavHeaderProps[] = [
  { title: '收货地址', left: true },
  { title: '我的预约', left: true, dark: true, right: more },
  { title: '一个很长很长的标题，放不下时在末尾省略', left: true, dark: true, backgroundColor: '#1F1C25' },
  { title: '透明', left: true, transparent: true, backgroundColor: '#F4F5F7', right: more },
  { title: '矮的标题', left: true, contentHeight: 36, horizontalInset: 12 },
  { title: 'safeArea', left: true, safeArea: false, leftInset: 40, right: more, rightInset: 4 },
  { title: <LucideIcon name="music" color="#BB0724" />, contentHeight: 60 },
];

export default function Headers() {
  // The index can serve as key because the table is constant and its order does not change.
  return (
    <View style={{ flex: 1, gap: 12, backgroundColor: colors.white }}>
      {headers.map((header, index) => (
        <NavHeader key={index} {...header} />
      ))}
      <SearchNavHeader title="舞蹈课程" />
    </View>
  );
}
