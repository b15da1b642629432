/*
 * Keeps each member's shipping addresses in memory, the newest first. Adding and editing both pass
 * the request through `read`, which returns checked fields or throws before the stored list or
 * address changes. Look-ups search only the member's own list, so the id of another member's
 * address is refused like an unknown one.
 */
import { type Member, Refusal, SAMPLE_MEMBER, type Studio, text } from '../../studio.ts';
import { districtPath } from './regions.ts';

export type Address = ReturnType<typeof read> & { id: number; is_default: number };

/** The front desk, where goods are picked up that are not sent. */
export const PICK_UP: Address = {
  id: 900001,
  truename: '芭蕾教室前台',
  mobile_phone: '02162880000',
  type: '自提',
  area_id: 20101,
  address: '淮海中路 688 号 3 楼',
  is_default: 0,
  idcard: '',
  combine_detail: districtPath(20101) ?? '',
};

function read(data: Record<string, unknown>) {
  const truename = text(data.truename).trim();
  const mobile_phone = text(data.mobile_phone).trim();
  const address = text(data.address).trim();
  const area_id = Number(data.area_id);
  // The path doubles as the check that the area exists.
  const combine_detail = districtPath(area_id);
  if (!truename) throw new Refusal(1, '请填写收货人姓名');
  if (!/^1\d{10}$/.test(mobile_phone)) throw new Refusal(1, '手机号格式不正确');
  if (!combine_detail) throw new Refusal(1, '所在地区不存在');
  if (!address) throw new Refusal(1, '请填写详细地址');
  const idcard = text(data.idcard).trim();
  // May stay empty here; checkout insists on it when an order holds overseas goods.
  if (idcard && !/^\d{17}[\dXx]$/.test(idcard)) throw new Refusal(1, '身份证号格式不正确');
  return {
    truename,
    mobile_phone,
    address,
    area_id,
    combine_detail,
    idcard,
    type: text(data.type) || '个人',
  };
}

/** The shipping addresses of the members. At most one of a member's is the default. */
export const addresses = (_studio: Studio) => {
  const all = new Map<number, Address[]>();
  let count = 0;
  const of = (member: Member) => all.get(member.id) ?? [];

  function find(member: Member, id: unknown): Address {
    const found = of(member).find(one => one.id === Number(id));
    if (!found) throw new Refusal(1, '收货地址不存在');
    return found;
  }

  function setDefault(member: Member, address: Address) {
    // Compares by identity, so it needs the stored object from `find` or `add`; a copy would leave
    // no default at all.
    for (const one of of(member)) one.is_default = one === address ? 1 : 0;
  }

  function add(member: Member, data: Record<string, unknown>): Address {
    // Ids come from a counter, not the list's length, because addresses can be removed.
    const address = { id: ++count, is_default: 0, ...read(data) };
    all.set(member.id, [address, ...of(member)]);
    if (Number(data.is_default) === 1) setDefault(member, address);
    return address;
  }

  function edit(member: Member, data: Record<string, unknown>) {
    const address = find(member, data.id);
    // The stored `idcard` goes first, so a request without that field keeps it and one with ''
    // clears it. The other fields must be sent again.
    Object.assign(address, read({ idcard: address.idcard, ...data }));
    // 1 moves the default here, another value clears it, and an absent field leaves it alone.
    if (Number(data.is_default) === 1) setDefault(member, address);
    else if (data.is_default !== undefined) address.is_default = 0;
  }

  function remove(member: Member, id: unknown) {
    const address = find(member, id);
    all.set(
      member.id,
      of(member).filter(one => one !== address),
    );
  }

  add(SAMPLE_MEMBER, {
    truename: '林小舞',
    mobile_phone: '13800000000',
    area_id: 20102,
    address: '衡山路 12 号 5 号楼 302 室',
  });
  add(SAMPLE_MEMBER, {
    truename: '林小舞',
    mobile_phone: '13800000000',
    area_id: 20105,
    address: '世纪大道 100 号 28 层前台',
    is_default: 1,
    idcard: '310101199605180028',
  });

  return {
    of,
    find,
    add,
    edit,
    remove,
    setDefault,
    // Undefined once the default was removed, as no other address takes its place.
    default: (member: Member) => of(member).find(one => one.is_default),
  };
};
