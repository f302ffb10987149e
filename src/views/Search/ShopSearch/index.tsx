import {useMemo} from 'react';
import {ScrollView} from 'react-native';
import {GoodsList} from '@/components/GoodsList';
import {presetOf} from '@/components/GoodsList/presets';
import {goodsOf} from '@/services/goodsSource';
import type {PageProps} from '@/services/navigation';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_SPOT} from '@/services/order/constants';
import type {Given} from '@/services/route';
import {formatMessage} from '@/services/text';
import {useOpening} from '@/services/useOpening';
import {AutoComplete} from '../AutoComplete';
import type {SearchParams} from '../routes';
import {SearchHistory} from '../SearchHistory';
import {useKeyword} from '../useKeyword';

/** The search among the goods of one seller; also the list of his goods in a category, for a coupon, with free delivery. */
export default function ShopSearch({route}: PageProps<SearchParams, 'ShopSearch'>) {
  return <SellerSearch key={useOpening()} {...route.params} />;
}

function SellerSearch({type, shopId, idInList, carriageType, ...wanted}: Given<SearchParams['ShopSearch']>) {
  const {typed, setTyped, keyword, search} = useKeyword(type);
  const source = useMemo(() => goodsOf(type, shopId), [type, shopId]);
  const preset = presetOf(wanted, source);
  const hasGoods = Boolean(idInList?.length) || carriageType !== undefined;
  return (
    <AutoComplete
      placeholder={formatMessage({id: 'search.btn.placeholder'})}
      value={typed}
      onChange={setTyped}
      onSearch={search}
      searchOnClearAction
      showCancel={!keyword.text}
      startsTyping={!hasGoods && !preset.length}
    >
      <GoodsList
        source={source}
        keyword={keyword}
        preset={preset}
        limits={{
          priceTypeList: [PRICE_TYPE_SPOT, PRICE_TYPE_CONSULTING],
          idInList: idInList?.length ? idInList : undefined,
          // Only shops know of carriage.
          carriageType: type === 'shop' ? carriageType : undefined,
        }}
        sorts={['sales', 'price']}
        sections={['category', 'brand', 'price', 'priceType']}
        pageSize={10}
        idle={
          hasGoods || !source ? undefined : (
            <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
              <SearchHistory kind={type} onChoose={search} />
            </ScrollView>
          )
        }
      />
    </AutoComplete>
  );
}
