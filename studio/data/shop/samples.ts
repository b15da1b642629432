/**
 * Holds the fixed sample data of the shop: brands, a category tree, goods and reviews. Goods point
 * to their brand and category by id, while their own id is their position in the list. Pricing
 * reads the weight, points and virtual fields straight from these entries, so a change here
 * changes what orders cost. The reviews belong to no goods; reviewsOf deals them out by goods id.
 */
export const BRANDS = [
  {
    id: 1,
    title: '云步',
    logo: '/media/picture/brand-yunbu-200x200.png',
    desc: '国产手工足尖鞋，每一双都由同一位师傅完成',
    content:
      '云步工坊成立于苏州，三十年来只做足尖鞋与软鞋。鞋盒以天然麻布与糨糊逐层裱成，可按脚型选择楦宽与鞋板硬度。',
  },
  {
    id: 2,
    title: '鹭羽',
    logo: '/media/picture/brand-luyu-200x200.png',
    desc: '为每天训练而做的练功服',
    content: '四面弹面料与平缝工艺，反复水洗不变形。全系列提供从 100 到 XL 的尺码。',
  },
  {
    id: 3,
    title: 'Maison Aubade',
    logo: '/media/picture/brand-aubade-200x200.png',
    desc: '法国里昂的舞台服装工坊',
    content: '',
  },
  {
    id: 4,
    title: '半脚尖',
    logo: '/media/picture/brand-demi-200x200.png',
    desc: '护具、发饰与训练小物',
    content: '由前舞团演员设计，解决排练厅里最常见的小麻烦。',
  },
  {
    id: 5,
    title: '工作室自营',
    logo: '/media/picture/brand-studio-200x200.png',
    desc: '工作室出品的器材、纪念品与线下体验',
    content: '',
  },
];

/**
 * Makes a second-level category. The icon path is built from the id, so a new id needs a picture
 * of that name. The empty _child gives both levels the same shape.
 */
const child = (id: number, name: string) => ({
  id,
  name,
  icon: `/media/picture/category-${id}-200x200.png`,
  _child: [],
});

/**
 * Child ids are the parent's id followed by the position, as 11 and 12 under 1, which leaves room
 * for nine children. The closing map adds icons to the top level only, since child has already set
 * those below. The last category has no children, and goods refer to it directly.
 */
export const CATEGORIES = [
  { id: 1, name: '舞鞋', _child: [child(11, '足尖鞋'), child(12, '软鞋'), child(13, '暖鞋')] },
  {
    id: 2,
    name: '舞服',
    _child: [child(21, '连体服'), child(22, '舞裙'), child(23, '袜裤'), child(24, '保暖服')],
  },
  { id: 3, name: '护具配件', _child: [child(31, '足尖护具'), child(32, '发饰'), child(33, '包袋')] },
  { id: 4, name: '训练器材', _child: [child(41, '把杆'), child(42, '拉伸')] },
  { id: 5, name: '线下体验', _child: [child(51, '演出'), child(52, '体验课')] },
  { id: 6, name: '纪念礼品', _child: [] },
].map(category => ({ ...category, icon: `/media/picture/category-${category.id}-200x200.png` }));

/**
 * One entry of the goods list. The optional fields are left out where they do not apply, so
 * readers have to supply a default, as pricing does with 0 for a missing weight or points.
 */
export interface GoodsSample {
  title: string;
  brand: number;
  /**
   * Id of a child category, or of a top-level one that has no children, such as 6.
   */
  category: number;
  price: number;
  /**
   * A second price in yuan, higher than price in each entry that sets it, as 528 against 468.
   * priceCart does not read it.
   */
  line?: number;
  sold: number;
  /**
   * Maps the name of a spec to its possible values. Six shoe sizes and two widths make 12
   * combinations. The keys of extra are values from these lists, not spec names, so they have to
   * be spelled exactly alike.
   */
  specs?: Record<string, string[]>;
  /** What some spec values cost more. */
  extra?: Record<string, number>;
  /**
   * Text only, with no effect on the bill: freightOf charges by weight because weight is set,
   * whatever a tag says.
   */
  tags?: string[];
  /** Percentage of the price that points may pay. */
  points?: number;
  overseas?: boolean;
  /**
   * Left out by freightOf, so an order of nothing but virtual goods costs no freight. Other goods
   * without a weight fall under the flat price, and those with one under the price by weight: a
   * single piece of 11.5 kg costs 8 + 11 * 2 = 30 yuan.
   */
  virtual?: boolean;
  /** Redeemed in every store. */
  anyStore?: boolean;
  /** In kilograms, for goods whose shipping goes by weight. */
  weight?: number;
  soldOut?: boolean;
  video?: boolean;
  noPicture?: boolean;
  /**
   * An entry marked this way still holds its place in the list. Deleting the one at position 28
   * would turn goods 29 into 28 and so change its id and its reviews.
   */
  offSale?: boolean;
}

/**
 * Several goods share this one array, so changing it in place would change the sizes of them all.
 * They are strings because specs takes only strings; goods with a narrower range list their own.
 */
