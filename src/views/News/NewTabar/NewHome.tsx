import {StyleSheet, View} from 'react-native';
import type {NewsRecord} from '@/api/types/content';
import {FrameText} from '@/components/FrameText';
import {Header} from '@/components/Header';
import {Icons, TabBar} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {PagedList} from '@/components/PagedList';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {useNews} from '@/services/newsSource';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {NewInfoItem} from '../NewInfoItem';
import {NewsSlides} from '../NewsSlides';
import {useRestingChoice} from '../useRestingChoice';

const PAGE_SIZE = 8;
const SORT_TYPE = 1;
const BANNERS = {recommendLabel: '2,3', sortType: SORT_TYPE, current: 1, pageSize: 99};
const BANNER_HEIGHT = 130;

/** The news of the mall by column, the hot ones first. */
export function NewHome() {
  const styles = useStyles(createStyles);
  const news = useNews();
  const columns = useLoaded(() => news.columns(), [news]);
  const banners = useLoaded(() => news.list(BANNERS), [news]);
  const {index, turn, isAtRest, choose} = useRestingChoice(500);
  // The hot news come from all columns, and are there before these.
  const tabs = [{id: '', name: formatMessage({id: 'newInfo.zixunredian'})}, ...(columns.data ?? [])];
  const strip = (
    <TabBar
      titles={tabs.map(({name}) => name)}
      chosen={index}
      onChoose={choose}
      tabBarProps={{activeColor: science.fonts.black1, activeLabelStyle: styles.chosen}}
      indicatorStyle={styles.underline}
    />
  );

  return (
    <View style={styles.page}>
      <PortalHeader />
      <Loaded isSection of={columns} empty={strip} placeholder={strip}>
        {() => strip}
      </Loaded>
      <PagedList
        ask={current =>
          news.list({current, pageSize: PAGE_SIZE, columnId: tabs[index].id, sortType: SORT_TYPE})
        }
        question={[turn]}
        isEnabled={isAtRest}
        pageSize={PAGE_SIZE}
        head={
          <NewsSlides
            loop
            news={banners.data?.data ?? []}
            interval={3000}
            slide={bannerSlide}
            style={styles.banners}
          />
        }
        row={newsRow}
        separator={1}
        endText={formatMessage({id: 'newInfo.meiyougengduoshu'})}
        canPull={false}
      />
    </View>
  );
}

const newsRow = (item: NewsRecord) => <NewInfoItem Item={item} />;

const bannerSlide = ({imageUrl, title}: NewsRecord) => <BannerSlide picture={imageUrl} title={title} />;

function BannerSlide({picture, title}: {picture: string; title: string}) {
  const styles = useStyles(createStyles);
  return (
    <>
      <PreviewImage source={picture} width="100%" height={BANNER_HEIGHT} borderRadius={8} />
      <FrameText numberOfLines={1} style={styles.bannerTitle}>
        {title}
      </FrameText>
    </>
  );
}

/** Leads back to the mall, and to the search. */
function PortalHeader() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <Header
      statusBar
      isTitleWide
      backgroundColor={science.colors.primary}
      back={
        <Icons
          name="arrowleft"
          color="#FFFFFF"
          accessibilityLabel={formatMessage({id: 'common.fanhui'})}
          onPress={() => navigation.navigate('BottomNavigation')}
        />
      }
      title={
        <Tappable
          accessibilityLabel={formatMessage({id: 'newInfo.sousuo'})}
          onPress={() => navigation.navigate('SearchList')}
          style={styles.search}
        >
          <Icons type="feather" name="search" size={16} color="rgba(255, 255, 255, 0.8)" />
          <FrameText style={styles.searchText}>{formatMessage({id: 'newInfo.sousuo'})}</FrameText>
        </Tappable>
      }
    />
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    search: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      height: 32,
      marginLeft: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      borderRadius: 16,
      backgroundColor: 'rgba(0, 0, 0, 0.15)',
    },
    searchText: {fontSize: 14, color: '#FFFFFF'},
    chosen: {fontWeight: '600'},
    underline: {height: 2},
    banners: {height: 180},
    bannerTitle: {marginTop: margins['margin-xxs'], fontSize: 16, lineHeight: 22, color: fonts.black1},
  });
