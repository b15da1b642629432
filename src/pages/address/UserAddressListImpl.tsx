/*
 * Renders the address book for the 'user/address' family, under the standard screen options.
 */
import { standardOptions } from '@/components/screenOptions';
import { AddressBook } from './AddressBook';

export const screenProps = { options: standardOptions() };

export default function UserAddressListImpl() {
  return <AddressBook family="user/address" />;
}
