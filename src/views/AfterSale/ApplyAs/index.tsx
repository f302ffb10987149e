import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {AppButton} from '@/components/AppButton';
import {AsProductsItem} from '@/components/AsProducts';
import {BottomBar} from '@/components/BottomBar';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {AFTER_SALE_KINDS, type AfterSaleKind} from '@/services/afterSale';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {usePointMallIds} from '@/services/usePointMallIds';
import {useStores} from '@/stores';
import type {AfterSaleParams} from '../routes';
import {goodsRows} from './goodsRows';

/** Orders that are paid for with points, as order pages number them. */
const SCORE = 10;
const CHANNEL_SCORE = 11;

const KINDS: AfterSaleKind[] = ['exchange', 'refund', 'repair'];

/** The mall that an order was placed in, as the after-sale service wants it named. */
function useShopId(orderMode?: number) {
  const {userStore} = useStores();
  const {pointMallId, channelPointMallId} = usePointMallIds();
  if (orderMode === SCORE) return pointMallId ?? 0;
  if (orderMode === CHANNEL_SCORE) return channelPointMallId ?? 0;
  return userStore.currentSelfMallInfo?.shopRuleDetailId ?? userStore.shopAndSite?.shopId ?? 0;
}

/** Where an after-sale begins: what is to become of which goods of an order. */
export default observer(function ApplyAs({route}: PageProps<AfterSaleParams, 'ApplyAs'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {orderId, orderMode} = route.params;
  const shopId = useShopId(orderMode);
  const isInPoints = orderMode === SCORE || orderMode === CHANNEL_SCORE;
  const [kind, setKind] = useState<AfterSaleKind>('exchange');
  const [chosen, setChosen] = useState<number[]>([]);
  const answer = useLoaded(
    () =>
      PublicApi.getOrderMobileCommonAfterSale({
        afterSalesType: String(AFTER_SALE_KINDS[kind].salesType),
        orderId: String(orderId),
        shopId: String(shopId),
      }),
    [kind, orderId, shopId],
  );
  const order = answer.data;
  const rows = order ? goodsRows(kind, order) : [];
  const hasAll = chosen.length === rows.length;

  function chooseKind(next: AfterSaleKind) {
    setChosen([]);
    if (next === kind) answer.reload();
    setKind(next);
  }

  const toggle = (id: number) =>
    setChosen(old => (old.includes(id) ? old.filter(other => other !== id) : [...old, id]));

  function goOn() {
    const basicData = rows.filter(({orderRecordId}) => chosen.includes(orderRecordId));
    if (!order || !basicData.length) return Toast.show(formatMessage({id: 'shop.sales.need'}));
    const [{processKey}] = basicData;
    const orderInfo = {
      supplierMemberId: order.vendorMemberId,
      supplierRoleId: order.vendorRoleId,
      supplierName: order.vendorMemberName,
      orderType: order.orderType,
      shopId: order.shopId,
      logo: order.logo,
    };
    if (kind === 'repair') return navigation.navigate('RepairApply', {orderInfo, basicData});
    if (basicData.some(goods => goods.processKey !== processKey))
      return Toast.show(formatMessage({id: 'shop.sales.newSel'}));
    const form = kind === 'refund' ? 'RefundApply' : 'ExchangeApply';
    return navigation.navigate(form, {orderInfo: {...orderInfo, processKey}, basicData});
  }

  return (
    <Page title={formatMessage({id: 'shop.sales.application'})}>
      <ScrollView contentContainerStyle={styles.cards}>
        <SectionCard ribbon title={formatMessage({id: 'shop.sales.sel'})}>
          <View accessibilityRole="radiogroup" style={styles.kinds}>
            {KINDS.map(option => {
              const disabled = isInPoints && option !== 'exchange';
              const isChosen = option === kind;
              return (
                <Tappable
                  key={option}
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  aria-disabled={disabled}
                  disabled={disabled}
                  onPress={() => chooseKind(option)}
                  style={[styles.kind, isChosen && styles.chosen, disabled && styles.disabled]}
                >
                  <Text style={[styles.name, isChosen && styles.chosenName, disabled && styles.disabledName]}>
                    {formatMessage({id: AFTER_SALE_KINDS[option].name})}
                  </Text>
                </Tappable>
              );
            })}
          </View>
        </SectionCard>
        <SectionCard
          ribbon
          title={formatMessage({id: 'shop.sales.commodity'})}
          extra={
            rows.length > 0 && (
              <AppButton
                type="pure"
                size="small"
                customStyle={styles.all}
                onPress={() => setChosen(hasAll ? [] : rows.map(({orderRecordId}) => orderRecordId))}
              >
                <Text style={styles.allText}>
                  {formatMessage({id: hasAll ? 'shop.btn.selAllOff' : 'shop.btn.selAll'})}
                </Text>
              </AppButton>
            )
          }
        >
          <Loaded isSection of={answer} isEmpty={() => !rows.length}>
            {() => (
              <View style={styles.rows}>
                {rows.map(goods => {
                  const isChosen = chosen.includes(goods.orderRecordId);
                  return (
                    <Tappable
                      key={goods.orderRecordId}
                      accessibilityRole="checkbox"
                      accessibilityLabel={goods.productName}
                      aria-checked={isChosen}
                      onPress={() => toggle(goods.orderRecordId)}
                      style={styles.row}
                    >
                      <CheckCircle isChecked={isChosen} color={science.colors.primary} size={20} />
                      <View style={styles.goods}>
                        <AsProductsItem data={goods} orderType={order?.orderType} />
                      </View>
                    </Tappable>
                  );
                })}
              </View>
            )}
          </Loaded>
        </SectionCard>
      </ScrollView>
      <BottomBar buttons={[{label: formatMessage({id: 'shop.btn.next'}), onPress: goOn}]} />
    </Page>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    kinds: {gap: margins['margin-xs']},
    kind: {
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      borderWidth: 1,
      borderColor: colors.line,
    },
    chosen: {borderColor: colors.primary, backgroundColor: colors.primary_d},
    disabled: {borderColor: '#F5F5F5', backgroundColor: '#F5F5F5'},
    name: {fontSize: 14, color: fonts.black1},
    chosenName: {fontWeight: '600', color: colors.primary},
    disabledName: {color: fonts.disabled},
    all: {paddingHorizontal: 0, paddingVertical: 0},
    allText: {fontSize: 14, color: colors.primary},
    rows: {gap: margins['margin-m']},
    row: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    goods: {flex: 1},
  });
