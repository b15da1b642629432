interface Liked {
  is_favorit: number;
  favorit_number: number | string;
}

/** The record once the member likes it, or no longer does. */
export const withLike = <Record extends Liked>(record: Record, liked: boolean): Record => ({
  ...record,
  is_favorit: liked ? 1 : 0,
  favorit_number: Math.max(0, (Number(record.favorit_number) || 0) + (liked ? 1 : -1)),
});
