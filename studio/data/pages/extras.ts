import { auto, type Block, banners, blank, heading, picture, rail, to } from './blocks.ts';

const light = { background_color: '#F8F8F8', font_color: '#333333' };

/** What the studio adds to other screens: the cart (signed out, signed in), an order, a payment's result. */
export const extras: Record<string, { background_color: string; body: Block[] }> = {
  20001: {
    background_color: '#F8F8F8',
    body: [heading('大家都在买', light), auto('goods_guess_like', 10)],
  },
  20002: {
    background_color: '#F8F8F8',
    body: [heading('为你推荐', light), auto('goods_guess_like', 10)],
  },
  40001: {
    background_color: '#F8F8F8',
    body: [heading('搭配更好', light), auto('goods_guess_like', 6)],
  },
  40002: {
    background_color: '#0D0A0E',
    body: [
      banners([picture('after-payment', '1050x420', to('checkin', 1))], { autoplay: 0 }),
      blank(10),
      rail('lesson', '接下来练什么', '', to('lesson_search')),
    ],
  },
};
