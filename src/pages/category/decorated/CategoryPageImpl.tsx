/*
 * Loads the category page whose id the route carries and hands the load to CategoryPageBase.
 */
import { useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { categoryPageService } from '@/services/catalogue';
import { CategoryPageBase } from './CategoryPageBase';

export const screenProps = { options: standardOptions() };

export default function CategoryPageImpl() {
  const { id } = useParams<'categoryPage/detail'>();
  const load = useLoad(signal => categoryPageService.info({ id }, { signal }), { subject: id });
  // The key mounts the page anew for another id, so no state carries over.
  return <CategoryPageBase key={id} load={load} />;
}
