import {PublicApi} from '@/api';
import {FormFrame} from '@/components/FormFrame';
import {InfoList} from '@/components/InfoList';
import {Loaded} from '@/components/Loaded';
import {useApplication} from '@/services/afterSale';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, inMidSentence} from '@/services/text';
import {type BillEntry, BillForm, type BillFormTexts} from '../bill/BillForm';
import {BillOrigin} from '../bill/BillOrigin';
import {BILL_TYPE, BILL_TYPE_RETURN_INVOICE} from '../bill/types';
import type {WarehouseParams} from '../routes';
import {type Application, billableOf, originOf, stockBillOf} from './stockBill';

const FORM_TEXTS: BillFormTexts = {
  heading: 'stockSellStorage.tianxiejibenxinxi',
  linesHeading: 'stockSellStorage.xinzengdanjumingxi',
  hint: 'stockSellStorage.dianjishuru',
  noWarehouse: 'stockSellStorage.qingxuanzeduiyingcangku',
  noTime: 'stockSellStorage.qingxuanze',
  noAbstract: 'stockSellStorage.qingtianxiedanjuzhaiyao',
  noRole: 'stockSellStorage.qingtianxiecangkufuzhairen',
  noLines: 'stockSellStorage.qingxuanzedanjumingxi',
};

type Props = PageProps<WarehouseParams, 'AddBill'>;

/** A warehouse bill for goods that leave or come in with a return or an exchange. */
export default function AddBill({route: {params}}: Props) {
  const {invoicesTypeId, relevanceInvoicesId} = params;
  const type = BILL_TYPE[invoicesTypeId];
  const name = type ? formatMessage({id: type.name}) : '';
  const title = formatMessage({id: 'stockSellStorage.xinzeng', data: inMidSentence(name)});
  const kind = invoicesTypeId === BILL_TYPE_RETURN_INVOICE ? 'refund' : 'exchange';
  const application = useApplication(kind, relevanceInvoicesId);
  if (application.data)
    return <Form title={title} name={name} application={application.data} params={params} />;
  return (
    <FormFrame title={title} isBusy={false}>
      <Loaded of={application}>{() => null}</Loaded>
    </FormFrame>
  );
}

type FormProps = {title: string; name: string; application: Application; params: Props['route']['params']};

function Form({title, name, application, params}: FormProps) {
  const navigation = usePageNavigation();
  const {invoicesTypeId, batch, no, onRefresh} = params;
  const type = BILL_TYPE[invoicesTypeId]!;
  const origin = originOf(application, params);
  const goods = billableOf(application);
  const none = formatMessage({id: 'stockSellStorage.wu'});
  const first: BillEntry = {
    inventoryId: 0,
    inventoryName: '',
    inventoryRole: '',
    transactionTime: Date.now(),
    invoicesAbstract: '',
    lines: [],
  };
  return (
    <BillForm
      title={title}
      typeName={name}
      texts={FORM_TEXTS}
      first={first}
      basis={goods}
      openGoods={(value, onSubmit) =>
        navigation.navigate('SelectGoods', {productData: goods, value, onSubmit})
      }
      send={entry => PublicApi.postWarehouseMobileInvoicesAdd(stockBillOf(params, origin, entry))}
      success={formatMessage({id: 'stockSellStorage.tijiaochenggong'})}
      after={2}
      onRefresh={onRefresh}
    >
      <InfoList
        dataSource={[
          {label: 'stockSellStorage.danjuxinxi', isTitle: true},
          {
            label: formatMessage({id: 'stockSellStorage.pici', data: formatMessage({id: type.batch})}),
            extra: batch || none,
          },
          {label: formatMessage({id: 'stockSellStorage.hao', data: name}), extra: no || none},
        ]}
      />
      <BillOrigin bill={origin} />
    </BillForm>
  );
}
