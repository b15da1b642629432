import { StyleSheet } from 'react-native';
import { copyText } from '@/components/copyText';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { onlineServiceWechatId, studioServiceWechatId } from '@/config/config';
import { CellList } from './CellList';

const CONTACTS = [
  { title: '线上课客服微信号', id: onlineServiceWechatId },
  { title: '实体课客服微信号', id: studioServiceWechatId },
].filter(({ id }) => id !== '');

/** The WeChat names of the customer services, to be copied. */
export const ServiceContacts = () => (
  <CellList
    data={CONTACTS.map(({ title, id }) => ({
      icon: <LucideIcon name="Copy" size={18} color="#FFFFFF" />,
      title,
      value: <Text style={styles.id}>{id}</Text>,
      showCopy: true,
      onPress: () => void copyText(id),
    }))}
  />
);

const styles = StyleSheet.create({ id: { color: colors.nightSecond, fontSize: 14 } });
