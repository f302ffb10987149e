import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {PaymentCard} from '../PaymentCard';
import {RefundTabs} from '../RefundTabs';
import type {AfterSaleRefundsParams} from '../routes';

/** The refunds of one goods line, to look at. */
export default function RefundInfo({route}: PageProps<AfterSaleRefundsParams, 'RefundInfo'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const refunds = route.params.data ?? [];
  const [chosen, choose] = useState(refunds[0]?.payCount);
  return (
    <Page title={formatMessage({id: 'shop.receipt.refundInfo'})}>
      <ScrollView contentContainerStyle={styles.body}>
        <RefundTabs refunds={refunds} active={chosen} onChoose={choose}>
          {refund => {
            const proofs = refund.payProve?.fileList ?? [];
            return (
              <>
                {refund.refundTime && (
                  <SectionCard bodyStyle={styles.rows}>
                    <Cell>
                      <CellItem title={formatMessage({id: 'shop.receipt.time'})} value={refund.refundTime} />
                    </Cell>
                  </SectionCard>
                )}
                <PaymentCard refund={refund}>
                  {proofs.length > 0 && (
                    <CellItem
                      clickable
                      hasArrow
                      icon="paperclip"
                      iconSize={14}
                      title={formatMessage({id: 'shop.refund.view'})}
                      onPress={() => navigation.navigate('CheckVoucher', {data: proofs})}
                    />
                  )}
                </PaymentCard>
              </>
            );
          }}
        </RefundTabs>
      </ScrollView>
    </Page>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    body: {padding: paddings['padding-xs']},
    rows: {padding: 0},
  });
