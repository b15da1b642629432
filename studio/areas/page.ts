import { details } from '../data/pages/details.ts';
import { extras } from '../data/pages/extras.ts';
import { shopRules } from '../data/pages/shopRules.ts';
import { articleTab, community, home, music, searchPages } from '../data/pages/tabs.ts';
import { type Area, Refusal, text } from '../studio.ts';

const PAGES = [home, community, articleTab, ...searchPages, music, ...details, ...shopRules];

const page: Area = () => ({
  'GET /server/page/portal': () => home,
  'GET /server/page/info': call => {
    const found = PAGES.find(one => one.id === Number(call.data.id));
    if (!found) throw new Refusal(404, '页面不存在');
    return found;
  },
  'GET /server/page/extra': call => {
    const found = extras[text(call.data.sign)];
    if (!found) throw new Refusal(404, '页面不存在');
    return found;
  },
});

export default page;
