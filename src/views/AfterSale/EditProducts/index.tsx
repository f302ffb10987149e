import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {AsProductsItem} from '@/components/AsProducts';
import {BottomBar} from '@/components/BottomBar';
import {Cell, CellItem} from '@/components/Cell';
import {Checkbox} from '@/components/Checkbox';
import {HeaderButton} from '@/components/Header';
import {InputScrollView, Toast} from '@/components/kit';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {Stepper} from '@/components/Stepper';
import {type Theme, useStyles} from '@/components/theme';
import {refundOf} from '@/services/afterSale';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {kindOfPage} from '../kindOfPage';
import type {AfterSaleParams, CountedGoods} from '../routes';
import {COUNTS, countFault, withCount} from './counts';

type Code = 'RefundEditProducts' | 'ExchangeEditProducts' | 'RepairEditProducts';

/** How many of several goods an application is about; of a saved one also, which goods. */
export default function EditProducts({route}: PageProps<AfterSaleParams, Code>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {dataSource, onSubmit, isAdd = false, orderType} = route.params;
  const kind = kindOfPage(route.name);
  const {texts, countName, min} = COUNTS[kind];
  const [goods, setGoods] = useState(dataSource);
  const [chosen, setChosen] = useState(() =>
    dataSource.filter(({checked}) => checked).map(({orderRecordId}) => orderRecordId),
  );

  function confirm() {
    if (!onSubmit) return;
    const products = goods.map(line => ({...line, checked: chosen.includes(line.orderRecordId)}));
    const fault = countFault(kind, products);
    if (fault) {
      Toast.show(formatMessage({id: fault}));
      return;
    }
    onSubmit({products});
    navigation.goBack();
  }

  const row = (line: CountedGoods) => {
    const change = (count: number) =>
      setGoods(old =>
        old.map(other =>
          other.orderRecordId === line.orderRecordId ? withCount(kind, other, count, orderType) : other,
        ),
      );
    return (
      <SectionCard key={line.orderRecordId} bodyStyle={styles.card}>
        {isAdd ? (
          <AsProductsItem data={line} orderType={line.orderType ?? orderType} />
        ) : (
          <Checkbox value={line.orderRecordId} accessibilityLabel={line.productName}>
            <Text numberOfLines={1} style={styles.name}>
              {line.productName}
            </Text>
          </Checkbox>
        )}
        <Cell customStyle={styles.rows}>
          <CellItem
            title={formatMessage({id: texts.count})}
            value={
              <Stepper
                min={min}
                max={line.remaining ?? line.purchaseCount}
                value={Number(line[countName] ?? 0)}
                onCount={change}
              />
            }
          />
          {kind === 'refund' && (
            <CellItem
              clickable
              hasArrow
              title={formatMessage({id: 'shop.receipt.refundAmount'})}
              value={`${formatMessage({id: 'common.unit$'})} ${line.refundAmount ?? 0}`}
              onPress={() =>
                navigation.navigate('RefundEditReturnmount', {
                  payList: refundOf(line, line.returnCount, orderType).payList,
                })
              }
            />
          )}
        </Cell>
      </SectionCard>
    );
  };

  return (
    <Page
      title={formatMessage({id: isAdd ? texts.add : texts.edit})}
      extraText={isAdd && <HeaderButton label={formatMessage({id: 'shop.btn.sure'})} onPress={confirm} />}
    >
      <InputScrollView>
        <Checkbox.Group value={chosen} onChange={setChosen}>
          <View style={styles.cards}>{goods.map(row)}</View>
        </Checkbox.Group>
      </InputScrollView>
      {!isAdd && <BottomBar buttons={[{label: formatMessage({id: 'shop.btn.sub'}), onPress: confirm}]} />}
    </Page>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    card: {gap: margins['margin-xs'], paddingBottom: 0},
    name: {
      flexShrink: 1,
      marginLeft: margins['margin-xs'],
      fontSize: 14,
      fontWeight: '600',
      color: fonts.black1,
    },
    rows: {paddingHorizontal: 0},
  });
