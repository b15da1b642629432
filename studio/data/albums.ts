/**
 * Holds the sample albums as short tuples and expands them into full records, numbered by their
 * position.
 */
type AlbumSeed = [title: string, singer: string, category: number, price: number, size?: number];

/** Categories: 1 barre, 2 centre, 3 stage music, 4 relaxing, 5 children. */
const SEEDS: AlbumSeed[] = [
  ['把杆练习曲 · 晨光', '林以宁', 1, 0],
  ['把杆练习曲 · 雨天', '林以宁', 1, 68],
  ['中间与跳跃 · 钢琴即兴', '沈予白', 2, 88],
  ['《天鹅湖》选段', '城市交响乐团', 3, 0],
  ['《胡桃夹子》选段', '城市交响乐团', 3, 0],
  ['睡前拉伸 · 慢板', '沈予白', 4, 0],
  ['小天鹅的音乐盒', '何牧', 5, 48],
  ['华尔兹十二首', '林以宁', 2, 58],
  ['呼吸 · 五分钟安静', '沈予白', 4, 0],
  ['《吉赛尔》第二幕', '城市交响乐团', 3, 128],
  ['课堂钢琴全集', '沈予白', 2, 0, 1900],
];

/**
 * Without a size of its own an album gets 8, 10, 12 or 14 tracks by position: the third, at index
 * 2, has 12. A price of 0 makes it free.
 */
export const albums = () =>
  SEEDS.map(([title, singer, category_id, price, size], index) => ({
    id: index + 1,
    title,
    singer,
    category_id,
    img: `/media/picture/album-${index + 1}-600x600.png`,
    is_pay: price > 0 ? 1 : 0,
    pay_amount: price,
    /** How many tracks it has. */
    size: size ?? 8 + (index % 4) * 2,
  }));
