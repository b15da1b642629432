import type { Area } from '../studio.ts';

const user: Area = () => ({
  'GET /server/user/self': call => call.member(),
});

export default user;
