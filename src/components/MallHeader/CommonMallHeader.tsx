import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {HomeCategory} from '@/api/types/mall';
import type {TopBlock} from '@/api/types/template';
import {FrameText} from '@/components/FrameText';
import {useStatusBarHeight} from '@/components/Header';
import {PageStatusBar} from '@/components/Header/PageStatusBar';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import type {LayoutType} from '@/stores/shopTypes';
import {CategoryStrip} from './CategoryStrip';
import {CityBar} from './CityBar';
import {HeaderMarks} from './HeaderMarks';
import {createLooks, lookOf, markColor} from './looks';
import {SearchBox} from './SearchBox';
import {useHeaderItems} from './useHeaderItems';
import {useMallCategories} from './useMallCategories';

type Props = {
  /** The header block of the mall's template. */
  config?: TopBlock;
  templateId?: number;
  /** The kind of page around the header; only `client` changes it. */
  entrance?: LayoutType;
  unreadMsg?: number;
  isShowCategory?: boolean;
  /** Takes the place of opening the search page. */
  onSearch?: () => void;
  /** Works the buyer's city out anew when the header first shows. */
  shouldRegetLocation?: boolean;
};

const loadCategories = (id: number) =>
  PublicApi.getTemplateMobileCategoryMobileEnterpriseCategory({id: String(id)});

/** The head of a mall's pages: whose mall it is, the buyer's city, the operator's marks, search and categories. */
export const CommonMallHeader = observer(function CommonMallHeader({
  config,
  templateId,
  entrance,
  unreadMsg,
  isShowCategory = true,
  onSearch,
  shouldRegetLocation = true,
}: Props) {
  const styles = useStyles(createStyles);
  const look = useStyles(createLooks)[lookOf(config?.style)];
  const {userStore, locationStore, templateStore} = useStores();
  const navigation = usePageNavigation();
  const {statusBarHeight} = useStatusBarHeight();
  const {marks, placeholder} = useHeaderItems(config, templateId);
  const template = templateStore[entrance === 'client' ? 'clientMallDesignConfig' : 'mallDesignConfig'];
  const categories = useMallCategories(isShowCategory ? templateId : undefined, loadCategories, template);
  const {shopLogo, shopName} = userStore.shopAndSite ?? {};

  useEffect(() => {
    if (shouldRegetLocation) locationStore.getCurrentCity();
  }, [shouldRegetLocation, locationStore]);

  function openCategory({id: categoryId, status}: HomeCategory) {
    if (status) navigation.navigate('CategoryNavigation', {id: templateId, categoryId});
    else navigation.navigate('Classify', {categoryId});
  }

  return (
    <View style={{backgroundColor: look.head}}>
      <PageStatusBar isLight={false} />
      <View style={[styles.row, {marginTop: statusBarHeight}]}>
        {Boolean(shopLogo) && <PreviewImage source={shopLogo} width={23} height={23} style={styles.logo} />}
        <FrameText numberOfLines={1} style={[styles.name, {color: look.name}]}>
          {shopName}
        </FrameText>
        <CityBar type={config?.style} />
        <HeaderMarks
          items={marks}
          color={markColor(config?.style)}
          isClient={entrance === 'client'}
          unreadMsg={unreadMsg}
        />
      </View>
      <View style={styles.search}>
        <SearchBox
          placeholder={placeholder}
          label={formatMessage({id: 'components.commonMallHeader.searchBtnText'})}
          look={look}
          onPress={onSearch ?? (() => navigation.navigate('SearchPage'))}
        />
      </View>
      {isShowCategory && (
        <CategoryStrip
          home={formatMessage({id: 'components.commonMallHeader.categoryTextActive'})}
          categories={categories}
          look={look}
          markColor={markColor(config?.style)}
          onOpen={openCategory}
          onMenu={() => navigation.navigate('Classify')}
        />
      )}
    </View>
  );
});

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: paddings['padding-s']},
    logo: {marginRight: margins['margin-xs']},
    name: {flex: 1, fontSize: 14, fontWeight: '500'},
    search: {
      flexDirection: 'row',
      paddingHorizontal: paddings['padding-s'],
      paddingBottom: paddings['padding-xs'],
    },
  });
