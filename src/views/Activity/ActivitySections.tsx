import {Platform, StyleSheet, View} from 'react-native';
import type {ActivityPage} from '@/api/types/mall';
import {Empty} from '@/components/Empty';
import {InputScrollView} from '@/components/kit';
import {NearScreen, NearScreenProvider, useNearScreen} from '@/components/NearScreen';
import {NetworkRetry} from '@/components/NetworkRetry';
import {type Theme, useStyles} from '@/components/theme';
import {ActivityCoupons} from './ActivityCoupons';
import {ActivitySection} from './ActivitySection';
import {ActivityTopImage} from './ActivityTopImage';
import {type ActivitySectionData, type GoodsSection, groundOf} from './sections';

type Props = {
  page: ActivityPage;
  activityId: number;
  sections: ActivitySectionData[];
  /** The goods could not be had; the buyer can try again. */
  lacksGoods: boolean;
  onRetry: () => void;
};

/** The sections of an activity page, each built when the buyer comes near it. */
export function ActivitySections({page, activityId, sections, lacksGoods, onRetry}: Props) {
  const styles = useStyles(createStyles);
  const {waiting, look} = useNearScreen();
  return (
    <InputScrollView
      style={{backgroundColor: groundOf(page)}}
      scrollProps={{
        scrollEventThrottle: 16,
        onScroll: look,
        onContentSizeChange: look,
        showsVerticalScrollIndicator: Platform.OS !== 'web',
        contentContainerStyle: styles.content,
      }}
    >
      <NearScreenProvider value={waiting}>
        {sections.map(section => {
          if (section.kind === 'top')
            return <ActivityTopImage key={section.name} imageUrl={section.imageUrl} />;
          if (section.kind === 'coupon') {
            const {name, coupons} = section;
            return (
              <ActivityCoupons key={name} dataSource={coupons} shopId={page.shopId} activityId={activityId} />
            );
          }
          return (
            <NearScreen key={section.name} height={roughHeight(section)}>
              <ActivitySection section={section} belongType={page.type} />
            </NearScreen>
          );
        })}
      </NearScreenProvider>
      {lacksGoods && (
        <View style={styles.card}>
          <NetworkRetry isTimeout onRetry={onRetry} />
        </View>
      )}
      {!lacksGoods && sections.length === 0 && (
        <View style={styles.card}>
          <Empty />
        </View>
      )}
    </InputScrollView>
  );
}

const TITLE = 40;
const ROW = 143;
const OFFER = 330;

/** About the room that a section takes, so that the page keeps its length while it is built. */
function roughHeight({kind, groups}: GoodsSection): number {
  const count = groups.flat().length;
  if (kind === 'combination') return TITLE + 100 * groups.length + 60 * count;
  const isOffer = kind === 'setMeal' || kind === 'giveCoupon' || kind === 'giveProduct';
  return TITLE + count * (isOffer ? OFFER : ROW);
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {gap: margins['margin-m'], paddingBottom: paddings['padding-l']},
    card: {
      marginHorizontal: margins['margin-xs'],
      borderRadius: 8,
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
  });
