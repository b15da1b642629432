/*
 * Shows one article: title, description, time and favourite heart at the top, and the text or a
 * substitute for it below. The page reads the record by its id and can begin with the one that the
 * list handed over in the params. Loaded passes the article on, and Body gets the load as well,
 * because an article without content may be still loading, failed or complete with just a link.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FavoriteHeart } from '@/components/FavoriteHeart';
import { handedOver } from '@/components/handedOver';
import { Html } from '@/components/html/Html';
import { Loaded } from '@/components/Loaded';
import { LoadFailed } from '@/components/LoadFailed';
import { MainButton } from '@/components/MainButton';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { type Load, useLoad } from '@/components/useLoad';
import { Waiting } from '@/components/Waiting';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { type ArticleRecord, articleService } from '@/services/article';
import { Title } from '@/ui';
import { articleTime, openOriginal } from './shared/article';

export const screenProps = { options: standardOptions('Music') };

export default function ArticleInfoPage() {
  const params = useParams<'article/info'>();
  const { id } = params;
  // openArticle pushes the article's fields as params, which is why handedOver is given the params
  // as a whole. The id is the subject, so the load belongs to this one article.
  const load = useLoad(signal => articleService.info({ id }, { signal }), {
    subject: id,
    initial: handedOver<ArticleRecord>(params),
    quiet: true,
  });
  return (
    <ScreenFrame title="详情" dark>
      <Loaded load={load}>
        {article => (
          <View style={styles.article}>
            <Title level={2} color={colors.white} lineHeight={36}>
              {written(article.title)}
            </Title>
            {article.description && <Text style={styles.description}>{written(article.description)}</Text>}
            <View style={styles.line}>
              <Text style={styles.time}>{articleTime(article)}</Text>
              <FavoriteHeart
                content={article}
                unavailable="暂无法收藏该文章"
                size={20}
                color={colors.white}
              />
            </View>
            <Body article={article} load={load} />
          </View>
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * The order of the checks matters. Content wins over the load's state, so a text already there
 * stays while it is read again or when that fails. A failure is told only once no load is running,
 * so a retry shows Waiting. What remains is a finished record without content, for which the
 * button offers the url.
 */
function Body({ article, load }: { article: ArticleRecord; load: Load<ArticleRecord> }) {
  const { width } = useWindowDimensions();
  const { content, url = '' } = article;
  // Html needs its width in numbers, so the page's padding is taken off on both sides: a window
  // 390 wide leaves 360.
  if (content) return <Html html={content} width={width - 2 * SIDE} tagsStyles={tags} />;
  if (load.failed && !load.loading) return <LoadFailed reason={load.failed} onRetry={load.reload} within />;
  if (load.loading) return <Waiting />;
  return url && <MainButton label="在浏览器中阅读" onPress={() => void openOriginal(article)} />;
}

/**
 * Used for the page's padding and for the width given to Html, so that the two can't drift apart.
 */
const SIDE = 15;
const tags = { p: { lineHeight: 26, marginVertical: 10 } };

const styles = StyleSheet.create({
  article: { paddingHorizontal: SIDE, paddingBottom: 60 },
  description: { marginTop: 10, color: colors.nightSecond, fontSize: 15, lineHeight: 24 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: 15 },
  time: { color: colors.nightSecond, fontSize: 13 },
});
