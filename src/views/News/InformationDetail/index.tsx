import {observer} from 'mobx-react-lite';
import {type ReactNode, useMemo} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import type {NewsArticle} from '@/api/types/content';
import {Loaded} from '@/components/Loaded';
import {ageOf} from '@/components/NewsCard';
import {Page} from '@/components/Page';
import {type DrawElement, RichText} from '@/components/RichText';
import {spacing, type Theme, useStyles} from '@/components/theme';
import {VideoPlayer} from '@/components/VideoPlayer';
import {numFormat} from '@/services/money';
import type {PageProps} from '@/services/navigation';
import {useNews} from '@/services/newsSource';
import {asUnit, formatMessage, joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {NewsParams} from '../routes';
import {ArticleActions} from './ArticleActions';

const VIDEO_HEIGHT = 200;

/** One article, to read, collect and share. */
export default function InformationDetail({route}: PageProps<NewsParams, 'InformationDetail'>) {
  const {informationId} = route.params;
  // Another article starts from nothing.
  return <Reading key={informationId} id={informationId} />;
}

const Reading = observer(function Reading({id}: {id: Digits}) {
  const styles = useStyles(createStyles);
  const news = useNews();
  const {userInfo} = useStores().userStore;
  // biome-ignore lint/correctness/useExhaustiveDependencies: who logs in while reading finds what he has collected.
  const article = useLoaded(() => news.article(id), [news, id, userInfo?.userId], {keepsOld: true});
  return (
    <Page
      isWhite
      title={formatMessage({id: 'news.detail._'})}
      extraText={article.data && <ArticleActions article={article.data} />}
      style={styles.header}
    >
      <Loaded of={article}>{data => <Article article={data} />}</Loaded>
    </Page>
  );
});

function Article({article}: {article: NewsArticle}) {
  const styles = useStyles(createStyles);
  const width = useWindowDimensions().width - 2 * spacing['padding-s'];
  const elements = useMemo(() => ({video: videoOf(width)}), [width]);
  const {title, readCount, digest, content} = article;
  return (
    <ScrollView contentContainerStyle={styles.article}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.facts}>
        <Text style={styles.fact}>{ageOf(article)}</Text>
        <Text style={styles.fact}>
          {joinTexts(numFormat(readCount), asUnit(formatMessage({id: 'news.other.people_look'})))}
        </Text>
      </View>
      {Boolean(digest) && (
        <View style={styles.digest}>
          <Text style={styles.digestText}>{digest}</Text>
        </View>
      )}
      <RichText html={content} width={width} elements={elements} />
    </ScrollView>
  );
}

/** A film names its address itself, or in the first of its sources. */
const videoOf =
  (width: number): DrawElement =>
  ({attributes, children}): ReactNode => {
    const sources = children.map(child => (typeof child === 'string' ? undefined : child.attributes.src));
    const address = attributes.src ?? sources.find(Boolean);
    return address && <VideoPlayer source={address} width={width} height={VIDEO_HEIGHT} />;
  };

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    header: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line},
    article: {
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      paddingBottom: paddings['padding-xl'],
    },
    title: {fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: fonts.black1},
    facts: {flexDirection: 'row', justifyContent: 'space-between'},
    fact: {fontSize: 12, color: fonts.black3},
    digest: {
      padding: paddings['padding-s'],
      borderLeftWidth: 3,
      borderLeftColor: colors.primary,
      backgroundColor: colors.field,
    },
    digestText: {fontSize: 13, lineHeight: 20, color: fonts.black2},
  });