const SHOE_SIZES = ['34', '35', '36', '37', '38', '39'];
/**
 * Shared in the same way by the clothes that come in these three sizes.
 */
const SIZES = ['S', 'M', 'L'];

/** In the order of their ids, from 1. */
export const GOODS: GoodsSample[] = [
  {
    title: '云步「晨雾」缎面足尖鞋 手工麻布鞋盒',
    brand: 1,
    category: 11,
    price: 468,
    line: 528,
    sold: 1263,
    specs: { 鞋码: SHOE_SIZES, 楦宽: ['标准', '加宽'] },
    extra: { 加宽: 20 },
    tags: ['热销', '可换硬度'],
    points: 20,
  },
  {
    title: '云步「初雪」入门足尖鞋 软鞋板 适合第一年',
    brand: 1,
    category: 11,
    price: 328,
    line: 368,
    sold: 874,
    specs: { 鞋码: SHOE_SIZES },
    tags: ['新手推荐'],
    points: 20,
  },
  {
    title: 'Maison Aubade 里昂手工足尖鞋 定制缎面',
    brand: 3,
    category: 11,
    price: 899,
    line: 1080,
    sold: 96,
    specs: { 鞋码: ['35', '36', '37', '38'], 鞋板: ['中硬', '硬'] },
    tags: ['法国直邮'],
    overseas: true,
  },
  {
    title: '云步 分底猫爪软鞋 弹力帆布',
    brand: 1,
    category: 12,
    price: 89,
    line: 109,
    sold: 5320,
    specs: { 颜色: ['肉粉', '黑色', '白色'], 鞋码: SHOE_SIZES },
    tags: ['热销'],
    points: 30,
  },
  {
    title: '云步 全皮整底软鞋 考级专用',
    brand: 1,
    category: 12,
    price: 128,
    sold: 1980,
    specs: { 鞋码: SHOE_SIZES },
    tags: ['考级'],
    points: 30,
  },
  {
    title: '鹭羽 排练厅羽绒暖鞋 防滑底',
    brand: 2,
    category: 13,
    price: 159,
    line: 199,
    sold: 640,
    specs: { 颜色: ['雾蓝', '酒红'], 鞋码: ['S(34-36)', 'M(37-39)'] },
  },
  {
    title: '鹭羽 交叉美背连体练功服 四面弹',
    brand: 2,
    category: 21,
    price: 219,
    line: 259,
    sold: 2741,
    specs: { 颜色: ['黑色', '墨绿', '酒红'], 尺码: SIZES },
    tags: ['会员最爱'],
    points: 20,
  },
  {
    title: '鹭羽 蕾丝长袖连体服 秋冬款',
    brand: 2,
    category: 21,
    price: 268,
    sold: 812,
    specs: { 颜色: ['黑色', '藕粉'], 尺码: SIZES },
    tags: ['新品'],
    points: 20,
  },
  {
    title: '鹭羽 儿童考级体操服 纯棉短袖',
    brand: 2,
    category: 21,
    price: 98,
    line: 118,
    sold: 3906,
    specs: { 颜色: ['浅粉', '天蓝'], 身高: ['110', '120', '130', '140', '150'] },
    tags: ['考级'],
    points: 30,
  },
  {
    title: 'Maison Aubade 丝绒高领连体服',
    brand: 3,
    category: 21,
    price: 598,
    line: 680,
    sold: 73,
    specs: { 尺码: SIZES },
    overseas: true,
  },
  {
    title: '鹭羽 一片式雪纺系带练功裙',
    brand: 2,
    category: 22,
    price: 79,
    line: 99,
    sold: 4418,
    specs: { 颜色: ['黑色', '雾紫', '灰粉'], 长度: ['短款', '中长款'] },
    extra: { 中长款: 20 },
    points: 30,
  },
  {
    title: '排练用专业 TUTU 裙 七层硬纱',
    brand: 2,
    category: 22,
    price: 388,
    line: 458,
    sold: 327,
    specs: { 颜色: ['白色', '黑色'], 尺码: SIZES },
    tags: ['舞台款'],
    points: 10,
  },
  {
    title: '鹭羽 可翻脚芭蕾袜裤 60D 防勾丝',
    brand: 2,
    category: 23,
    price: 45,
    line: 59,
    sold: 8857,
    specs: { 颜色: ['肉粉', '白色', '黑色'], 尺码: SIZES },
    tags: ['两双减 10'],
    points: 30,
  },
  {
    title: '鹭羽 羊毛针织护腿袜套 60cm',
    brand: 2,
    category: 24,
    price: 69,
    sold: 1543,
    specs: { 颜色: ['燕麦', '深灰', '酒红'] },
    points: 30,
  },
  {
    title: '鹭羽 热身连体保暖裤 轻薄发汗',
    brand: 2,
    category: 24,
    price: 199,
    line: 239,
    sold: 706,
    specs: { 尺码: SIZES },
  },
  {
    title: '半脚尖 硅胶足尖鞋护垫 一对装',
    brand: 4,
    category: 31,
    price: 58,
    line: 68,
    sold: 6120,
    specs: { 厚度: ['轻薄', '加厚'] },
    tags: ['足尖必备'],
    points: 50,
  },
  { title: '半脚尖 足尖鞋弹力带与缎带缝制套装', brand: 4, category: 31, price: 29, sold: 3377, points: 50 },
  {
    title: '半脚尖 隐形发网与 U 型夹套装 12 件',
    brand: 4,
    category: 32,
    price: 15.5,
    sold: 9641,
    specs: { 颜色: ['黑色', '深棕'] },
    points: 50,
  },
  { title: '半脚尖 舞台珍珠发冠 手工串制', brand: 4, category: 32, price: 136, line: 168, sold: 218 },
  {
    title: '半脚尖 干湿分离舞蹈双肩包',
    brand: 4,
    category: 33,
    price: 239,
    line: 289,
    sold: 1105,
    specs: { 颜色: ['雾粉', '黑色'] },
    tags: ['会员最爱'],
    points: 20,
  },
  {
    title: '工作室自营 家用便携把杆 实木可调节',
    brand: 5,
    category: 41,
    price: 699,
    line: 799,
    sold: 412,
    specs: { 长度: ['1.2 米', '1.5 米'] },
    extra: { '1.5 米': 100 },
    tags: ['按重量计运费'],
    weight: 11.5,
    points: 10,
  },
  {
    title: '半脚尖 开胯拉伸弹力带 三段阻力',
    brand: 4,
    category: 42,
    price: 39,
    line: 49,
    sold: 4790,
    specs: { 阻力: ['轻', '中', '重'] },
    points: 50,
  },
  {
    title: '半脚尖 足弓训练器 榉木',
    brand: 4,
    category: 42,
    price: 118,
    sold: 930,
    soldOut: true,
  },
  {
    title: '《吉赛尔》彩排观摩券 含后台导览',
    brand: 5,
    category: 51,
    price: 168,
    line: 280,
    sold: 356,
    tags: ['到店核销'],
    virtual: true,
  },
  {
    title: '成人芭蕾一对一体验课 60 分钟',
    brand: 5,
    category: 52,
    price: 199,
    line: 380,
    sold: 528,
    tags: ['到店核销'],
    virtual: true,
    anyStore: true,
  },
  {
    title: '工作室纪念帆布包 「每天一次 plié」',
    brand: 5,
    category: 6,
    price: 59,
    sold: 1387,
    points: 50,
  },
  { title: '工作室十周年纪念音乐盒', brand: 5, category: 6, price: 128, sold: 640, points: 20 },
  { title: '工作室十周年限定徽章', brand: 5, category: 6, price: 25, sold: 2000, offSale: true },
  {
    title:
      '半脚尖 × 云步 联名礼盒：手工缎面足尖鞋一双、硅胶护垫两对、弹力带与缎带、隐形发网、旅行鞋袋与手写保养卡，附一年内免费更换鞋板一次',
    brand: 4,
    category: 31,
    price: 1288,
    line: 1566,
    sold: 12,
    specs: { 鞋码: SHOE_SIZES, 缎面颜色: ['欧洲粉（会随灯光略有色差，以实物为准）', '象牙白'] },
    tags: ['联名限定', '含一年换板服务', '可刻字'],
    points: 10,
    video: true,
  },
  { title: '工作室自营 松香块', brand: 5, category: 42, price: 18, sold: 3, noPicture: true },
];

