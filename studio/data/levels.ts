const LEVELS = [
  { title: '见习舞者', growth_value: 0 },
  { title: '群舞', growth_value: 500 },
  { title: '领舞', growth_value: 1200 },
  { title: '独舞', growth_value: 3000 },
  { title: '首席', growth_value: 8000 },
];

/** The level that a member has reached and the one that follows. */
export const levelsOf = (growth: number) => ({
  level: LEVELS.findLast(one => one.growth_value <= growth),
  next_level: LEVELS.find(one => one.growth_value > growth) ?? null,
});

/** The level points that each daily task gives. */
export const LEVEL_RULES = [
  ['checkin', 5],
  ['checkin_microblog_favorit', 1],
  ['checkin_microblog_comment', 2],
  ['checkin_microblog_add_img', 3],
  ['share_article', 3],
  ['lesson_comment', 2],
  ['lesson_comment_favorit', 1],
].map(([model_name, growth_value], index) => ({ id: index + 1, model_name, growth_value }));
