/*
 * Holds the content of the pages that are opened by id, such as the guide, the season show, the
 * shop and the rules. Each page is plain data: a few fields about the page and a `body` of blocks,
 * built with the helpers from blocks.ts and listed in display order. Small local helpers make
 * paragraphs, numbered sample pictures and rule pages, and `details` gathers the finished pages.
 */
import {
  auto,
  banners,
  blank,
  block,
  heading,
  line,
  picked,
  picture,
  poster,
  rail,
  to,
  toUrl,
} from './blocks.ts';

/**
 * Each line becomes its own paragraph: two lines "a" and "b" give `<p>a</p><p>b</p>`. Nothing is
 * escaped, so markup within a line stays markup.
 */
const html = (...lines: string[]) => ({ html_content: lines.map(line => `<p>${line}</p>`).join('') });
const paper = { background_color: '#FFFFFF', padding: 15 };
/**
 * Passed to `heading` on light pages, whose defaults would otherwise set white words on a dark
 * strip.
 */
const light = { background_color: '#FFFFFF', font_color: '#333333' };

/**
 * In the shop window the two 600x300 posters are together as tall as the 600x600 one, so a change
 * of one shape affects the others.
 */
const guide = {
  id: 11,
  name: '新会员指南',
  description: '第一次来之前，先看这里',
  background_color: '#F8F8F8',
  share_title: '芭蕾教室新会员指南',
  share_img: '/media/picture/share-guide-500x400.png',
  body: [
    block('image_ads', { layout_style: 2 }, [
      poster('guide-cover', '1125x600', ['欢迎来到教室', '先看八节入门视频课'], to('lesson', 1)),
    ]),
    heading('第一次来，带什么', light),
    block(
      'rich_text',
      paper,
      html(
        '一双软底练功鞋，没有可以先穿袜子。',
        '合身、能看见膝盖的衣服。',
        '一瓶水，一条小毛巾，还有五分钟提前量。',
      ),
    ),
    heading('常见问题', light),
    block('text_nav', {}, [
      { title: '什么时候可以上足尖？', link: to('article', 2) },
      { title: '练完腿酸怎么办？', link: to('article', 4) },
      { title: '练功服怎么选？', link: to('article', 7) },
      { title: '用户协议', link: toUrl('https://www.orvelle.example/agreement') },
    ]),
    blank(10),
    block('shop_window', { layout_style: 1 }, [
      poster('guide-lesson', '600x600', ['入门课', '从脚位开始'], to('lesson_category', 1)),
      poster('guide-music', '600x300', ['把杆音乐'], to('album_category', 1)),
      poster('guide-checkin', '600x300', ['打卡小组'], to('checkin', 3)),
    ]),
    blank(20),
  ],
};

/**
 * The album rail names category 3 twice: in the link for "more" and as the filter of the rail
 * itself. Change both together, or the rail shows other albums than the page it leads to. The
 * gallery pictures carry no link at all.
 */
const season = {
  id: 12,
  name: '秋季汇演《四季》',
  description: '六十八位会员，一个晚上',
  background_color: '#0D0A0E',
  share_title: '来看我们的《四季》',
  share_img: '/media/picture/share-season-500x400.png',
  body: [
    block('image_ads', { layout_style: 2 }, [
      poster('season-poster', '900x1200', ['四季', '秋季汇演 · 六十八位会员'], to('article', 5)),
    ]),
    heading('排练厅里', { align: 'center' }),
    block('image_gallery', { layout_style: 1 }, [
      picture('season-1', '1200x800'),
      picture('season-2', '1000x1000'),
      picture('season-3', '1200x800'),
    ]),
    blank(15),
    rail('album', '演出音乐', '《四季》的每一段旋律', to('album_category', 3), 3),
    line(),
    heading('大家的舞台记录'),
    auto('microblog', 5),
  ],
};

/**
 * The text is written out here because `html` makes paragraphs without a style, and this dark
 * block needs white words. The banner has a single picture, so the default autoplay is switched
 * off.
 */
const pointe = {
  id: 13,
  name: '足尖评估日',
  description: '每月第一个周日',
  background_color: '#0D0A0E',
  body: [
    banners([poster('pointe-day', '1050x600', ['足尖评估日', '每月第一个周日，免费'], to('article', 2))], {
      autoplay: 0,
    }),
    block(
      'rich_text',
      { background_color: '#1F1C25', padding: 15 },
      {
        html_content:
          '<p style="color:#fff">由许意老师一对一评估脚踝、脚背与核心力量，约十五分钟，免费。</p>',
      },
    ),
    blank(15),
    rail('lesson', '先做这些准备', '', to('lesson_category', 3), 3),
    picked('article2', [2, 7], { title: '相关阅读' }),
  ],
};

/**
 * The remainder keeps the links within articles 1 to 8: tile 1 leads to article 2, tile 7 to
 * article 8, and tile 8 back to article 1.
 */
const tile = (name: string, index: number, shape = '400x400') =>
  picture(`${name}-${index}`, shape, to('article', (index % 8) + 1));
/**
 * Names count from 1, as in `ads-1`. A shape left out arrives in `tile` as undefined, which makes
 * its default of 400x400 apply.
 */
const tiles = (name: string, count: number, shape?: string) =>
  Array.from({ length: count }, (_, index) => tile(name, index + 1, shape));

