/*
 * Lists the configured WeChat contacts as rows, where a press hands the row's id to
 * `contactService`.
 */
import { contactService } from '@/components/customerService';
import { onlineServiceWechatId, studioServiceWechatId } from '@/config/config';
import { CellList } from '../menu/CellList';

/**
 * Filtered once when the module loads: a contact whose id is empty gets no row.
 */
const CONTACTS = [
  { title: '线上课客服微信号', id: onlineServiceWechatId },
  { title: '实体课客服微信号', id: studioServiceWechatId },
].filter(({ id }) => id !== '');

/** The WeChat names of the customer services, to be copied. */
export const ServiceContacts = () => (
  <CellList
    data={CONTACTS.map(({ title, id }) => ({
      icon: 'message1',
      title,
      note: id,
      showCopy: true,
      onPress: () => contactService(id),
    }))}
  />
);
