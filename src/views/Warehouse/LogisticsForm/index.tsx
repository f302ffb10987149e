import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {FormFrame} from '@/components/FormFrame';
import {Text, Toast, whenValid} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {type FormCard, RowForm} from '@/components/RowForm';
import {science} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {isFigure} from '../isFigure';
import type {WarehouseParams} from '../routes';
import {
  orderOf,
  reopenShipment,
  SHIPMENT_FIGURES,
  type Shipment,
  type ShipmentEntry,
  startShipment,
} from '../shipments';

type Props = PageProps<WarehouseParams, 'AddLogisticsBill'>;

/** Asks a logistics company to carry goods back: a new order, or one that wasn't accepted. */
export default function LogisticsForm({route: {params}}: Props) {
  const {onRefresh} = params;
  const orderId = 'logisticsId' in params ? params.logisticsId : undefined;
  const shipment = useLoaded(() => {
    if (orderId) return reopenShipment(orderId);
    return 'invoicesId' in params ? startShipment(params) : undefined;
  }, [orderId, params]);
  const title = formatMessage({id: 'logistics.wld.add'});
  if (shipment.data) return <Form title={title} {...shipment.data} orderId={orderId} onRefresh={onRefresh} />;
  return (
    <FormFrame title={title} isBusy={false}>
      <Loaded of={shipment}>{() => null}</Loaded>
    </FormFrame>
  );
}

type FormProps = Shipment & {title: string; orderId?: number; onRefresh?: () => void};

function Form({title, parties, entry, objection, orderId = 0, onRefresh}: FormProps) {
  const form = useUnsentForm(entry);
  const [isChoosing, setIsChoosing] = useState(false);
  const providers = useLoaded(() => PublicApi.getLogisticsMobileSelectListMemberCompany(), []);
  const [companyId, companyName] = form.watch(['companyId', 'companyName']);
  const latest = useRef(companyId);
  /** The chosen company, until its settlement way is there. */
  const [chosen, setChosen] = useState<{id: number; name: string}>();

  async function choose({id, name, memberId, roleId}: NonNullable<typeof providers.data>[number]) {
    latest.current = id;
    setChosen({id, name});
    const provider = {memberId: String(memberId), roleId: String(roleId)};
    const reply = await PublicApi.getSettleAccountsPlatformConfigGetSettlementWay(provider).catch(() => null);
    if (latest.current !== id) return;
    setChosen(undefined);
    // Without its settlement way a company isn't taken.
    if (reply?.code !== CODE_SUCCESS) return;
    form.setValue('companyName', name);
    form.setValue('settlementWay', reply.data);
    form.setValue('companyId', id, {shouldValidate: true});
  }

  const [save, isSaving] = useSave(
    (entered: ShipmentEntry) => {
      if (!entered.lines.length) {
        Toast.show(formatMessage({id: 'logistics.ple.wldmx'}));
        return;
      }
      const order = orderOf(orderId, parties, entered);
      return orderId
        ? PublicApi.postLogisticsMobileOrderWaitSubmitUpdate(order)
        : PublicApi.postLogisticsMobileOrderWaitSubmitAdd(order);
    },
    {
      success: formatMessage({id: orderId ? 'logistics.wld.edit' : 'logistics.wld.sub'}),
      tell: onRefresh,
      next: 'back',
      after: 2,
    },
  );

  return (
    <FormFrame title={title} isBusy={isSaving} isWaiting={Boolean(chosen)} onSubmit={whenValid(form, save)}>
      <RowForm
        form={form}
        cards={[
          objection && {
            rows: [
              {
                kind: 'custom',
                label: objection.operatorRoleName,
                children: <Text style={styles.objection}>{objection.remark}</Text>,
              },
            ],
          },
          {
            title: formatMessage({id: 'logistics.info.jb'}),
            rows: [
              {
                name: 'digest',
                label: formatMessage({id: 'logistics.djzy._'}),
                placeholder: formatMessage({id: 'logistics.click.sr'}),
                rules: {required: formatMessage({id: 'logistics.ple.zy'})},
              },
              {
                kind: 'link',
                name: 'companyId',
                label: formatMessage({id: 'logistics.wl.fws'}),
                text: chosen?.name ?? (companyId ? companyName : ''),
                rules: {validate: id => (id ? undefined : formatMessage({id: 'logistics.ple.wlfws'}))},
                onPress: () => setIsChoosing(true),
              },
            ],
          },
          ...entry.lines.map(
            (line, index): FormCard<ShipmentEntry> => ({
              title: line.productName,
              rows: SHIPMENT_FIGURES.map(({name, label, placeholder, missing}) => ({
                kind: 'quantity',
                name: `lines.${index}.${name}`,
                label: formatMessage({id: label}),
                placeholder: formatMessage({id: placeholder}),
                rules: missing && {
                  validate: (text: string) => (isFigure(text) ? undefined : formatMessage({id: missing})),
                },
              })),
            }),
          ),
        ]}
      />
      <ChoiceSheet
        visible={isChoosing}
        title={formatMessage({id: 'logistics.ple_.wlfws'})}
        of={providers}
        option={({id, name}) => ({value: id, label: name})}
        value={chosen?.id ?? companyId}
        confirmText={formatMessage({id: 'logistics.btn.sure'})}
        onChoose={choose}
        onClose={() => setIsChoosing(false)}
      />
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  objection: {flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: science.colors.fault},
});
