import type { Ref } from 'react';
import type { PageLink, PageModule } from '@/services/pageRecords';
import type { PagedList } from '@/store/held';
import type { ApiResponse } from '@/utils/apiResponse';

/** What every block widget is given. Sign-in, profile and navigation it takes from the app's hooks. */
export interface PageWidgetProps<Options = Record<string, unknown>, Data = unknown> {
  payload: PageModule<Options, Data>;
  /** The same record as it stands now, for what changes it: what is drawn can be a little behind. */
  read: () => PageModule<Options, Data>;
  /** The block is away from the view: it drops pictures and stands still. */
  hidden: boolean;
  /** Follows a link that the studio has set. */
  handelLink: (link: PageLink | undefined) => void;
  /** Replaces the block's record, as when it has loaded further rows. */
  onChange: (payload: PageModule<object>) => void;
  /** A widget that loads its own data gives its operations here. */
  ref?: Ref<PageWidget>;
}

/** What the page asks of a widget. */
export interface PageWidget {
  /** Loads the block's first rows. The page puts them into the record, or shows that they could not be loaded. */
  request?: () => Promise<ApiResponse<PagedList<unknown>>>;
  /** The member has reached the end of the page, and this is its last block: loads further rows. */
  onReachBottom?: () => Promise<Further>;
}

/** How it goes on below the last block. The page says that these were all at the "end", and nothing when it is "done". */
export type Further = 'more' | 'done' | 'end' | 'failed';
