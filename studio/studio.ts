/** What a handler is told of a request. */
export interface Call {
  data: Record<string, unknown>;
  headers: Record<string, string | string[] | undefined>;
  /** The address under which this studio is reached, for links to its own pictures and files. */
  origin: string;
  /** The signed-in member; a request without a valid sign-in is refused. */
  member(): Member;
  /** The same, or nothing for a visitor. */
  visitor(): Member | undefined;
}

/** Answers with the `result` of the reply, or throws a `Refusal`. */
export type Handler = (call: Call) => unknown;

/** Handlers by method and path, as "GET /server/user/self". */
export type Endpoints = Record<`${'GET' | 'POST'} /${string}`, Handler>;

/** One area of the studio: made once for each studio, so what it keeps lives as long as that. */
export type Area = (studio: Studio) => Endpoints;

export class Refusal extends Error {
  code: number;
  constructor(code: number, message: string) {
    super(message);
    this.code = code;
  }
}

/** The whole envelope, for the replies that are more than `code` 0 with a result. */
export class Envelope {
  body: unknown;
  status: number;
  constructor(body: unknown, status = 200) {
    this.body = body;
    this.status = status;
  }
}

/** A file, sent part by part. */
export class Download {
  size: number;
  parts: AsyncIterable<Uint8Array>;
  constructor(size: number, parts: AsyncIterable<Uint8Array>) {
    this.size = size;
    this.parts = parts;
  }
}

/** A whole file, or the part of it that the request names. */
export class SentFile {
  bytes: Buffer;
  type: string;
  /** Given, a browser keeps the file under this name. */
  name?: string;
  constructor(bytes: Buffer, type: string, name?: string) {
    this.bytes = bytes;
    this.type = type;
    this.name = name;
  }
}

export interface Member {
  id: number;
  phone: string;
  password: string;
  countryCode: string;
  nickname: string;
  avatar: string | null;
}

export const SAMPLE_MEMBER: Member = {
  id: 1,
  phone: '13800000000',
  password: 'plie1234',
  countryCode: '86',
  nickname: '林小舞',
  avatar: '/media/picture/avatar-1.png',
};

export const SAMPLE_TEACHER: Member = {
  ...SAMPLE_MEMBER,
  id: 2,
  phone: '13900000000',
  nickname: '周雨桐老师',
  avatar: '/media/picture/avatar-2.png',
};

/** Teaches at one store only, and not at the one that the app is set to. */
export const SAMPLE_ACADEMY_TEACHER: Member = {
  ...SAMPLE_MEMBER,
  id: 3,
  phone: '13600000000',
  nickname: '学院老师',
  avatar: null,
};

/** Has just joined: no coins, no money, no card. */
export const SAMPLE_NEWCOMER: Member = {
  ...SAMPLE_MEMBER,
  id: 1000,
  phone: '13700000000',
  nickname: '新同学',
  avatar: null,
};

export class Studio {
  members: Member[] = [SAMPLE_MEMBER, SAMPLE_TEACHER, SAMPLE_ACADEMY_TEACHER, SAMPLE_NEWCOMER].map(one => ({
    ...one,
  }));
  /** Access tokens and whose they are. */
  signIns = new Map<string, Member>();
  /** The codes sent by text message, the latest last. */
  smsCodes: { phone: string; behavior: string; code: string; used?: boolean }[] = [];
  /** Uploaded pictures by their path. */
  uploads = new Map<string, Buffer>();
  private nextId = 1001;
  private kept = new Map<unknown, unknown>();

  /** Data that several areas share: made on first use, the same for all of them. */
  use<Data>(make: (studio: Studio) => Data): Data {
    if (!this.kept.has(make)) this.kept.set(make, make(this));
    return this.kept.get(make) as Data;
  }

  findMember(phone: string, countryCode: string): Member | undefined {
    return this.members.find(one => phone && one.phone === phone && one.countryCode === countryCode);
  }

  addMember(member: Omit<Member, 'id'>): Member {
    const added = { ...member, id: this.nextId++ };
    this.members.push(added);
    return added;
  }

  removeMember(member: Member) {
    this.members = this.members.filter(one => one !== member);
    for (const [token, owner] of this.signIns) if (owner === member) this.signIns.delete(token);
  }

  signIn(member: Member): string {
    const token = `${member.id}-${crypto.randomUUID()}`;
    this.signIns.set(token, member);
    return token;
  }
}

export const text = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** The ids that a request names: a list, one alone, or none. */
export const idList = (value: unknown): number[] =>
  (Array.isArray(value) ? value : text(value) ? [value] : []).map(Number);

/** A page of a list as the API gives it. */
export function paged<Item>(items: Item[], data: Record<string, unknown>) {
  const page = Number(data.page ?? 1);
  const rows = Number(data.rows ?? 20);
  return { list: items.slice((page - 1) * rows, page * rows), total_number: items.length };
}
