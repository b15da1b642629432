import { type Area, paged, text } from '../studio.ts';

const row = (sign: number, name: string, page_id: number, state = 1) => ({
  sign,
  state,
  page_id,
  img_width_ratio: 80,
  img: `/media/picture/popup-${name}-600x800.png`,
});

/** The pop-ups of the home page, after a payment, and where points or a membership card are missing. */
const POPUPS = [
  row(10001, 'season', 12),
  row(50001, 'paid', 13),
  row(50002, 'points', 11),
  row(50003, 'card', 11),
];

const modal: Area = () => ({
  'GET /server/modal/list': call => paged(POPUPS, call.data),
  'GET /server/modal/info': call => {
    const popup = POPUPS.find(one => text(one.sign) === text(call.data.sign));
    if (!popup?.state) return { visible: false };
    const { img, img_width_ratio, page_id } = popup;
    return { visible: true, img, img_width_ratio, link: { action: 'page', param: { id: page_id } } };
  },
});

export default modal;
