/*
 * Lists the messages of one channel as cards and reports that channel as read through the store.
 * The channel number goes both into the request and into the read action, so the two have to name
 * the same channel.
 */
import { StyleSheet } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import nothing from '@/images/fetchStatus/message_empty.png';
import { type MessageRecord, messageService } from '@/services/message';
import { useDispatch } from '@/store/hooks';
import { MessageCard } from './MessageCard';

/** The messages of one channel, which counts as read as soon as they have come. */
export function MessageList({ channel }: { channel: number }) {
  const dispatch = useDispatch();
  return (
    <FlatListCom
      service={messageService.list}
      fetchParams={{ channel_sign: channel }}
      getNativeData={({ result }) => {
        // An empty answer leaves nothing to mark: channel 3 with two messages dispatches
        // `channel_signs: [3]`, with none it dispatches nothing.
        if (result.list.length)
          void dispatch({ type: 'message/read', payload: { channel_signs: [channel] } });
      }}
      renderItem={drawMessage}
      emptyProps={{ source: nothing, desc: '暂无相关通知' }}
      contentContainerStyle={styles.list}
    />
  );
}

const drawMessage = ({ item }: { item: MessageRecord }) => <MessageCard message={item} />;

const styles = StyleSheet.create({ list: { paddingHorizontal: 16, paddingTop: 4 } });
