import { standardOptions } from '@/components/screenOptions';
import { KnownAddress } from './KnownAddress';

export const screenProps = { options: standardOptions() };

export default KnownAddress;
