/*
 * Draws grey placeholders for the sections of a page while they load. SectionSkeleton looks the
 * section's type up in a table of small components and renders the match, or nothing when loading
 * is over or the type has no entry. SkeletonItem offers the same basic shapes to other callers
 * through its properties.
 */
import {StyleSheet, View} from 'react-native';
import {Avatar, Block, type BlockProps, List, Vertical} from '@/components/SkeletonBlock/shapes';
import {science, spacing} from '@/components/theme';

/** Grey shapes that stand where a page's content will be. */
export const SkeletonItem = (props: BlockProps) => <Block {...props} />;

// Attached as properties, so one import of SkeletonItem also gives these shapes, as in
// <SkeletonItem.Avatar />.
SkeletonItem.Avatar = Avatar;
SkeletonItem.List = List;
SkeletonItem.Vertical = Vertical;

/**
 * One function serves both quickNav and shopQuickNav, so a change here shows in both.
 */
const navigation = () => <List column={5} row={2} item={<Avatar borderRadius={4} />} />;

/**
 * The text bars ask for a width of 219 but are capped at 100% of their column, so they shrink on a
 * narrow screen. The last bar's automatic top margin pushes it to the bottom of the column.
 */
const CommodityFrame = () => (
  <Vertical style={styles.frame}>
    <Block height={64} />
    <Block height={120} borderRadius={8} style={styles.commodity}>
      <Avatar width={104} height={104} style={styles.picture} />
      <Vertical style={styles.lines}>
        <Avatar width={219} height={20} style={styles.line} />
        <Avatar width={57} height={24} style={styles.price} />
        <Avatar width={219} height={20} style={[styles.line, styles.lastLine]} />
      </Vertical>
    </Block>
  </Vertical>
);

/** What stands for each kind of section while it loads. */
const placeholders = {
  banner: () => (
    <View style={styles.banner}>
      <Block height={120} borderRadius={8} />
    </View>
  ),
  // Unlike banner, the block is given the theme's background colour.
  shopBanner: () => (
    <View style={styles.shopBanner}>
      <Block height={120} borderRadius={8} style={styles.white} />
    </View>
  ),
  quickNav: navigation,
  shopQuickNav: navigation,
  channelCommodity: () => (
    <Vertical style={styles.commodities}>
      <CommodityFrame />
      <CommodityFrame />
    </Vertical>
  ),
};

/**
 * Adding string & {} accepts any string while editors still suggest the known keys.
 */
type Props = {type: keyof typeof placeholders | (string & {}); loading: boolean};

/** The placeholder of a section of a decorated page, while that section loads. */
export function SectionSkeleton({type, loading}: Props) {
  // Looks at own keys only. With the in operator, a type such as 'toString' would be found on the
  // prototype and rendered as a component.
  if (!loading || !Object.hasOwn(placeholders, type)) return null;
  // The capital letter matters: JSX takes a lower-case name for a built-in element.
  const Placeholder = placeholders[type as keyof typeof placeholders];
  return <Placeholder />;
}

/**
 * Built once when the module loads, from imported constants and not through a hook. The components
 * above may refer to it because they read it only when they render.
 */
const styles = StyleSheet.create({
  banner: {padding: spacing['padding-xs'], paddingBottom: spacing['padding-m']},
  shopBanner: {padding: spacing['padding-xs']},
  white: {backgroundColor: science.colors.background},
  commodities: {borderRadius: 8, overflow: 'hidden'},
  frame: {paddingTop: spacing['padding-s']},
  commodity: {paddingVertical: spacing['padding-xs'], backgroundColor: science.colors.background},
  picture: {marginHorizontal: spacing['margin-s']},
  lines: {flex: 1, paddingRight: spacing['padding-s']},
  line: {maxWidth: '100%'},
  price: {marginTop: spacing['margin-xs']},
  lastLine: {marginTop: 'auto'},
});
