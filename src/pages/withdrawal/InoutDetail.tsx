/*
 * Draws fixed texts in two blocks, the amount standing out above the rest. It reads no route
 * parameters and loads nothing, so each entry that leads here would show the same.
 */
import { StyleSheet } from 'react-native';
import { nightHeader } from '@/components/header/NavHeader';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Facts } from './facts/Facts';

export const screenProps = { options: standardOptions() };

/** A sample of an entry's details: the studio tells none yet. */
export default function InoutDetail() {
  return (
    <ScreenFrame header={nightHeader('明细详情')} contentStyle={styles.page}>
      <Facts strong facts={[['入账金额', '￥0.01']]} />
      <Facts
        facts={[
          ['交易类型', '分销佣金'],
          ['交易时间', '2018-05-01 13:09:18'],
          ['交易单号', '2018092872001'],
        ]}
      />
    </ScreenFrame>
  );
}

/**
 * The gap parts the two blocks.
 */
const styles = StyleSheet.create({ page: { gap: 10, paddingTop: 10 } });
