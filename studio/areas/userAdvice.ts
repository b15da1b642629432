import { type Area, Refusal, text } from '../studio.ts';

const userAdvice: Area = () => ({
  'POST /server/userAdvice/add': ({ data }) => {
    if (!text(data.content)) throw new Refusal(1, '请输入意见内容');
  },
});

export default userAdvice;
