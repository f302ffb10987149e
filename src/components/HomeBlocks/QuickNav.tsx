/*
 * Lays a mall's shortcuts out in rows of five on swipeable pages, with sizes chosen by the kind of
 * home. Until shortcuts come, a skeleton keeps the room free; afterwards they are cut into pages
 * and drawn in a carousel that does not loop. A tap goes through `useTemplateLinks`, and the
 * tapped entry is remembered until that has finished, which both shows the spinner and holds off
 * other taps.
 */
import {type ComponentProps, memo, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {ShopProfile} from '@/api/types/mall';
import type {TemplateShortcut} from '@/api/types/template';
import {Carousel} from '@/components/Carousel';
import {PageBars} from '@/components/Carousel/PageBars';
import {FrameText} from '@/components/FrameText';
import {cellWidth} from '@/components/Grid/cellWidth';
import {XSize} from '@/components/kit';
import {LoadingIcon} from '@/components/LoadingIcon';
import {ProgressiveImage} from '@/components/PreviewImage';
import {SectionSkeleton} from '@/components/SectionSkeleton';
import {Tappable} from '@/components/Tappable';
import {science, spacing, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import {arrayGroupsByCount} from '@/services/utilities';
import {type HomeKind, useTemplateLinks} from './links';

const PER_ROW = 5;
const PER_PAGE = 2 * PER_ROW;

type Sizes = {
  /** How high the grid is with one row, with two, and with further pages. */
  heights: [number, number, number];
  /** Which of them is kept free until the shortcuts come: what malls of the kind mostly have. */
  usual: 1 | 2;
  icon: {width: number; height: number};
};

/**
 * `usual` is an index into `heights`, counted from zero, and not a number of rows: `channel` with
 * 1 keeps 170 free, `shop` with 2 keeps 190.
 */
const SIZES: Record<HomeKind, Sizes> = {
  enterprise: {heights: [88, 160, 180], usual: 2, icon: {width: 40, height: 40}},
  client: {heights: [88, 162, 178], usual: 2, icon: {width: 48, height: 49}},
  channel: {heights: [90, 170, 186], usual: 1, icon: {width: 48, height: 48}},
  self: {heights: [90, 170, 186], usual: 1, icon: {width: 48, height: 48}},
  shop: {heights: [90, 170, 190], usual: 2, icon: {width: 48, height: 48}},
};

/**
 * Taken from the image component's own prop, so the two types cannot drift apart.
 */
type AppPicture = ComponentProps<typeof ProgressiveImage>['thumbnailSource'];

/** An entry of the grid. One of the app's own has its picture in the app. */
export type Shortcut = Omit<TemplateShortcut, 'icon'> & {icon?: string | AppPicture};

type Props = {
  home: HomeKind;
  shortcuts?: Shortcut[];
  isLoading: boolean;
  isShown?: boolean;
  templateId?: number;
  /** The shop whose home it is. */
  visited?: ShopProfile;
};

/** The grid of shortcuts, ten on a page. */
export const QuickNav = memo(function QuickNav({
  home,
  shortcuts,
  isLoading,
  isShown = true,
  templateId,
  visited,
}: Props) {
  const styles = useStyles(createStyles);
  const open = useTemplateLinks(home, 'shortcut', {templateId, visited});
  // Holds the very object that was tapped. The spinner is found by identity, so it disappears if
  // the list is replaced by new objects meanwhile, though taps stay blocked until the link is
  // done.
  const [opening, setOpening] = useState<Shortcut>();
  const {heights, usual, icon} = SIZES[home];
  const firstWidth = useWindowDimensions().width - 2 * spacing['margin-xs'];
  const [oneRow, twoRows, manyPages] = heights;
  // `isLoading` matters only while there is nothing to show: shortcuts already here stay in view
  // during a reload.
  if (!shortcuts?.length) {
    if (!isLoading) return null;
    return (
      <View style={[styles.card, styles.loading, {height: XSize(heights[usual])}]}>
        <SectionSkeleton type="quickNav" loading />
      </View>
    );
  }
  // Hiding removes the carousel but not this component, so `opening` outlives it.
  if (!isShown) return null;

  // Some lead on only when the gateway has answered. Until then the tapped one shows that it is at work.
  async function tap(shortcut: Shortcut) {
    // One shortcut at a time: while any is opening, taps on the others are dropped too.
    if (opening) return;
    setOpening(shortcut);
    // The cast is for the type alone, since an entry of the app's own may carry a picture where
    // the template has an address.
    await open(shortcut as TemplateShortcut);
    setOpening(undefined);
  }

  // Thirteen shortcuts make a page of ten and one of three.
  const pages = arrayGroupsByCount(shortcuts, PER_PAGE);
  // Five entries still fit one row, a sixth needs the second. With thirteen in a `shop`, the pages
  // are 170 and 90 high, while the card around them takes 190.
  const heightOf = (page: Shortcut[]) => (page.length > PER_ROW ? twoRows : oneRow);
  const iconSize = {width: XSize(icon.width), height: XSize(icon.height)};
  // The key of an entry joins type, id and name, so two on the same page must differ in at least
  // one of them.
  return (
    <Carousel
      data={pages}
      firstWidth={firstWidth}
      loop={false}
      style={[
        styles.card,
        home === 'client' && styles.square,
        {height: XSize(pages.length > 1 ? manyPages : heightOf(shortcuts))},
      ]}
      renderItem={page => (
        <View style={[styles.page, {height: XSize(heightOf(page))}]}>
          {page.map(shortcut => (
            <Tappable
              key={`${shortcut.type} ${shortcut.id} ${shortcut.name}`}
              accessibilityRole="link"
              aria-busy={opening === shortcut}
              onPress={() => tap(shortcut)}
              style={styles.shortcut}
              fade={0.6}
            >
              <View>
                <ProgressiveImage
                  thumbnailSource={typeof shortcut.icon === 'string' ? undefined : shortcut.icon}
                  fullSource={{uri: typeof shortcut.icon === 'string' ? shortcut.icon : undefined}}
                  style={iconSize}
                />
                {opening === shortcut && (
                  <View style={styles.opening}>
                    <LoadingIcon size={24} color={science.fonts.black1} />
                  </View>
                )}
              </View>
              <FrameText numberOfLines={1} ellipsizeMode="clip" style={styles.name}>
                {/* A channel may name its shortcuts by the ids of texts. */}
                {home === 'channel' ? formatMessage({id: shortcut.name as TextId}) : shortcut.name}
              </FrameText>
            </Tappable>
          ))}
        </View>
      )}
    >
      {current => <PageBars count={pages.length} current={current} />}
    </Carousel>
  );
});

/**
 * `shortcut` gets its width from `PER_ROW`, and `page` wraps by it. A new row length therefore
 * changes the cells, the paging and the row count together, but not the fixed heights in `SIZES`.
 */
const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    card: {
      marginTop: margins['margin-xs'],
      marginHorizontal: margins['margin-xs'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    loading: {justifyContent: 'center', overflow: 'hidden'},
    square: {borderRadius: 0},
    // Stretched, a single row would stand at the upper edge of a phone's card.
    page: {flexDirection: 'row', flexWrap: 'wrap', alignContent: 'space-evenly', alignItems: 'flex-start'},
    shortcut: {width: cellWidth(PER_ROW), alignItems: 'center'},
    name: {marginTop: 4, fontSize: 12, lineHeight: 14, color: fonts.black2},
    opening: {
      position: 'absolute',
      inset: 0,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(255, 255, 255, 0.7)',
    },
  });
