/*
 * Lists the medals in a grid and opens the pressed one in a sheet, where the member can wear it.
 * Two sources are matched by id: the paged list of all medals, and the member's own medals, which
 * tell what is earned and what is worn. Wearing another medal reloads only the member's own. The
 * mark in the grid and the button in the sheet then follow from that one reply.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { FlatListCom } from '@/components/list/FlatListCom';
import { MainButton } from '@/components/MainButton';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Sheet } from '@/components/Sheet';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import emptyPicture from '@/images/fetchStatus/inout_empty.png';
import { type CheckinMedal, checkinService } from '@/services/checkin';
import { useStore } from '@/store/hooks';
import { lookStyles } from '@/theme/look';
import { mapResult, reasonOf, succeeded } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';

export const screenProps = { options: standardOptions() };

/**
 * Asks for the member's medals as one large page, since whether a medal is earned is looked up in
 * that single reply.
 */
const ALL = { page: 1, rows: 10_000 };

/**
 * If several are marked as default, the last one counts; if none is, the result is undefined.
 */
const wornOf = (medals: CheckinMedal[]) => medals.findLast(medal => medal.is_default);

/** Every medal of the community; the member wears one of their own. */
export default function Medals() {
  const login = useStore(state => state.user.login);
  // Waits for a login, as a guest has no medals of their own. The grid doesn't depend on it and
  // loads either way.
  const own = useLoad(
    async signal => {
      // The failure is told here, except for a request that was aborted, which nobody waits for
      // any more. The reply goes back unchanged, so the load still sees the failure.
      const reply = await checkinService.userMedals(ALL, { signal });
      if (!succeeded(reply) && !signal.aborted) toasts.fail(reasonOf(reply));
      return reply;
    },
    { wait: !login, quiet: true, onReturn: true },
  );
  // Empty for a guest even if a list is still held from before, and empty until the first reply.
  const mine = (login && own.value?.list) || [];
  const worn = wornOf(mine)?.id;
  // Kept apart from `open`: closing leaves the medal in place, so the sheet doesn't lose its title
  // and picture as it goes.
  const [chosen, setChosen] = useState<CheckinMedal>();
  const [open, setOpen] = useState(false);

  const [once] = useState(changeOnce);
  // The second function asks the server whether this very medal is worn now. With medal 3 worn and
  // 5 wanted, it holds only once the list marks 5.
  const [wear, busy] = useWrite(async (medals_id: number) => {
    const reply = await once(
      () => checkinService.setDefaultMedal({ medals_id }),
      async () =>
        mapResult(await checkinService.userMedals(ALL), ({ list }) => wornOf(list)?.id === medals_id),
    );
    // Awaited, so the write isn't over until `worn` can follow from the new list.
    if (succeeded(reply)) await own.reload();
    else toasts.notDone(reply);
  });

  const drawMedal = ({ item }: { item: CheckinMedal }) => (
    <Medal
      medal={item}
      worn={item.id === worn}
      onPress={() => {
        setChosen(item);
        setOpen(true);
      }}
    />
  );

  // Compared by id, because the chosen medal comes from the list of all medals and is another
  // object than the member's own.
  const isMine = mine.some(medal => medal.id === chosen?.id);
  // Without the first test, nothing chosen and nothing worn would both be undefined and count as
  // equal.
  const isWorn = chosen !== undefined && chosen.id === worn;
  // Worn is asked first, since a worn medal is also the member's own and would otherwise be
  // offered for wearing again.
  const label = isWorn ? '佩戴中...' : isMine ? '佩戴此勋章' : '未获得此勋章';
  // While the member's own medals aren't known, the sheet offers to load them again instead of
  // calling the medal unearned. A guest sees only how to earn it.
  return (
    <ScreenFrame dark title="勋章大厅" scroll={false}>
      <FlatListCom
        service={checkinService.medals}
        numColumns={3}
        renderItem={drawMedal}
        emptyProps={{ source: emptyPicture, desc: '暂无相关明细' }}
        contentContainerStyle={fixed.grid}
      />
      <Sheet open={open} title={written(chosen?.title ?? '')} onClose={() => setOpen(false)}>
        <View style={fixed.sheet}>
          {chosen && <HowToEarn medal={chosen} />}
          {login && chosen && (
            <View style={fixed.wide}>
              {own.value ? (
                <MainButton
                  label={label}
                  disabled={!isMine || isWorn}
                  busy={busy}
                  onPress={() => void wear(chosen.id)}
                />
              ) : (
                <MainButton
                  label="重新加载"
                  busyLabel="加载中"
                  busy={own.loading}
                  onPress={() => void own.reload()}
                />
              )}
            </View>
          )}
        </View>
      </Sheet>
    </ScreenFrame>
  );
}

interface MedalProps {
  medal: CheckinMedal;
  worn: boolean;
  onPress: () => void;
}

function Medal({ medal: { img, title }, worn, onPress }: MedalProps) {
  const styles = useStyles();
  return (
    <Press onPress={onPress} style={fixed.cell}>
      <ImageCache source={{ uri: img }} style={fixed.picture} />
      <View style={fixed.words}>
        <Text numberOfLines={2} style={styles.title}>
          {written(title)}
        </Text>
        {worn && <Text style={fixed.worn}>{` - ${tx('佩戴中')}`}</Text>}
      </View>
    </Press>
  );
}

function HowToEarn({ medal: { img, desc } }: { medal: CheckinMedal }) {
  const styles = useStyles();
  return (
    <>
      <ImageCache source={{ uri: img }} style={fixed.large} />
      <Text style={styles.desc}>{written(desc)}</Text>
    </>
  );
}

/**
 * A cell's width of a third goes with the grid's three columns. Each picture's radius is half its
 * side, which makes it round.
 */
const fixed = StyleSheet.create({
  grid: { paddingHorizontal: 12, paddingTop: 8 },
  cell: { width: '33.33%', alignItems: 'center', gap: 4, paddingVertical: 12, paddingHorizontal: 4 },
  picture: { width: 72, height: 72, marginBottom: 6, borderRadius: 36, overflow: 'hidden' },
  words: {
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
  },
  worn: { color: colors.success, fontSize: 12 },
  sheet: { alignItems: 'center', gap: 16, paddingHorizontal: 20 },
  large: { width: 120, height: 120, borderRadius: 60, overflow: 'hidden' },
  wide: { alignSelf: 'stretch' },
});

const useStyles = lookStyles(look => ({
  title: { color: look.ink, fontSize: 14, textAlign: 'center' },
  desc: { color: look.muted, fontSize: 14, lineHeight: 21, textAlign: 'center' },
}));
