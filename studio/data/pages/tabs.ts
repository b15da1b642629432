/*
 * Holds the content of the app's main screens and search pages: home, music, articles, community
 * and what stands under the searches. Each is plain data with a `body` of blocks in display order.
 * Posters and entries carry links by action and id, while rails and automatic lists leave their
 * items to the server, so only their titles, counts and categories are set here.
 */
import { auto, type Block, banners, blank, block, heading, poster, rail, to, toUrl } from './blocks.ts';

/**
 * The defaults of `heading` and `banners` in blocks.ts use the same colour. Changed here alone,
 * those blocks would stand out from the page.
 */
const DARK = '#0D0A0E';

/**
 * `name` picks the icon file: "lesson" gives `/media/icon/lesson.svg`, so a new entry needs an
 * icon of that name.
 */
const entry = (title: string, name: string, link: ReturnType<typeof to>) => ({
  img: { url: `/media/icon/${name}.svg` },
  link,
  title,
  font_color: '#D9D3DC',
});

/**
 * Ten entries at five to a row fill two rows exactly; one more would start a third. In the shop
 * window the pairs [45, 0] and [0, 45] keep the words off the left edge in the first poster and
 * off the right edge in the second.
 */
export const home = {
  id: 1,
  name: '发现',
  description: '首页',
  background_color: DARK,
  body: [
    banners([
      poster('banner-season', '1050x520', ['秋季汇演《四季》', '六十八位会员，一个晚上'], to('page', 12)),
      poster('banner-first', '1050x520', ['从零开始学芭蕾', '八节视频课，在家就能练'], to('lesson', 1)),
      poster('banner-checkin', '1050x520', ['21 天把杆打卡', '和大家一起，每天十五分钟'], to('checkin', 1)),
      poster(
        'banner-story',
        '1050x520',
        ['我们的教室', '木地板、钢琴和一整面镜子'],
        toUrl('/media/page/我们的教室.html'),
      ),
    ]),
    block('image_nav', { each_row_display: 5 }, [
      entry('视频课', 'lesson', to('lesson_search')),
      entry('音乐', 'music', to('album_portal')),
      entry('文章', 'article', to('article_portal')),
      entry('打卡', 'checkin', to('checkin', 1)),
      entry('商城', 'shop', to('category_page', 1)),
      entry('零基础', 'beginner', to('lesson_category', 1)),
      entry('把杆音乐', 'barre', to('album_category', 1)),
      entry('找专辑', 'album', to('album_search')),
      entry('找文章', 'search', to('article_search')),
      entry('新会员', 'guide', to('page', 11)),
    ]),
    blank(10),
    heading('本月活动'),
    block('shop_window', { layout_style: 112 }, [
      poster('window-pointe', '570x380', ['足尖评估日', '每月第一个周日'], to('page', 13), [45, 0]),
      poster('window-shoes', '570x380', ['新款软鞋', '会员试穿九折'], to('goods', 1), [0, 45]),
    ]),
    rail('lesson', '跟着老师练', '从把杆到足尖，随时开始', to('lesson_search')),
    rail('album', '今天听什么', '琴师为教室录下的音乐', to('album_portal')),
    heading('第一次来？'),
    block('image_ads', { layout_style: 2 }, [
      poster('home-guide', '1170x460', ['新会员指南', '带什么、穿什么、怎么约课'], to('page', 11), [45, 45]),
    ]),
    blank(10),
    rail('article', '读一会儿', '关于身体、舞台和音乐', to('article_portal')),
    auto('microblog', 10),
  ],
};

/**
 * The options after the pictures replace single defaults of `banners`: the previous margin becomes
 * 40 while the next one stays 15. The first three rails name their category both in the link and
 * as the filter; the last passes none, so its `category_ids` is empty.
 */
export const music = {
  id: 8,
  name: '音乐',
  description: '音乐首页',
  background_color: DARK,
  body: [
    banners(
      [
        poster('music-morning', '900x500', ['晨光把杆', '钢琴 · 林以宁'], to('album', 1)),
        poster('music-swan', '900x500', ['《天鹅湖》选段', '城市交响乐团'], to('album', 4)),
        poster('music-night', '900x500', ['睡前拉伸', '慢板，十二分钟'], to('album', 6)),
      ],
      { layout_style: 3, previous_margin: 40, autoplay: 0 },
    ),
    block('top_menu', { menu_format: 1, menu_space: 2 }, [
      { title: '把杆', link: to('album_category', 1), background_color: '#1F1C25', font_color: '#FFFFFF' },
      { title: '中间', link: to('album_category', 2), background_color: '#1F1C25', font_color: '#FFFFFF' },
      { title: '舞剧', link: to('album_category', 3), background_color: '#1F1C25', font_color: '#FFFFFF' },
      { title: '放松', link: to('album_category', 4), background_color: '#1F1C25', font_color: '#FFFFFF' },
    ]),
    blank(15),
    rail('album', '把杆时间', '稳稳的八拍，陪你从 plié 到 grand battement', to('album_category', 1), 1),
    rail('album', '舞剧现场', '闭上眼睛就是剧院', to('album_category', 3), 3),
    rail('album', '安静下来', '拉伸与呼吸', to('album_category', 4), 4),
    rail('album', '全部专辑', '', to('album_search')),
  ],
};

/**
 * The rail is filtered to category 1, but its link opens the article search without an id, so `to`
 * leaves `param` out.
 */
export const articleTab = {
  id: 4,
  name: '文章',
  description: '文章首页',
  background_color: DARK,
  body: [
    banners([
      poster('article-first', '1050x500', ['第一节课会发生什么', '写给零基础的你'], to('article', 1)),
      poster('article-swan', '1050x500', ['《天鹅湖》的四个结局', '为什么每个剧团都不同'], to('article', 3)),
    ]),
    rail('article', '训练笔记', '写给认真练习的人', to('article_search'), 1),
    auto('article2', 6, { title: '最新文章' }),
  ],
};

const searchPage = (id: number, name: string, body: Block[]) => ({
  id,
  name,
  description: '',
  background_color: DARK,
  body,
});

/**
 * The category that fills a rail is its last argument, not the id in the link: the first lesson
 * rail links to category 1 yet has no filter, while the second uses 6 for both.
 */
export const searchPages = [
  searchPage(5, '课程搜索', [
    rail('lesson', '大家都在学', '', to('lesson_category', 1)),
    rail('lesson', '直播与回放', '', to('lesson_category', 6), 6),
  ]),
  searchPage(6, '专辑搜索', [rail('album', '热门专辑', '', to('album_category', 1))]),
  searchPage(7, '文章搜索', [auto('article2', 5, { title: '推荐阅读' })]),
];

/**
 * With one picture there is nothing to turn to, so autoplay is off.
 */
export const community = {
  id: 2,
  name: '社群',
  description: '社群首页',
  background_color: DARK,
  body: [
    banners([poster('community', '1050x420', ['一起打卡', '今天也站上把杆了吗？'], to('checkin', 1))], {
      autoplay: 0,
    }),
    heading('正在进行'),
    auto('checkin', 2),
    heading('大家在聊'),
    auto('microblog', 10),
  ],
};
