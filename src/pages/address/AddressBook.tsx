/*
 * Lists the member's addresses as cards and lets them add, edit, delete or choose one and set the
 * default. The caller's `family` decides which pair of form routes is opened, so the same book
 * serves the member's centre and the checkout. Changes made here go through `write`, those made in
 * a form come back through `updateListRow`, and both end in a refresh of the list.
 */
import { useRef } from 'react';
import { AddressCard } from '@/components/address/AddressCard';
import { askToDelete } from '@/components/askFirst';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWriteEach } from '@/components/useWrite';
import emptyPicture from '@/images/fetchStatus/address_empty.png';
import { type AddressRecord, addressService } from '@/services/address';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { addressText } from '@/utils/places';
import { toasts } from '@/utils/toasts';
import { makeDefault, removeAddress } from './writes';

interface Props {
  /** The routes of the forms. */
  family: 'user/address' | 'address';
  isOverseas?: boolean;
  /** The member picks one, rather than looking after them. */
  onChoose?: (id: number) => void;
}

/** The member's addresses. */
export function AddressBook({ family, isOverseas, onChoose }: Props) {
  useMembersOnly();
  const navigation = useAppNavigation();
  // Null until the list is mounted, hence the `?.` wherever it is used.
  const list = useRef<PagedLoader<AddressRecord>>(null);
  // Ignores the id that the form hands over and loads the list anew, since one saved address can
  // change another row too, such as the one that was the default. The forms receive this very
  // function as a parameter, so two taps within one render push equal parameters, which `isEcho`
  // in `stackRules` compares.
  const updateListRow = () => void list.current?.refresh();

  // The id tells `useWriteEach` which address is being written; the request itself comes in as
  // `send`, so that deleting and setting the default share this path.
  const write = useWriteEach(async (_id, send: () => Promise<ApiResponse>) => {
    const reply = await send();
    if (!succeeded(reply)) toasts.notDone(reply);
    // Runs after a refusal as well, so that the cards show what the server holds and not what was
    // asked for. It is awaited, so the write lasts until the list has been refreshed.
    await list.current?.refresh();
  });

  return (
    <ScreenFrame
      title="收货地址"
      scroll={false}
      footer={
        <MainButton label="+ 新建地址" onPress={() => navigation.push(`${family}/add`, { updateListRow })} />
      }
    >
      <FlatListCom
        ref={list}
        service={addressService.list}
        emptyProps={{ source: emptyPicture, desc: '还没有添加收货地址' }}
        renderItem={({ item }) => (
          <AddressCard
            id={item.id}
            name={item.truename}
            phone={item.mobile_phone}
            address={addressText(item)}
            idcard={item.idcard}
            is_default={item.is_default}
            onAddressChecked={onChoose}
            onChangeDefault={id => void write(id, () => makeDefault(id))}
            onEdit={id => navigation.push(`${family}/edit`, { id, updateListRow, isOverseas })}
            onDel={id => askToDelete(() => void write(id, () => removeAddress(id)))}
          />
        )}
      />
    </ScreenFrame>
  );
}
