import { type Member, SAMPLE_MEMBER, SAMPLE_TEACHER, type Studio } from '../studio.ts';
import { DAY, now } from './clock.ts';

/** What a member's account holds beside the sign-in. */
export interface Account {
  sex: number | null;
  birthday: number | null;
  wechat: { openid: string; nickname?: unknown } | null;
  /** The six digits that confirm payments with points; empty while none are set. */
  payPassword: string;
  growth: number;
  joined: number;
}

const seconds = (date: string) => Date.parse(`${date}T00:00:00+08:00`) / 1000;

const sample = (): [number, Account][] => [
  [
    SAMPLE_MEMBER.id,
    {
      sex: 0,
      birthday: seconds('1996-05-18'),
      wechat: null,
      payPassword: '135790',
      growth: 1260,
      joined: now() - 420 * DAY,
    },
  ],
  [
    SAMPLE_TEACHER.id,
    {
      sex: 0,
      birthday: seconds('1989-11-02'),
      wechat: { openid: 'sample-teacher' },
      payPassword: '',
      growth: 320,
      joined: now() - 900 * DAY,
    },
  ],
];

/** The account of a member; a new member's is empty. */
export const accounts = (_studio: Studio) => {
  const all = new Map(sample());
  return (member: Member): Account => {
    const found = all.get(member.id) ?? {
      sex: null,
      birthday: null,
      wechat: null,
      payPassword: '',
      growth: 0,
      joined: now(),
    };
    all.set(member.id, found);
    return found;
  };
};
