/*
 * Shows the current store's name as a button and opens a sheet in which another store can be
 * searched and chosen. Opening the sheet also starts a short timer, after which the parent is
 * asked for the stores; until they arrive the sheet shows what it was given. A choice closes the
 * sheet first and then reaches the parent in a transition, so a slow screen does not hold up the
 * closing.
 */
import { memo, startTransition, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/Sheet';
import { SearchBox } from '@/components/search/SearchBox';
import { Text } from '@/components/Text';
import { useLatest } from '@/utils/latest';
import { appointmentStoreKey } from '../shared/api/contract';
import type { AppointmentStore } from '../shared/api/records';
import { FAINT, INK, MUTED } from '../shared/ui/colors';
import { type Choice, ChoiceList, searchStyle } from './ChoiceList';
import { useSearch } from './search';

interface Props {
  visible: boolean;
  disabled: boolean;
  /**
   * Compared with the result of appointmentStoreKey, so it must be a key of that form and not
   * simply a store's id.
   */
  activeStoreId: string;
  selectedStoreName: string;
  stores: AppointmentStore[];
  loading: boolean;
  /** The stores could not be read. */
  failed?: boolean;
  /** The sheet is open: time to ask for the stores. */
  onOpenOptions: () => void;
  onSelectStore: (store: AppointmentStore) => void;
}

/** The store in the tab's header, and the sheet in which the member changes it. */
export const StorePicker = memo(({ visible, disabled, selectedStoreName, ...props }: Props) => {
  // What remains in offer is the stores with their loading and failed flags, which go to the list
  // unchanged.
  const { activeStoreId, onOpenOptions, onSelectStore, ...offer } = props;
  const [open, setOpen] = useState(false);
  // The timer looks up the callback only when it fires, and the effect does not depend on
  // onOpenOptions itself.
  const ask = useLatest(onOpenOptions);
  useEffect(() => {
    if (!open) return;
    // Rows that change while the sheet still moves would make it stutter.
    const timer = setTimeout(() => ask.current(), 285);
    // Closing the sheet or leaving the screen within the 285 ms means that the stores are not
    // asked for.
    return () => clearTimeout(timer);
  }, [open, ask]);

  const choose = ({ store }: StoreChoice) => {
    setOpen(false);
    startTransition(() => onSelectStore(store));
  };

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!visible) return null;
  return (
    <>
      <Press
        accessibilityHint="选择门店"
        disabled={disabled}
        hitSlop={8}
        onPress={() => setOpen(true)}
        style={styles.selector}
        pressedStyle={styles.pressed}
      >
        <LucideIcon name="area" size={18} color={INK} style={styles.icon} />
        <Text numberOfLines={1} style={styles.name}>
          {selectedStoreName}
        </Text>
        {!disabled && <LucideIcon name="chevron-down" size={16} color={MUTED} style={styles.icon} />}
      </Press>
      <Sheet open={open} title="选择门店" height="70%" onClose={() => setOpen(false)}>
        <Stores {...offer} chosenId={activeStoreId} onChoose={choose} />
      </Sheet>
    </>
  );
});

/**
 * Carries the full record along with the row, so a choice needs no second lookup by key.
 */
interface StoreChoice extends Choice {
  store: AppointmentStore;
}

/**
 * Missing fields become empty text; without that, String would make them the searchable word
 * 'null' or 'undefined'. Numbers become text too, so 12 is found as '12'.
 */
const textsOf = ({ store }: StoreChoice) =>
  [store.name, store.address, store.storeKey, store.storeId, store.id].map(text => String(text ?? ''));

interface StoresProps extends Pick<Props, 'stores' | 'loading' | 'failed'> {
  chosenId: string;
  onChoose: (choice: StoreChoice) => void;
}

function Stores({ stores, chosenId, loading, failed, onChoose }: StoresProps) {
  const [text, setText] = useState('');
  // An empty address becomes undefined, because the list would draw an empty second line for ''.
  const choices = stores.map(store => ({
    id: appointmentStoreKey(store),
    title: store.name ?? '',
    desc: store.address || undefined,
    store,
  }));
  const found = useSearch(choices, text, textsOf);
  const empty = <NoStores loading={loading} failed={failed} searching={text.trim() !== ''} />;
  return (
    <>
      <SearchBox placeholder="搜索门店" value={text} onChange={setText} style={searchStyle} />
      <ChoiceList choices={found} chosenId={chosenId} onChoose={onChoose} empty={empty} />
    </>
  );
}

function NoStores({
  loading,
  failed,
  searching,
}: Pick<Props, 'loading' | 'failed'> & { searching: boolean }) {
  // Loading outranks failure, and failure outranks a search without matches. With failed set and a
  // text typed, the title says that stores cannot be read and the hint names the staff, since
  // another search term would not help.
  const none = failed ? '门店暂时无法读取' : searching ? '没有匹配的门店' : '暂无可预约门店';
  const title = loading ? '正在读取门店' : none;
  const hint =
    searching && !failed ? '请换个门店名称或地址再试' : '如需了解课程安排或预约服务，请联系门店工作人员。';
  return (
    <View style={styles.empty}>
      {loading ? (
        <ActivityIndicator color={INK} />
      ) : (
        <LucideIcon name="area" size={32} color={FAINT} strokeWidth={1.5} />
      )}
      <Text style={styles.emptyTitle}>{title}</Text>
      <Text style={styles.emptyText}>{hint}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { flexDirection: 'row', alignItems: 'center', gap: 5, flexShrink: 1, height: 36 },
  pressed: { opacity: 0.6 },
  icon: { flexShrink: 0 },
  name: { flexShrink: 1, color: INK, fontSize: 17, fontWeight: '600' },
  empty: { alignItems: 'center', gap: 8, paddingHorizontal: 32, paddingVertical: 48 },
  emptyTitle: { marginTop: 4, color: INK, fontSize: 16, fontWeight: '600' },
  emptyText: { color: MUTED, fontSize: 13, lineHeight: 20, textAlign: 'center' },
});
