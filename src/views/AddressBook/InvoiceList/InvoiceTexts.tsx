import {StyleSheet, Text, View} from 'react-native';
import type {InvoiceTitle} from '@/api/types/invoice';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {hasDefaultMark} from '@/services/hasDefaultMark';
import {formatMessage, type TextId} from '@/services/text';
import {INVOICE_KINDS} from '../invoiceKinds';

/** Whom an invoice is made out to. A person's title is no more than his name. */
export function InvoiceTexts({title}: {title: InvoiceTitle}) {
  const styles = useStyles(createStyles);
  const isPersonal = title.type === 2;
  const line = (label: TextId, value: string | undefined) => (
    <Text style={styles.line}>
      <Text style={styles.label}>{`${formatMessage({id: label})}: `}</Text>
      {value}
    </Text>
  );
  return (
    <>
      <View style={styles.head}>
        <TagLabel
          mode="inner"
          color={isPersonal ? '#F2F4F5' : '#F0F7FF'}
          innerTextColor={isPersonal ? styles.label.color : '#3877FF'}
          name={formatMessage({id: isPersonal ? 'order.bill.Business' : 'order.bill.enterprise'})}
        />
        {hasDefaultMark(title) && <TagLabel type="success" name={formatMessage({id: 'order.btn.default'})} />}
      </View>
      <Text style={styles.name}>{title.invoiceTitle}</Text>
      {!isPersonal && (
        <>
          {line('order.bill.kind', formatMessage({id: INVOICE_KINDS[title.kind === 1 ? 1 : 2]}))}
          {line('order.bill.logisticsView', title.taxNo)}
        </>
      )}
    </>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    name: {
      marginVertical: margins['margin-xxs'],
      fontSize: 15,
      lineHeight: 22,
      fontWeight: '600',
      color: fonts.black1,
    },
    line: {fontSize: 13, lineHeight: 18, color: fonts.black2},
    label: {color: fonts.black3},
  });
