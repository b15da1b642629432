export type LinkAction =
  | 'portal'
  | 'goods'
  | 'page'
  | 'category_page'
  | 'url'
  | 'checkin'
  | 'lesson_search'
  | 'album_search'
  | 'lesson_category'
  | 'album_category'
  | 'article_search'
  | 'album_portal'
  | 'article_portal'
  | 'lesson'
  | 'article'
  | 'album';

export interface LinkParams {
  id?: number | string;
  url?: string;
}

/** A link chosen in the page editor. A newer editor may write actions that this app doesn't know. */
export interface PageLink {
  action?: LinkAction | (string & {});
  param?: LinkParams | null;
  params?: LinkParams | null;
}

/** One block of a decorated page; each type of block has options and data of its own. */
export interface PageModule<Options = Record<string, unknown>, Data = unknown> {
  type: string;
  options?: Options;
  data?: Data;
  /** Set on the phone once the block has loaded its own list. */
  isRequest?: boolean;
  /** Set on the phone then: what the studio had put into `data`, by which further rows are asked for. */
  picked?: Data;
  /** Set on the phone: the last page of that list which `data` holds. */
  page?: number;
}

export interface PageRecord {
  id: number;
  name: string;
  description?: string;
  background_color?: string;
  body?: PageModule[];
  share_title?: string;
  share_img?: string;
}
