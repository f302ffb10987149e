import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {RefundBatch} from '@/api/types/afterSale';
import {BottomBar} from '@/components/BottomBar';
import {Cell, CellItem} from '@/components/Cell';
import {useQuestion} from '@/components/Dialog/useQuestion';
import {Nothing} from '@/components/Loaded';
import {NoticeBar} from '@/components/NoticeBar';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {UploadImage} from '@/components/UploadImage';
import {RETURN_OUTER_STATUS_NOT_RECEIVED, RETURN_OUTER_STATUS_RECEIVED} from '@/services/afterSale';
import type {PageProps} from '@/services/navigation';
import {formatMessage, questionOf} from '@/services/text';
import {useSave} from '@/services/useSave';
import {PaymentCard} from '../PaymentCard';
import {RefundTabs} from '../RefundTabs';
import {isOpen} from '../refundLines';
import type {AfterSaleRefundsParams} from '../routes';

const MISSING = {
  isReceipt: 0,
  outerStatus: RETURN_OUTER_STATUS_NOT_RECEIVED,
  name: 'shop.refund.noPay',
  question: 'shop.refund.noPayReceived',
} as const;
const RECEIVED = {
  isReceipt: 1,
  outerStatus: RETURN_OUTER_STATUS_RECEIVED,
  name: 'shop.refund.pay',
  question: 'shop.refund.payReceived',
} as const;

type Answer = typeof MISSING | typeof RECEIVED;

/** The refunds of one goods line: the buyer compares each with its proof, and says whether the money has come. */
export default function RefundConfirmTransferred({
  route,
}: PageProps<AfterSaleRefundsParams, 'RefundConfirmTransferred'>) {
  const styles = useStyles(createStyles);
  const ask = useQuestion();
  const {data, onRefresh} = route.params;
  const [refunds, setRefunds] = useState<RefundBatch[]>(data ?? []);
  const [chosen, choose] = useState((refunds.find(isOpen) ?? refunds.at(-1))?.payCount);
  const refund = refunds.find(({payCount}) => payCount === chosen);

  const [confirm, , sending] = useSave(
    ({isReceipt}: Answer, refundId: number) =>
      PublicApi.postAsMobileReturnGoodsConfirmRefund({refundId, isReceipt}),
    {
      keyOf: (_, refundId) => refundId,
      success: formatMessage({id: 'common.saved'}),
      tell(_, {outerStatus, name}, refundId) {
        onRefresh?.();
        const now = {outerStatus, outerStatusName: formatMessage({id: name})};
        setRefunds(old => old.map(other => (other.refundId === refundId ? {...other, ...now} : other)));
      },
      // The page beneath then shows what has become of it meanwhile.
      recheck: onRefresh,
    },
  );
  const button = (answer: Answer) => ({
    label: formatMessage({id: answer.name}),
    plain: answer === MISSING,
    disabled: refund && sending.has(refund.refundId),
    onPress: () => refund && ask(questionOf(answer.question), () => confirm(answer, refund.refundId)),
  });

  return (
    <Page title={formatMessage({id: 'shop.receipt.refundSure'})}>
      <NoticeBar wrapable scrollable={false} icon="exclamationcircleo">
        {formatMessage({id: 'shop.refund.audit'})}
      </NoticeBar>
      <ScrollView contentContainerStyle={styles.body}>
        <RefundTabs refunds={refunds} active={chosen} onChoose={choose}>
          {shown => (
            <>
              <SectionCard bodyStyle={styles.rows}>
                <Cell>
                  {shown.refundTime && (
                    <CellItem title={formatMessage({id: 'shop.receipt.time'})} value={shown.refundTime} />
                  )}
                  <CellItem
                    title={formatMessage({id: 'shop.refund.certificate'})}
                    label={
                      <View style={styles.proofs}>
                        <Proofs refund={shown} />
                      </View>
                    }
                  />
                </Cell>
              </SectionCard>
              <PaymentCard refund={shown} currency={formatMessage({id: 'common.unit$'})} />
            </>
          )}
        </RefundTabs>
      </ScrollView>
      {refund && isOpen(refund) && <BottomBar buttons={[button(MISSING), button(RECEIVED)]} />}
    </Page>
  );
}

function Proofs({refund: {payProve}}: {refund: RefundBatch}) {
  const [pictures] = useState(() =>
    (payProve?.fileList ?? [])
      .filter(({proveUrl}) => proveUrl)
      .map(({proveUrl}) => ({uri: proveUrl, status: 'done' as const})),
  );
  if (!pictures.length) return <Nothing />;
  return <UploadImage disabled fileList={pictures} maxCount={pictures.length} />;
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    body: {padding: paddings['padding-xs']},
    rows: {padding: 0},
    proofs: {paddingTop: paddings['padding-xs'], paddingBottom: paddings['padding-s']},
  });
