import { noHeader } from '@/components/header/NavHeader';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { FavouriteGoods } from './FavouriteGoods';

export const screenProps = { options: standardOptions() };

export default function CollectImpl() {
  return (
    <ScreenFrame header={noHeader} scroll={false}>
      <FavouriteGoods />
    </ScreenFrame>
  );
}
