import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { useBottomSpace } from '@/components/useBottomSpace';

interface Props<Item> extends FlashListProps<Item> {
  ref?: Ref<FlashListRef<Item>>;
}

/** The cards of a schedule page, of which only those near the view are drawn. */
export function CardList<Item>(props: Props<Item>) {
  const paddingBottom = useBottomSpace();
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 4, paddingBottom }}
      {...props}
    />
  );
}
