/*
 * Loads the portal's category page, which takes no id, and draws it with the same CategoryPageBase
 * as a page opened by id.
 */
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { categoryPageService } from '@/services/catalogue';
import { CategoryPageBase } from './CategoryPageBase';

export const screenProps = { options: standardOptions() };

/** The shop's main category page. */
export default function CategoryPagePortalImpl() {
  const load = useLoad(signal => categoryPageService.portal({}, { signal }));
  return <CategoryPageBase load={load} />;
}
