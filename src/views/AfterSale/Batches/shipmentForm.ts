import type {UseFormReturn} from 'react-hook-form';
import type {FormCard} from '@/components/RowForm';
import {usePageNavigation} from '@/services/navigation';
import {DELIVERY_TYPE_LOGISTICS, DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import {formatMessage, joinTexts} from '@/services/text';
import {limitByte} from '@/services/utilities';

export type ShipmentForm = {
  address: string;
  day: number;
  company: string;
  /** The company is in no list; the buyer types its name. */
  isUnlisted: boolean;
  companyName: string;
  number: string;
};

export const emptyShipment = (): ShipmentForm => ({
  address: '',
  day: Date.now(),
  company: '',
  isUnlisted: false,
  companyName: '',
  number: '',
});

const MOST_BYTES = 40;

/** From where, when and by whom the goods go. Only when they go by logistics the buyer has to say by whom. */
export function useShipmentRows(
  form: UseFormReturn<ShipmentForm>,
  deliveryType?: number,
): FormCard<ShipmentForm> {
  const navigation = usePageNavigation();
  const {address, company, isUnlisted} = form.watch();
  // Read while rendering, as the form keeps it up to date only then.
  const {isSubmitted} = form.formState;
  const isPickedUp = deliveryType === DELIVERY_TYPE_SELF_PICKUP;
  const needs = (message: string) => (deliveryType === DELIVERY_TYPE_LOGISTICS ? message : undefined);
  const clickToType = formatMessage({id: 'shop.info.click'});
  const enter = <Name extends keyof ShipmentForm>(name: Name, value: ShipmentForm[Name]) =>
    form.setValue(name, value as never, {shouldDirty: true, shouldValidate: isSubmitted});

  return {
    title: formatMessage({id: 'shop.info.retreat'}),
    rows: [
      {
        kind: 'link',
        name: 'address',
        label: formatMessage({id: 'shop.send.address'}),
        text: address,
        rules: {required: formatMessage({id: 'shop.ple.address'})},
        onPress: () =>
          navigation.navigate('AddressList', {
            active: '1',
            addressList: ({provinceName, cityName, districtName, address: street, shipperName, phone}) =>
              enter(
                'address',
                [joinTexts(provinceName, cityName, districtName, street), shipperName, phone].join(' '),
              ),
          }),
      },
      {
        kind: 'date',
        name: 'day',
        label: formatMessage({id: 'shop.send.time'}),
        rules: {required: formatMessage({id: 'shop.ple.time'})},
      },
      !isPickedUp && {
        kind: 'link',
        name: 'company',
        label: formatMessage({id: 'shop.send.company'}),
        text: isUnlisted ? formatMessage({id: 'shop.logistics.other'}) : company,
        rules: {required: needs(formatMessage({id: 'shop.ple.logistics'}))},
        onPress: () =>
          navigation.navigate('ChooseLogisticsCompany', {
            defaultValue: company,
            onCallback({name, key}) {
              enter('company', name);
              enter('isUnlisted', Boolean(key));
            },
          }),
      },
      !isPickedUp &&
        isUnlisted && {
          name: 'companyName',
          label: formatMessage({id: 'shop.send.companyName'}),
          placeholder: clickToType,
          rules: {
            required: needs(formatMessage({id: 'shop.ple.companyName'})),
            validate: (name: string) => needs(limitByte(name, {maxByte: MOST_BYTES})) || undefined,
          },
        },
      !isPickedUp && {
        name: 'number',
        label: formatMessage({id: 'shop.send.parcel'}),
        placeholder: clickToType,
        rules: {required: needs(formatMessage({id: 'shop.ple.sendNum'}))},
      },
    ],
  };
}
