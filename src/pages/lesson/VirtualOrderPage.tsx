/*
 * Lists what the member has bought, one kind at a time, with chips to change between lessons and
 * albums. The chosen kind sets both the filter of the request and the key of the list. As on the
 * other member pages, the list waits for a login. Each order leads to the page of what was bought.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { ContentCard } from '@/components/ContentCard';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { RelationTypeEnum } from '@/services/relationType';
import { type ContentOrder, virtualOrderService } from '@/services/virtualOrder';
import { dateTime } from '@/utils/time';

export const screenProps = { options: standardOptions() };

const KINDS = { lesson: RelationTypeEnum.LESSON, album: RelationTypeEnum.ALBUM };
/**
 * The keys are those of KINDS; as const keeps them as literals, so that they fit the state's type.
 */
const choices = [
  { key: 'lesson', title: '课程' },
  { key: 'album', title: '专辑' },
] as const;

/** The lessons and albums that the member has bought. */
export default function VirtualOrderPage() {
  const login = useMembersOnly();
  // Changing the kind changes the list's key too: a new list starts at its first page, and no
  // orders of the other kind remain in it.
  const [kind, choose] = useState<keyof typeof KINDS>('lesson');
  return (
    <ScreenFrame dark title="已购内容" scroll={false}>
      <View style={styles.kinds}>
        <Chips choices={choices} current={kind} onChoose={choose} />
      </View>
      {login && (
        <FlatListCom
          key={kind}
          service={virtualOrderService.list}
          fetchParams={{ relation_type: KINDS[kind] }}
          renderItem={drawOrder}
          emptyProps={{ desc: '还没有购买' }}
          onRefresh
          contentContainerStyle={styles.list}
        />
      )}
    </ScreenFrame>
  );
}

const drawOrder = ({ item }: { item: ContentOrder }) => <Bought order={item} />;

function Bought({ order }: { order: ContentOrder }) {
  const navigation = useAppNavigation();
  // relation can be missing, and then the card has a title saying that the content was withdrawn.
  // The id is taken from the order itself, so it doesn't depend on relation.
  const { relation, relation_id: id, relation_type, create_time } = order;
  // Whatever isn't an album goes to the lesson page.
  const route = relation_type === RelationTypeEnum.ALBUM ? 'album/info' : 'lesson/info';
  return (
    <ContentCard
      img={relation?.img ?? ''}
      title={relation?.title ?? '内容已下架'}
      note={dateTime(create_time)}
      onPress={() => navigation.navigate(route, { id })}
    />
  );
}

const styles = StyleSheet.create({
  kinds: { paddingHorizontal: 16, paddingVertical: 4 },
  list: { paddingHorizontal: 16 },
});
