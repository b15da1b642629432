import { standardOptions } from '@/components/screenOptions';
import { AddressBook } from './AddressBook';

export const screenProps = { options: standardOptions() };

export default function UserAddressList() {
  return <AddressBook family="user/address" />;
}
