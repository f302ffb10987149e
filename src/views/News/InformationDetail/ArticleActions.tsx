import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import type {NewsArticle} from '@/api/types/content';
import {Icons, Toast} from '@/components/kit';
import {ShareButton} from '@/components/ShareButton';
import {science} from '@/components/theme';
import {sendEvent} from '@/services/events';
import {dispatch} from '@/services/navigation';
import {useNews} from '@/services/newsSource';
import {formatMessage} from '@/services/text';
import {useFollowing} from '@/services/useFollowing';
import {useSave} from '@/services/useSave';
import {INFO_DETAIL_LINK} from '@/settings';
import {useStores} from '@/stores';

/** What was said of the last collection, by whichever article. The next one takes its place. */
let told: number | undefined;

/** The star that collects an article, and the way to share it. */
export const ArticleActions = observer(function ArticleActions({
  article,
}: {
  article: NewsArticle & {isOwn: boolean};
}) {
  const {id, title, digest, imageUrl, collectStatus, isOwn} = article;
  const {userStore} = useStores();
  const news = useNews();
  const [isCollected, setIsCollected] = useFollowing(collectStatus);
  const [toggle] = useSave(() => news.collect(id, !isCollected), {
    tell() {
      Toast.hide(told);
      told = Toast.show(
        formatMessage({id: isCollected ? 'news.collect.successCancel' : 'news.collect.success'}),
      );
      setIsCollected(!isCollected);
      sendEvent('collectCollectionChange');
    },
  });
  return (
    <View style={styles.actions}>
      <Icons
        name="staro"
        size={24}
        color={isCollected ? science.colors.primary : science.fonts.black1}
        accessibilityLabel={formatMessage({id: isCollected ? 'common.quxiaoshoucang' : 'newInfo.shoucang'})}
        onPress={() => (userStore.userInfo ? toggle() : dispatch('Login'))}
      />
      <ShareButton
        type="url"
        shareInfo={{
          title,
          description: digest,
          webpageUrl: `${INFO_DETAIL_LINK}/${isOwn ? 'self' : 'platform'}/${id}`,
          thumbImageUrl: imageUrl || '',
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({actions: {flexDirection: 'row', gap: 16}});
