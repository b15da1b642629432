/**
 * Supplies English for Chinese texts about music, articles, courses and orders. A key repeated in
 * `member` or `shop` wins over the one here, because their entries enter the joined map later.
 */
export const media: Record<string, string> = {
  音乐库请求失败: 'The music library could not be reached',
  暂无法收藏该内容: 'This cannot be added to favourites yet',
  暂无法收藏该音乐: 'This music cannot be added to favourites yet',

  未命名音频: 'Untitled track',

  详情: 'Details',
  暂无法收藏该文章: 'This article cannot be added to favourites yet',
  在浏览器中阅读: 'Read in the browser',

  暂无法收藏该课程: 'This course cannot be added to favourites yet',
  请输入名称: 'Enter a name',
  我收到的: 'Received',
  还没有购买: 'Nothing bought yet',
  内容已下架: 'No longer available',

  确认订单: 'Confirm order',
  兑换订单: 'Pay',
  '歌手：': 'Artist: ',
  下载: 'Download',
  账号积分兑换: 'Pay with account points',
  暂停: 'Pause',
};
