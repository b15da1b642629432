/** A link that an editor set on a page, a block or a message. */
export interface PageLink {
  action: string;
  param?: Record<string, unknown>;
  params?: Record<string, unknown>;
}

/** One block of a page laid out on the server. */
export interface PageModule {
  type: string;
  options: Record<string, unknown>;
  data: unknown;
  /** Set on the phone once the block's own request has answered. */
  isRequest?: boolean;
}

export interface PageRecord {
  id?: number;
  name?: string;
  description?: string;
  background_color?: string;
  body: PageModule[];
  share_title?: string;
  share_img?: string;
}
