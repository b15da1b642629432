/*
 * Serves the same favourites screen, but under headerOptions.
 */
import { headerOptions } from '@/components/screenOptions';
import { FavouriteGoods } from './FavouriteGoods';

export const screenProps = { options: headerOptions('收藏夹') };

export default FavouriteGoods;
