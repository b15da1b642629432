/** What likes, purchases and orders of content relate to. */
export enum RelationTypeEnum {
  LESSON = 1,
  LESSON_CONTENT = 2,
  ALBUM = 3,
  ALBUM_CONTENT = 4,
  ARTICLE = 5,
  WEIDIAN_GOODS = 6,
}
