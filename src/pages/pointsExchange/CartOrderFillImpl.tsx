import { placeholderScreen } from '@/components/PlaceholderScreen';
import { headerOptions } from '@/components/screenOptions';

export const screenProps = { options: headerOptions('填写兑换订单信息') };

export default placeholderScreen('填写兑换订单信息');