/** Every kind of block in each of its layouts, as the page editor offers them. */
const samples = {
  id: 20,
  name: '版块一览',
  description: '',
  background_color: '#0D0A0E',
  body: [
    ...[1, 2, 3].map(layout_style => banners(tiles('ads', 3, '1050x500'), { layout_style })),
    block(
      'image_nav',
      { each_row_display: 4 },
      tiles('nav', 8).map((item, n) => ({ ...item, title: `入口${n + 1}` })),
    ),
    ...[1, 2].map(menu_format =>
      block(
        'top_menu',
        { menu_format, menu_space: menu_format },
        tiles('menu', 3).map((item, n) => ({ ...item, title: `菜单${n + 1}`, background_color: '#FFFFFF' })),
      ),
    ),
    ...['left', 'center', 'right'].map(align =>
      heading('标题', { align, leading_image: picture('title', '60x60').img }),
    ),
    ...[1, 2, 112, 113, 114].map(layout_style => block('shop_window', { layout_style }, tiles('window', 4))),
    ...['solid', 'dashed', 'dotted'].map(style => block('separator', { color: '#BB0724', style })),
    block('text_nav', {}, [{ title: '文字导航', link: to('portal') }]),
    block('rich_text', paper, html('图文内容')),
    block('video', {}, { url: '/media/video/page-sample-20s.mp4' }),
    ...[1, 2].map(layout_style => block('image_gallery', { layout_style }, tiles('gallery', 3, '1000x600'))),
    ...[1, 2, 3, 4, 5].map(layout_style => picked('goods', [1, 2, 3, 7], { layout_style })),
    ...[1, 2, 3, 4].map(layout_style => picked('goods_relation', [1, 2, 3, 7], { layout_style })),
    ...[1, 2, 3, 4, 5].map(layout_style => auto('goods_list', 4, { layout_style })),
    ...[1, 2, 4, 5, 6].map(layout_style => auto('goods_seckill', 4, { layout_style, hours: [10, 14, 20] })),
    ...[1, 2, 3, 4].map(layout_style => auto('points_mall_goods', 4, { layout_style })),
    ...[1, 2, 4].map(layout_style => auto('points_exchange_goods', 4, { layout_style })),
    auto('coupon', 3),
    auto('goods_guess_like', 4),
    auto('checkin', 2),
    auto('mini_live', 4),
    auto('supplier', 2),
    rail('album', '专辑', '专辑栏', to('album_portal')),
    rail('lesson', '课程', '课程栏', to('lesson_search')),
    rail('article', '文章', '文章栏', to('article_portal')),
    auto('article2', 3, { title: '文章列表' }),
    auto('weidian_goods', 4, { title: '微店好物' }),
    block('tab_page'),
    auto('microblog', 5),
  ],
};

/**
 * The goods are not listed here: `auto` only says how many to show, 4 in the flash sale and 6
 * below, and the server picks them.
 */
const shop = {
  id: 21,
  name: '教室小店',
  description: '练功需要的都在这里',
  background_color: '#F8F8F8',
  body: [
    heading('今日秒杀', { background_color: '#F8F8F8', font_color: '#333333' }),
    auto('goods_seckill', 4, { hours: [8, 12, 16, 20], layout_style: 4 }),
    heading('全部好物', { background_color: '#F8F8F8', font_color: '#333333' }),
    auto('goods_list', 6),
  ],
};

/**
 * Both lists leave their items to the server as well, up to 5 coupons and 4 goods for points.
 */
const benefits = {
  id: 23,
  name: '会员福利',
  description: '领券，用塔币抵现',
  background_color: '#F8F8F8',
  body: [
    heading('领券中心', { background_color: '#F8F8F8', font_color: '#333333' }),
    auto('coupon', 5),
    heading('塔币可抵现', { background_color: '#F8F8F8', font_color: '#333333' }),
    auto('points_mall_goods', 4),
  ],
};

/**
 * A page with one white block of text; each argument after the name becomes a paragraph.
 */
const rules = (id: number, name: string, ...lines: string[]) => ({
  id,
  name,
  description: '',
  background_color: '#FFFFFF',
  body: [block('rich_text', paper, html(...lines))],
});

/**
 * The home page in tabs.ts links to pages 11, 12 and 13 by number, so those ids must stay. Page 22
 * is a shallow copy of 20 on a light background: both share one `body` array, and changing a block
 * in it changes both.
 */
export const details = [
  guide,
  season,
  pointe,
  samples,
  { ...samples, id: 22, background_color: '#F8F8F8' },
  shop,
  benefits,
  rules(
    31,
    '跨境商品消费者告知书',
    '您购买的商品由海外直接发货，由您作为进口人向海关申报。',
    '商品符合原产地的标准，可能没有中文标签，您可以向客服索取中文说明。',
    '订单仅限个人自用，不得再次销售。',
  ),
  rules(
    32,
    '跨境商品退换说明',
    '商品清关后不支持无理由退换。',
    '收到商品七天内发现破损或错发，请联系客服并附上照片，我们会为您退款或补发。',
  ),
  rules(
    33,
    '塔币规则',
    '购物、打卡和邀请好友都可以获得塔币，100 塔币可抵扣 1 元。',
    '塔币在订单完成后到账，自到账起一年内有效。',
    '退款时，订单所赠的塔币会一并收回。',
  ),
];
