import type { Area } from '../studio.ts';

const wechat: Area = () => ({
  'GET /server/wechat/buildConfig': () => ({ app_id: 'wx0000000000000000' }),
  'GET /server/wechat/code': () => ({ url: '/media/picture/wechat-code-300x300.png' }),
});

export default wechat;
