/*
 * Pairs a default-exported screen component with the standard screen options.
 */
import { standardOptions } from '@/components/screenOptions';
import { CategoryBrowser } from './CategoryBrowser';

export const screenProps = { options: standardOptions() };

export default CategoryBrowser;
