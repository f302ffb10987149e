import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {FlatTabs} from '@/components/FlatTabs';
import {Header} from '@/components/Header';
import {InputScrollView, Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';
import {uploadFault} from '@/components/Upload';
import {
  AFTER_SALE_KINDS,
  type AfterSaleKind,
  type Applications,
  attachmentsOf,
  uploadItemsOf,
  useApplication,
} from '@/services/afterSale';
import type {PageProps} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {actionOn, formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useStackReset} from '@/services/useStackReset';
import {kindOfPage} from '../kindOfPage';
import type {AfterSaleParams, CountedGoods} from '../routes';
import {BillHead} from './BillHead';
import {BILLS, type Bill, faultOf} from './bills';
import {Circulation} from './Circulation';
import {GoodsCards} from './GoodsCards';
import {InfoTab} from './InfoTab';
import {useStored} from './useStored';

type Code = 'RefundSubmitApply' | 'ExchangeSubmitApply' | 'RepairSubmitApply';
type Application = Applications[AfterSaleKind];

/** A saved application: to be looked through and submitted, or to be changed. */
export default function SubmitApply({route}: PageProps<AfterSaleParams, Code>) {
  const styles = useStyles(createStyles);
  const {resetRoute} = useStackReset();
  const kind = kindOfPage(route.name);
  const {isEdit = false, ...ids} = route.params;
  const id = Object.values(ids)[0];
  const bill = BILLS[kind];
  const isRepair = kind === 'repair';

  const answer = useApplication(kind, id);
  const goodsAnswer = useLoaded(
    () =>
      isRepair
        ? PublicApi.getAsMobileRepairGoodsPageRepairGoods({
            repairId: String(id),
            current: '1',
            pageSize: '999',
          })
        : undefined,
    [isRepair, id],
  );
  const [changes, setChanges] = useStored('changes', answer.data, (): Partial<Application> => ({}));
  const application = answer.data && ({...answer.data, ...changes} as Application);
  const [files, setFiles] = useStored('files', answer.data, data => uploadItemsOf(data.faultFileList));
  const [goods, setGoods] = useStored('goods', goodsAnswer.data, ({data}) =>
    (data ?? []).map((line): CountedGoods => ({...line, checked: true})),
  );

  const [send, isSending] = useSave(
    () => {
      // Whatever has not arrived would be missing from what is saved.
      for (const {phase, reload} of [answer, goodsAnswer]) if (phase === 'failed') reload();
      if (!application || (isRepair && !goods)) return;
      if (!isEdit) return AFTER_SALE_KINDS[kind].submit(id);
      const fault = faultOf(kind, application) || uploadFault(files ?? []);
      if (fault) return void Toast.show(fault);
      const save = bill.save as (bill: Bill) => Promise<ApiReply<unknown>>;
      return save({id, application, files: attachmentsOf(files ?? []), goods: goods ?? []});
    },
    {
      success: formatMessage({id: isEdit ? 'shop.save.success' : 'shop.sub.success'}),
      after: 1,
      next: () => resetRoute({blackList: [route.name], renewed: [bill.queue]}),
    },
  );

  const tab = {customStyle: styles.pane};
  return (
    <View style={styles.page}>
      <Header
        statusBar
        backgroundColor={styles.page.backgroundColor}
        title={actionOn(isEdit ? 'shop.btn.revise' : 'shop.btn.sub', formatMessage({id: bill.title}))}
      />
      <BillHead kind={kind} application={application} />
      <FlatTabs>
        <FlatTabs.Item {...tab} activeKey={0} title={formatMessage({id: bill.tabs.info})}>
          <InputScrollView>
            <View style={styles.cards}>
              <Loaded of={answer}>
                {() =>
                  application && (
                    <InfoTab
                      kind={kind}
                      isEdit={isEdit}
                      application={application}
                      onChange={change => setChanges({...changes, ...change})}
                      files={files ?? []}
                      onFiles={setFiles}
                      goods={goods}
                      onGoods={setGoods}
                    />
                  )
                }
              </Loaded>
            </View>
          </InputScrollView>
        </FlatTabs.Item>
        {bill.tabs.goods && (
          <FlatTabs.Item {...tab} activeKey={1} title={formatMessage({id: bill.tabs.goods})}>
            <InputScrollView>
              <View style={styles.cards}>
                {application && 'goodsDetailList' in application && <GoodsCards application={application} />}
              </View>
            </InputScrollView>
          </FlatTabs.Item>
        )}
        <FlatTabs.Item {...tab} activeKey={2} title={formatMessage({id: 'shop.maintain.status'})}>
          {answer.data && <Circulation kind={kind} id={id} application={answer.data} />}
        </FlatTabs.Item>
      </FlatTabs>
      <BottomBar
        buttons={[
          {
            label: formatMessage({id: isEdit ? 'shop.btn.save' : 'shop.btn.sub'}),
            loading: isSending,
            onPress: send,
          },
        ]}
      />
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.primary},
    pane: {padding: 0, backgroundColor: colors.border},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
