/*
 * Draws the top of a mall's home: a row with the mall's name, the city and the caller's marks,
 * then the search box, then the category strip. The ids in `owner` go through `useMallCategories`
 * into `askCategories`, and the reply feeds the strip. A tap in the strip comes back through
 * `openCategory`, which either navigates itself or hands the category to the caller. The other
 * taps go straight to the callbacks in the props, so the caller decides where they lead.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import type {HomeCategory, MallOwner} from '@/api/types/mall';
import {FrameText} from '@/components/FrameText';
import {useStatusBarHeight} from '@/components/Header';
import {PageStatusBar} from '@/components/Header/PageStatusBar';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {CategoryStrip} from './CategoryStrip';
import {CityBar} from './CityBar';
import {createLooks, DARK_MARK} from './looks';
import {MarkButton} from './MarkButton';
import {SearchBox} from './SearchBox';
import {useMallCategories} from './useMallCategories';

/**
 * `id` is the template's id; the other two name the member who owns that template.
 */
type CategoryQuery = {id: number; memberId: Digits; roleId: Digits};

type Props = {
  name?: string;
  /**
   * Empty or missing, it draws no picture and the name stands alone.
   */
  logo?: string;
  /** Opens the mall's profile. */
  onName: () => void;
  /** Offers other malls of the same kind; left out when there are none. */
  onSwitch?: () => void;
  /**
   * Read out for the swap mark, which has no visible text; without `onSwitch` it goes unused.
   */
  switchLabel: string;
  onSearch: () => void;
  /** What the category strip calls the home page itself. */
  home: string;
  /** The member who runs the mall, as its template names him. */
  owner: MallOwner | undefined;
  /**
   * Called with the ids of `owner`, and only once `owner` has a template id.
   */
  askCategories: (query: CategoryQuery) => Promise<ApiReply<HomeCategory[]>>;
  /** Opens a category that has no page of its own. */
  onCategory: (category: HomeCategory) => void;
  onMenu: () => void;
  /** Marks behind the city's. */
  children?: ReactNode;
};

/** The head of a mall that one member runs: a channel, or a merchant of a self-operated mall. */
export function MemberMallHeader(props: Props) {
  const {
    name,
    logo,
    onName,
    onSwitch,
    switchLabel,
    onSearch,
    home,
    owner,
    askCategories,
    onCategory,
    onMenu,
    children,
  } = props;
  const styles = useStyles(createStyles);
  // This header takes no style from a template, so it stays with the default look; the dark marks
  // below match that look's ground.
  const look = useStyles(createLooks).default;
  const {statusBarHeight} = useStatusBarHeight();
  const navigation = usePageNavigation();
  // While `owner` is undefined so is `templateId`, and `useMallCategories` then makes no call, so
  // the fallback ids are not sent for a missing owner.
  const {templateId, memberId = '', roleId = ''} = owner ?? {};
  // `owner` is also the record that triggers loading: a new object asks again even when the
  // template id is the same. It must therefore keep its identity between renders, since an object
  // built anew in a render would start another call. It also covers `memberId` and `roleId`, which
  // the hook does not watch by themselves.
  const categories = useMallCategories(templateId, id => askCategories({id, memberId, roleId}), owner);

  function openCategory(category: HomeCategory) {
    // A category with a truthy `status` has its own page, found by template and category id
    // together. With a status of 0 or none, the whole category goes to `onCategory`.
    if (category.status) navigation.navigate('CategoryNavigation', {id: templateId, categoryId: category.id});
    else onCategory(category);
  }

  // The padding equals the status bar's height, so the header's ground reaches the screen's top
  // edge while its content starts below the bar.
  return (
    <View style={[styles.header, {paddingTop: statusBarHeight}]}>
      <PageStatusBar isLight={false} />
      <View style={styles.row}>
        <View style={styles.mall}>
          <Tappable onPress={onName} style={styles.name} fade={0.6}>
            {Boolean(logo) && <PreviewImage source={logo} width={22} height={22} style={styles.logo} />}
            <FrameText numberOfLines={1} style={styles.nameText}>
              {name}
            </FrameText>
          </Tappable>
          {onSwitch && (
            <MarkButton label={switchLabel} mark="swap" size={16} color={DARK_MARK} onPress={onSwitch} />
          )}
        </View>
        <CityBar />
        {children}
      </View>
      <View style={styles.search}>
        <SearchBox
          placeholder={formatMessage({id: 'search.btn.placeholder'})}
          label={formatMessage({id: 'search.btn.text'})}
          look={look}
          onPress={onSearch}
        />
      </View>
      <CategoryStrip
        home={home}
        categories={categories}
        look={look}
        markColor={DARK_MARK}
        onOpen={openCategory}
        onMenu={onMenu}
      />
    </View>
  );
}

/**
 * `mall` takes the width that the city and the marks leave over. Both `name` and `nameText` may
 * shrink, so a long name is cut to one line instead of pushing the swap mark out of the row.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    header: {backgroundColor: colors.background},
    row: {flexDirection: 'row', alignItems: 'center', height: 35, paddingHorizontal: paddings['padding-s']},
    mall: {flex: 1, flexDirection: 'row', alignItems: 'center'},
    name: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
    logo: {marginRight: margins['margin-xs']},
    nameText: {flexShrink: 1, fontSize: 16, fontWeight: '500', color: fonts.black1},
    search: {
      flexDirection: 'row',
      paddingHorizontal: paddings['padding-s'],
      paddingTop: paddings['padding-xxs'],
    },
  });
