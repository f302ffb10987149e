import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import type {NewsRecord} from '@/api/types/content';
import {TabBar} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {ageOf, NewsCard} from '@/components/NewsCard';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {PreviewImage} from '@/components/PreviewImage';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {science, type Theme, useStyles} from '@/components/theme';
import {useIsMainTab} from '@/services/navigation';
import {formatMessage, joinTexts} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useOpenNews} from '@/services/useOpenNews';
import {NewsSlides} from '../NewsSlides';

const SHOWN_OFF = '2';
const BANNER_HEIGHT = 168;

/** The platform's news by column, below those that it recommends. */
export default function Information() {
  const styles = useStyles(createStyles);
  const isMainTab = useIsMainTab();
  const columns = useLoaded(() => PublicApi.getManageContentColumnAll(), []);
  const banners = useLoaded(
    () => PublicApi.getManageContentInformationFindAllByRecommendLabel({recommendLabel: SHOWN_OFF}),
    [],
  );
  const [chosen, setChosen] = useState<Digits>();
  const rows = columns.data ?? [];
  const columnId = chosen ?? rows[0]?.id;
  const nothing = formatMessage({id: 'news.other.no_now'});

  return (
    <Page
      hasLeft={!isMainTab}
      title={formatMessage({id: 'news.title.title'})}
      backgroundColor={science.colors.primary}
    >
      {rows.length > 0 && (
        <TabBar
          titles={rows.map(({name}) => name)}
          chosen={rows.findIndex(({id}) => id === columnId)}
          onChoose={place => setChosen(rows[place].id)}
          tabBarStyle={styles.columns}
          tabBarProps={{activeColor: science.colors.primary, activeLabelStyle: styles.chosenColumn}}
          indicatorStyle={styles.underline}
        />
      )}
      <PagedList
        ask={current => PublicApi.getManageContentInformationPage({columnId, current, pageSize: 10})}
        question={[columnId]}
        isEnabled={columnId !== undefined}
        head={
          <NewsSlides
            isOnPicture
            news={banners.data ?? []}
            interval={5000}
            slide={bannerPicture}
            style={styles.banner}
          />
        }
        row={newsRow}
        separator={1}
        empty={nothing}
        endText={formatMessage({id: 'news.other.no_more'})}
        placeholder={
          <Loaded of={columns} empty={nothing}>
            {() => <SkeletonBlock.Card row={5} />}
          </Loaded>
        }
        canPull={false}
      />
    </Page>
  );
}

const bannerPicture = ({imageUrl}: NewsRecord) => (
  <PreviewImage source={imageUrl} width="100%" height={BANNER_HEIGHT} borderRadius={8} />
);

const newsRow = (news: NewsRecord) => <NewsRow news={news} />;

function NewsRow({news}: {news: NewsRecord}) {
  const styles = useStyles(createStyles);
  const open = useOpenNews();
  return (
    <NewsCard title={news.title} picture={news.imageUrl} pictureWidth={120} onPress={() => open(news)}>
      <Text style={styles.fact}>{ageOf(news)}</Text>
      <Text style={styles.fact}>
        {joinTexts(news.readCount ?? 0, formatMessage({id: 'news.other.browse'}))}
      </Text>
    </NewsCard>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    columns: {minHeight: 48},
    chosenColumn: {fontWeight: '600'},
    underline: {width: 24, height: 2, backgroundColor: science.colors.primary},
    banner: {height: BANNER_HEIGHT},
    fact: {fontSize: 12, color: fonts.black3},
  });
