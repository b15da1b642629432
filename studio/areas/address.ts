/*
 * Answers the shop's address requests from one shared store, and the region list from fixed data.
 * Each address handler resolves the caller with `member()` and passes that member along with any
 * id, while the region list asks for nobody. A member without a default address gets an empty
 * object.
 */
import { addresses, PICK_UP } from '../data/shop/addresses.ts';
import { REGIONS } from '../data/shop/regions.ts';
import { type Area, paged } from '../studio.ts';

const address: Area = studio => {
  const all = studio.use(addresses);

  return {
    'GET /server/address/list': ({ data, member }) => paged(all.of(member()), data),
    'GET /server/address/info': ({ data, member }) => all.find(member(), data.id),
    'POST /server/address/add': ({ data, member }) => ({ id: all.add(member(), data).id }),
    'POST /server/address/edit': ({ data, member }) => all.edit(member(), data),
    'POST /server/address/del': ({ data, member }) => all.remove(member(), data.id),
    'GET /server/address/default': ({ member }) => all.default(member()) ?? {},
    'POST /server/address/setDefault': ({ data, member }) =>
      all.setDefault(member(), all.find(member(), data.id)),
    'GET /server/address/selfPickUp': ({ member }) => member() && { info: PICK_UP },
    'GET /server/area/list': () => ({ list: REGIONS }),
  };
};

export default address;
