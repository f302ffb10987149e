import {useState} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {FilterGroup} from '@/components/FilterModal/FilterGroup';
import {FrameText} from '@/components/FrameText';
import {type Theme, useStyles} from '@/components/theme';
import type {GoodsSource} from '@/services/goodsSource';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_SPOT} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {FILTER_TYPE, type FilterItem, type FilterSection, toggleFilter, withOrderedPrices} from '../filters';
import {type ChoiceRow, ChoiceSection} from './ChoiceSection';
import {PriceSection} from './PriceSection';
import {SidePanel} from './SidePanel';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Whose categories and brands there are to choose from. */
  source: GoodsSource;
  sections: readonly FilterSection[];
  /** The list can be asked for one category only. */
  hasOneCategory?: boolean;
  /** What the list is filtered by. */
  filters: FilterItem[];
  onApply: (filters: FilterItem[]) => void;
};

/** Narrows a list from the side of the page. Only "OK" counts; whoever leaves otherwise has changed nothing. */
export function FilterDrawerContent(props: Props) {
  const {visible, onClose, source, sections, hasOneCategory, filters, onApply} = props;
  const styles = useStyles(createStyles);
  const [chosen, setChosen] = useState(filters);
  const [wasVisible, setWasVisible] = useState(false);
  const [wasOpen, setWasOpen] = useState(false);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) {
      setWasOpen(true);
      setChosen(filters);
    }
  }
  // Asked for when the drawer first opens, and once.
  const asksCategories = wasOpen && sections.includes('category');
  const asksBrands = wasOpen && sections.includes('brand');
  const categories = useLoaded<ChoiceRow[]>(
    () => (asksCategories ? source.loadCategories() : undefined),
    [source, asksCategories],
  );
  const brands = useLoaded<ChoiceRow[]>(
    () => (asksBrands ? source.loadBrands() : undefined),
    [source, asksBrands],
  );

  function close() {
    Keyboard.dismiss();
    onClose();
  }

  const draw: Record<FilterSection, () => React.ReactNode> = {
    category: () => (
      <ChoiceSection
        key="category"
        name="category"
        type={source.hasOwnCategories ? FILTER_TYPE.customerCategory : FILTER_TYPE.category}
        // A seller's own categories can be asked for one at a time.
        isMultiple={!source.hasOwnCategories && !hasOneCategory}
        rows={categories}
        filters={chosen}
        onChange={setChosen}
      />
    ),
    brand: () => (
      <ChoiceSection
        key="brand"
        name="brand"
        type={FILTER_TYPE.brand}
        isMultiple
        rows={brands}
        filters={chosen}
        onChange={setChosen}
      />
    ),
    price: () => <PriceSection key="price" filters={chosen} onChange={setChosen} />,
    priceType: () => (
      <FilterGroup
        key="priceType"
        title={formatMessage({id: 'components.filterDrawerContent.commodityType.title'})}
        dataSource={PRICE_KINDS()}
        value={Number(chosen.find(({type}) => type === FILTER_TYPE.commodityType)?.key)}
        onClick={key =>
          setChosen(toggleFilter(chosen, {type: FILTER_TYPE.commodityType, key, title: ''}, false))
        }
      />
    ),
  };

  return (
    <SidePanel visible={visible} onClose={close}>
      <FrameText accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'components.filterDrawerContent.drawerTitleText'})}
      </FrameText>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.body} contentContainerStyle={styles.end}>
        {sections.map(section => draw[section]())}
      </ScrollView>
      <BottomBar
        buttons={[
          {
            label: formatMessage({id: 'components.filterDrawerContent.bottomItemText'}),
            plain: true,
            onPress: () => setChosen([]),
          },
          {
            label: formatMessage({id: 'components.filterDrawerContent.primaryText'}),
            onPress: () => {
              onApply(withOrderedPrices(chosen));
              close();
            },
          },
        ]}
      />
    </SidePanel>
  );
}

const PRICE_KINDS = () => [
  {
    name: formatMessage({id: 'components.filterDrawerContent.commodityType.button.1'}),
    value: PRICE_TYPE_SPOT,
  },
  {
    name: formatMessage({id: 'components.filterDrawerContent.commodityType.button.2'}),
    value: PRICE_TYPE_CONSULTING,
  },
];

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    title: {
      paddingVertical: paddings['padding-s'],
      textAlign: 'center',
      fontSize: 16,
      fontWeight: '600',
      color: fonts.black1,
    },
    body: {flex: 1, paddingHorizontal: paddings['padding-s']},
    end: {paddingBottom: paddings['padding-l']},
  });