/**
 * Their number and order decide what reviewsOf shows for each goods. With an eighth entry, goods
 * 10 would start at index 2 and show 5 reviews, where it now starts at index 3 and shows 2. reply
 * and later are renamed there and may be missing; other fields reach the result under their own
 * names.
 */
export const REVIEWS: { nickname: string; score: number; content: string; reply?: string; later?: string }[] =
  [
    { nickname: '小鹿', score: 5, content: '尺码很准，第一次上脚就很贴合，老师也说好看。' },
    {
      nickname: '舞者 Ivy',
      score: 5,
      content: '做工细致，包装里还附了保养说明，会回购。',
      later: '用了一个月，状态依然很好，已经推荐给同班同学。',
      reply: '谢谢您的推荐，祝练习顺利！',
    },
    {
      nickname: '木木妈妈',
      score: 4,
      content: '给女儿考级用的，颜色和图片一致，发货稍慢了一天。',
      reply: '抱歉让您久等了，考级季订单较多，我们会加快发货。',
    },
    {
      nickname: '阿拉贝斯克',
      score: 3,
      content: '比平时的尺码偏小一点，建议拍大一码。',
      reply: '已为您登记换货。',
    },
    { nickname: '周三晚课', score: 5, content: '排练厅里人手一件，穿着很舒服。' },
    {
      nickname: 'Demi',
      score: 2,
      content: '收到时盒子压坏了，东西没问题。',
      reply: '非常抱歉，已为您补发礼品袋。',
    },
    { nickname: '林同学', score: 5, content: '会员价很划算，客服回复也快。' },
  ];
