import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Notice, type NoticeProps } from '@/components/Notice';
import { useBottomSpace } from '@/components/useBottomSpace';
import { INK } from '../shared/ui/colors';

interface Props<Item> extends Omit<FlashListProps<Item>, 'ListEmptyComponent'> {
  ref?: Ref<FlashListRef<Item>>;
  /** Says that there are no cards. */
  none: Pick<NoticeProps, 'title' | 'text'>;
  /** Nobody knows yet whether there are more. */
  unread?: boolean;
  /** They are on their way; else they could not be read. */
  loading?: boolean;
}

const notRead = { title: '课表暂未更新', text: '网络恢复后会自动更新，也可点击重试' };

/** The cards of a schedule page, of which only those near the view are drawn. */
export function CardList<Item>({ none, unread = false, loading = false, ...props }: Props<Item>) {
  const paddingBottom = useBottomSpace();
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      // Another order must not carry the list away from its top.
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 4, paddingBottom }}
      ListEmptyComponent={
        unread && loading ? (
          <ActivityIndicator color={INK} style={styles.loading} />
        ) : (
          <Notice within icon="calendar-days" iconSize={34} {...(unread ? notRead : none)} />
        )
      }
      {...props}
    />
  );
}

const styles = StyleSheet.create({ loading: { marginTop: 96 } });
