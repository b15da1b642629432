/*
 * Turns the state of one load into a decorated page. The record goes to BasePage as soon as there
 * is one; until then a failure notice or a skeleton fills the list's empty place. The notice's
 * retry and the page's pull-down both call the same reload.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/LoadFailed';
import type { Load } from '@/components/useLoad';
import type { PageRecord } from '@/services/pageRecords';
import { DarkGround } from '@/theme/look';
import { PageSkeleton } from '../renderer/PageSkeleton';
import { BasePage, type BasePageProps } from './BasePage';

/**
 * The three props left out are set by DecoratedPage itself. As the rest is spread last, this type
 * is what keeps a caller from replacing them.
 */
export interface DecoratedPageProps
  extends Omit<BasePageProps, 'page' | 'onPullDownRefresh' | 'ListEmptyComponent'> {
  load: Load<PageRecord>;
}

/** A decorated page that its screen reads from the studio. */
export function DecoratedPage({ load, ...rest }: DecoratedPageProps) {
  const { value, failed, loading, reload } = load;
  let instead: ReactElement | undefined;
  // The value is tested first, so a page that is already there is not replaced by the notice when
  // a reload fails. While loading is true, an earlier failure gives way to the skeleton.
  if (!value && failed !== undefined && !loading) {
    instead = (
      <View style={styles.failed}>
        <LoadFailed reason={failed} onRetry={reload} />
      </View>
    );
  } else if (!value) instead = <PageSkeleton />;
  return (
    <DarkGround value>
      <BasePage page={value} onPullDownRefresh={reload} ListEmptyComponent={instead} {...rest} />
    </DarkGround>
  );
}

const styles = StyleSheet.create({ failed: { paddingTop: 120 } });
