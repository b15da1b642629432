/*
 * Shows the checkout's address book, hands the chosen id to the screen that opened it and closes.
 */
import { useAppNavigation, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { AddressBook } from './AddressBook';

export const screenProps = { options: standardOptions() };

/** Where the member chooses the address of an order. */
export default function AddressListImpl() {
  const navigation = useAppNavigation();
  const { onAddressChange, isOverseas } = useParams<'address/list'>();
  // The id is handed over before the screen closes; without a callback, choosing just goes back.
  const choose = (id: number) => {
    onAddressChange?.(id);
    navigation.goBack();
  };
  return <AddressBook family="address" isOverseas={isOverseas} onChoose={choose} />;
}
