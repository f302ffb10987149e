import {StyleSheet, Text, View} from 'react-native';
import type {Instalment, PurchaseOrder} from '@/api/types/order';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {ORDER_TYPE} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {type Section, Sections} from '../document';
import {periodOf} from './orderTexts';

type Props = {
  order: PurchaseOrder;
  /** Says when the order was written. */
  hasDocumentTime?: boolean;
  /** The contract: `always` also says that there is none, `ifAny` leaves its card out then. */
  contract?: 'always' | 'ifAny';
  /** How many payments are planned; a tap shows them. */
  hasPayments?: boolean;
};

const TEXTS = 'workbench.purchaseOrder.common.auditDetail';

const typeOf = ({type}: PurchaseOrder) => {
  const name = ORDER_TYPE[type];
  return name && formatMessage({id: name});
};

/** One of the two texts, where the order has an invoice at all. */
const ofInvoice =
  (field: 'type' | 'kind', texts: 3 | 4) =>
  ({theInvoiceInfo: invoice}: PurchaseOrder) =>
    invoice &&
    Object.keys(invoice).length > 0 &&
    formatMessage({id: `${TEXTS}.invoiceInfo.${texts}.extra.${invoice[field] === 1 ? 1 : 2}`});

const BASIC: Section<PurchaseOrder> = {
  title: `${TEXTS}.basicInfo.1`,
  rows: [
    [`${TEXTS}.basicInfo.2`, 'orderNo', 'copied'],
    [`${TEXTS}.basicInfo.3`, 'quotationNo', 'copied'],
    [`${TEXTS}.basicInfo.4`, 'orderThe'],
    [`${TEXTS}.basicInfo.5`, typeOf],
    [`${TEXTS}.basicInfo.6`, 'supplyMembersName'],
  ],
};

const BASIC_WITH_TIME: Section<PurchaseOrder> = {
  ...BASIC,
  rows: [...BASIC.rows, [`${TEXTS}.basicInfo.7`, 'createTime', 'time']],
};

const AGREED: Section<PurchaseOrder>[] = [
  {
    title: `${TEXTS}.activitiesInfo.1`,
    rows: [
      [`${TEXTS}.activitiesInfo.2`, 'actinityNo'],
      [`${TEXTS}.activitiesInfo.3`, 'actinityName'],
      [`${TEXTS}.activitiesInfo.4`, periodOf],
    ],
  },
  {
    title: `${TEXTS}.deliveredInfo.1`,
    rows: [
      [`${TEXTS}.deliveredInfo.2`, 'deliveryTime', 'time'],
      [`${TEXTS}.deliveredInfo.3`, 'fullAddress'],
    ],
  },
];

const FURTHER: Section<PurchaseOrder>[] = [
  {
    title: `${TEXTS}.invoiceInfo.1`,
    rows: [
      [
        `${TEXTS}.invoiceInfo.2`,
        ({needTheInvoice}) =>
          formatMessage({id: `${TEXTS}.invoiceInfo.2.extra.${Number(needTheInvoice) === 1 ? 1 : 2}`}),
      ],
      [`${TEXTS}.invoiceInfo.3`, ofInvoice('type', 3)],
      [`${TEXTS}.invoiceInfo.4`, ofInvoice('kind', 4)],
      [`${TEXTS}.invoiceInfo.5`, order => ofInvoice('type', 3)(order) && order.taxNo],
    ],
  },
  {
    title: `${TEXTS}.otherInfo.1`,
    rows: [
      [`${TEXTS}.otherInfo.2`, 'pageRequire'],
      [`${TEXTS}.otherInfo.3`, 'restsRequire'],
    ],
  },
];

/** All that is written in a purchase order, its goods aside. */
export function OrderFields({order, hasDocumentTime, contract, hasPayments}: Props) {
  const hasContract = Boolean(order.electronicContractName && order.electronicContractUrl);
  const noContract = contract === 'always' && formatMessage({id: 'workbench.meiyouxiangguanshu'});
  const payments = order.paymentInformationResponses ?? [];
  const sections: Section<PurchaseOrder>[] = [
    hasDocumentTime ? BASIC_WITH_TIME : BASIC,
    ...AGREED,
    {
      title: 'workbench.dd_dzht_info',
      rows: [
        hasContract && contract
          ? ['workbench.dd_dzht', () => <ContractLink order={order} />, 'below']
          : ['workbench.dd_dzht', () => noContract],
      ],
    },
    {
      title: 'workbench.dd_pay_info',
      rows: [
        [
          'workbench.dd_pay_cs',
          () =>
            hasPayments && payments.length > 0 && <PaymentsLink payments={payments} orderType={order.type} />,
        ],
      ],
    },
    ...FURTHER,
  ];
  return <Sections of={order} sections={sections} />;
}

/** Opens the contract to read it. */
function ContractLink({order}: {order: PurchaseOrder}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {electronicContractName: contractName, electronicContractUrl, signatureLogId} = order;
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() =>
        navigation.navigate('ElectronicContract', {
          path: electronicContractUrl!,
          contractName,
          contractTemplateId: signatureLogId,
        })
      }
      style={styles.contract}
    >
      <Icons name="pdffile1" size={18} color={science.colors.primary} />
      <Text numberOfLines={1} style={styles.contractName}>
        {contractName}
      </Text>
      <Icons name="eyeo" size={18} color={science.colors.primary} />
    </Tappable>
  );
}

/** Leads to the payments, one by one. */
function PaymentsLink({payments, orderType}: {payments: Instalment[]; orderType: number}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {paymentInfoStore} = useStores();
  return (
    <Tappable
      accessibilityRole="link"
      hitSlop={12}
      onPress={() => {
        paymentInfoStore.setPaymentInfo(payments.map(payment => ({...payment, orderType})));
        navigation.navigate('PaymentInfo');
      }}
      style={styles.payments}
    >
      <View>
        <Text style={styles.count}>{formatMessage({id: 'workbench.fencizhifu', data: payments.length})}</Text>
      </View>
      <Icons name="right" size={14} color={science.fonts.black4} />
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    contract: {
      alignSelf: 'stretch',
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    contractName: {flex: 1, fontSize: 14, color: colors.primary},
    payments: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    count: {fontSize: 14, color: fonts.black2},
  });
