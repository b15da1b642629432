export interface Link {
  action: string;
  param?: { id?: number; url?: string };
}

export interface Block {
  type: string;
  options: Record<string, unknown>;
  data: unknown;
}

export const block = (type: string, options: Record<string, unknown> = {}, data: unknown = []): Block => ({
  type,
  options,
  data,
});

export const to = (action: string, id?: number): Link => ({ action, ...(id && { param: { id } }) });

export const toUrl = (url: string): Link => ({ action: 'url', param: { url } });

/** A picture of the given shape with the place to which it leads. */
export const picture = (name: string, shape: string, link?: Link) => ({
  img: { url: `/media/picture/${name}-${shape}.png` },
  ...(link && { link }),
});

/** A picture with words on it. `room` keeps its sides off the edges of the screen. */
export function poster(
  name: string,
  shape: string,
  [title, text = '']: [title: string, text?: string],
  link?: Link,
  [left, right]: [left: number, right: number] = [0, 0],
) {
  const query = new URLSearchParams({ title, text, left: `${left}`, right: `${right}` });
  return { img: { url: `/media/poster/${name}-${shape}.svg?${query}` }, ...(link && { link }) };
}

export const blank = (height: number) => block('auxiliary_blank', { height });

export const line = () => block('separator', { color: '#2A2630', style: 'solid' });

export const heading = (title: string, more: Record<string, unknown> = {}) =>
  block('title', { title, align: 'left', background_color: '#0D0A0E', font_color: '#FFFFFF', ...more });

export const banners = (items: unknown[], more: Record<string, unknown> = {}) =>
  block(
    'image_ads',
    {
      layout_style: 1,
      indicator_dots: 1,
      indicator_color: 'rgba(255,255,255,0.4)',
      indicator_active_color: '#FFFFFF',
      autoplay: 1,
      interval: 4000,
      circular: 1,
      background_color: '#0D0A0E',
      padding_top: 0,
      padding_bottom: 10,
      previous_margin: 15,
      next_margin: 15,
      radius: 10,
      ...more,
    },
    items,
  );

/** A titled rail of albums, lessons or articles that the studio picks by category. */
export const rail = (
  type: 'album' | 'lesson' | 'article',
  title: string,
  desc: string,
  moreLink: Link,
  category = 0,
) =>
  block(type, {
    title,
    desc,
    moreText: '更多',
    moreLink,
    source_type: 'auto',
    sort_type: 1,
    category_ids: category ? [category] : [],
  });

/** A block that lists what the server picks for it. */
export const auto = (type: string, display: number, more: Record<string, unknown> = {}) =>
  block(type, {
    source_type: 'auto',
    display_num: display,
    goods_display_num: display,
    sort_type: 1,
    goods_sort: 1,
    category_ids: [],
    brand_ids: [],
    layout_style: 1,
    ...more,
  });

/** A block whose items the editor picked. */
export const picked = (type: string, ids: number[], more: Record<string, unknown> = {}) =>
  block(
    type,
    { source_type: 'choose', sort_type: 1, category_ids: [], layout_style: 1, ...more },
    ids.map(id => ({ id })),
  );
