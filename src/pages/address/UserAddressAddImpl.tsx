import { standardOptions } from '@/components/screenOptions';
import { NewAddress } from './NewAddress';

export const screenProps = { options: standardOptions() };

export default NewAddress;
