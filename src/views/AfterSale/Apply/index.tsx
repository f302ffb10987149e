import {StyleSheet, View} from 'react-native';
import {CellItem} from '@/components/Cell';
import {sendOnce} from '@/components/Dialog/sendOnce';
import {FormFrame} from '@/components/FormFrame';
import {Toast} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {Switch} from '@/components/Switch';
import {type Theme, useStyles} from '@/components/theme';
import {uploadFault} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';
import {AFTER_SALE_KINDS} from '@/services/afterSale';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStackReset} from '@/services/useStackReset';
import {useUnsent} from '@/services/useUnsent';
import {kindOfPage} from '../kindOfPage';
import {ReceiverCard} from '../ReceiverCard';
import type {ApplicableGoods, ApplicationOrder} from '../routes';
import {APPLICATIONS, type ChosenAddress, faultOf} from './applications';
import {GoodsSection} from './GoodsSection';
import {ReasonCard} from './ReasonCard';
import {RefundTotal} from './RefundTotal';
import {ReturnWayCard} from './ReturnWayCard';
import {useDraft} from './useDraft';

type Props = {
  route: {
    name: 'RefundApply' | 'ExchangeApply' | 'RepairApply';
    params: {orderInfo: ApplicationOrder & {processKey?: string}; basicData?: ApplicableGoods[]};
  };
};

/** Goods of an order go back for their money or for others, or are to be repaired: the application for it. */
export default function Apply({route}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {resetRoute} = useStackReset();
  const {orderInfo, basicData = []} = route.params;
  const {orderType} = orderInfo;
  const kind = kindOfPage(route.name);
  const settings = APPLICATIONS[kind];
  const {draft, total, payments, enter, setCount, setCounts} = useDraft(kind, orderType, basicData);
  const [takesAll, setTakesAll] = useUnsent(false, {name: 'takesAll'});
  const {goods, files} = draft;

  function takeAll(isOn: boolean) {
    setTakesAll(isOn);
    if (isOn) setCounts(({remaining}) => remaining);
    else if (settings.clearsCounts) setCounts(() => 0);
  }

  function openCounts() {
    const {countPage, countName} = settings;
    navigation.navigate(countPage, {
      isAdd: true,
      orderType,
      dataSource: goods.map(({asCount, ...line}) => ({
        ...line,
        checked: true,
        orderType,
        [countName]: asCount,
      })),
      onSubmit({products}) {
        const countById = new Map(products.map(line => [line.orderRecordId, line[countName]]));
        setCounts(line => countById.get(line.orderRecordId) ?? 0);
      },
    });
  }

  const [submit, isSending] = useSave(
    () => {
      // Until the payments are known nobody can say what comes back.
      if (payments.phase === 'failed') return void payments.reload();
      const fault = faultOf(kind, draft) || uploadFault(files);
      if (fault) return void Toast.show(fault);
      return sendOnce(() => settings.save(draft, orderInfo), {
        content: [kind, goods.map(({orderRecordId, asCount}) => [orderRecordId, asCount])],
        look: () => navigation.navigate(settings.records),
      });
    },
    {
      success: formatMessage({id: settings.success}),
      after: 1,
      next: () =>
        // The vendor hears of it only once it is submitted there.
        resetRoute({blackList: [route.name, 'ApplyAs'], addList: [{name: settings.queue}]}),
    },
  );

  return (
    <FormFrame
      title={formatMessage({id: AFTER_SALE_KINDS[kind].name})}
      isBusy={isSending}
      isWaiting={payments.phase === 'loading'}
      onSubmit={submit}
      submitText={formatMessage({id: settings.submit})}
    >
      <View style={styles.cards}>
        <GoodsSection
          title={formatMessage({id: settings.goods})}
          countLabel={formatMessage({id: settings.count})}
          goods={goods}
          orderType={orderType}
          onCount={setCount}
        >
          {goods.length > 1 && (
            <CellItem
              border
              title={formatMessage({id: settings.all})}
              value={
                <Switch
                  accessibilityLabel={formatMessage({id: settings.all})}
                  checked={takesAll}
                  onChange={takeAll}
                />
              }
            />
          )}
          {goods.length > 1 && !takesAll && (
            <CellItem
              clickable
              hasArrow
              title={formatMessage({id: settings.count})}
              value={goods.every(({asCount}) => asCount) && formatMessage({id: 'shop.other.write'})}
              placeholder={formatMessage({id: 'shop.other.inputPle'})}
              onPress={openCounts}
            />
          )}
        </GoodsSection>
        {kind === 'refund' && <RefundTotal total={total} payments={payments} />}
        <ReasonCard
          kind={kind}
          title={formatMessage({id: settings.reason})}
          reason={draft.reason}
          typed={draft.otherReason}
          onChoose={reason => enter({reason})}
          onType={otherReason => enter({otherReason})}
        />
        {settings.way && (
          <ReturnWayCard
            title={formatMessage({id: settings.way})}
            way={draft.way}
            shipper={draft.shipper}
            onWay={way => enter({way})}
            onShipper={shipper => enter({shipper})}
          />
        )}
        {settings.receiver && (
          <ReceiverCard<ChosenAddress>
            title={formatMessage({id: settings.receiver})}
            address={draft.receiver}
            onChoose={receiver => enter({receiver})}
          />
        )}
        <SectionCard ribbon title={formatMessage({id: 'shop.appendix.title'})}>
          <UploadImage fileList={files} onUploadChange={next => enter({files: next})} />
        </SectionCard>
      </View>
    </FormFrame>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
