import { noteEndpoints } from '../data/community/noteEndpoints.ts';
import { plainNotes } from '../data/community/plainNotes.ts';
import { type Area, paged } from '../studio.ts';

const microblog: Area = studio => {
  const notes = studio.use(plainNotes);
  return {
    ...noteEndpoints('microblog', notes, studio),
    'POST /server/microblog/add': call => ({ id: notes.post(call.member(), call.data).id }),
    'POST /server/microblog/share': call => {
      const note = notes.note(call.data.id);
      note.shares += 1;
      return { id: note.id };
    },
    'GET /server/microblog/myBlog': call => {
      const member = call.member();
      const own = notes.notes
        .filter(note => note.user_id === member.id)
        .sort((a, b) => b.create_time - a.create_time);
      const page = paged(own, call.data);
      return { ...page, list: page.list.map(note => notes.view(note, member)) };
    },
    'GET /server/microblog/surplusNum': call => {
      call.member();
      return { surplus_num: 10 };
    },
  };
};

export default microblog;
