/*
 * Serves the favourites screen under standardOptions with a fixed title.
 */
import { standardOptions } from '@/components/screenOptions';
import { FavouriteGoods } from './FavouriteGoods';

export const screenProps = { options: standardOptions('收藏夹') };

export default FavouriteGoods;
