import {useWatch} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {InquirySupplier} from '@/api/types/inquiry';
import {BottomBar} from '@/components/BottomBar';
import {sendOnce} from '@/components/Dialog/sendOnce';
import {InputScrollView, Toast, whenValid} from '@/components/kit';
import {type FormCard, RowForm} from '@/components/RowForm';
import {uploadFault} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';
import {usePageNavigation} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {ADD_INQUIRY, EDIT_INQUIRY_PRODUCT, removeAsyncStorage, setAsyncStorage} from '@/services/storage';
import {formatMessage, joinTexts, type TextId} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsentForm} from '@/services/useUnsentForm';
import {limitByte} from '@/services/utilities';
import {GoodsLines} from '../../document';
import type {DocumentParams} from '../../documentParams';
import {OVERLAP, Promises} from './Promises';
import {chosenLines, type RfqSource, type RfqValues, rfqBody, valuesOf} from './rfqValues';

const MAX_SUMMARY = 60;
const MAX_PICTURES = 5;

const text = (id: TextId, data?: number) => formatMessage({id, data});

const tooLong = (summary: string) => {
  const message = limitByte(summary, {maxByte: MAX_SUMMARY});
  return message && text('workbench.xunjiazhaiyao') + message;
};

type Props = Partial<DocumentParams> & {source: RfqSource};

export function RfqForm({source, id, refresh}: Props) {
  const navigation = usePageNavigation();
  // New requests are told apart by their goods.
  const request = id ?? source.inquiryListProductRequests?.map(({productId}) => productId).join();
  const form = useUnsentForm(valuesOf(source), {name: String(request), basis: source});
  const {setValue, control} = form;
  const [lines, terms, enclosures, fullAddress] = useWatch({
    control,
    name: ['lines', 'terms', 'enclosures', 'fullAddress'],
  });
  const chosen = chosenLines(lines);
  const filled = Object.values(terms).filter(Boolean).length;

  const [save, isSending] = useSave<unknown, [RfqValues]>(
    (values): Promise<ApiReply<unknown> | undefined> | undefined => {
      const fault = uploadFault(values.enclosures);
      if (fault) return void Toast.show(fault);
      const body = rfqBody(values, {...source, id});
      if (id) return PublicApi.postTransactionMobileInquiryListUpdate(body);
      const {memberName, memberId, memberRoleId, memberRoleName} = source as InquirySupplier;
      const supplier = {memberName, memberId, memberRoleId, memberRoleName};
      return sendOnce(() => PublicApi.postTransactionMobileInquiryListAdd({...body, ...supplier}), {
        content: body,
        look: () => navigation.navigate('AddRfq'),
      });
    },
    id
      ? {success: text('workbench.xiugaichenggong'), tell: refresh, next: 'back'}
      : {
          tell: () => removeAsyncStorage(ADD_INQUIRY),
          next: newId => navigation.replace('EditRfqSubmitSuccess', {id: Number(newId)}),
        },
  );

  async function chooseGoods() {
    const failure = await setAsyncStorage(EDIT_INQUIRY_PRODUCT, lines);
    if (failure) Toast.show(String(failure));
    else navigation.navigate('EditRfqOrderProduct', {onConfirm: changed => setValue('lines', changed)});
  }

  const chooseAddress = () =>
    navigation.navigate('AddressList', {
      addressList({provinceName, cityName, districtName, address, id: addressId}) {
        setValue('fullAddress', joinTexts(provinceName, cityName, districtName, address));
        setValue('fullAddressId', addressId);
      },
    });

  const count = text('workbench.yixuanzejianshang', chosen.length);
  const goods: FormCard<RfqValues> = {
    title: text('workbench.xunjiashangpin'),
    head: <GoodsLines withPictures goods={chosen} />,
    rows: [
      // The goods of a stored request stay as they are.
      !id && {
        kind: 'link',
        name: 'lines',
        label: count,
        placeholder: text('workbench.xiugai'),
        onPress: chooseGoods,
      },
    ],
  };

  return (
    <>
      <InputScrollView>
        {!id && <Promises />}
        <View style={!id && styles.overlapping}>
          <RowForm
            form={form}
            cards={[
              {
                title: text('workbench.jibenxinxi'),
                rows: [
                  Boolean(source.memberName) && {
                    kind: 'custom',
                    label: text('workbench.beixunjiahuiyuan'),
                    children: source.memberName,
                  },
                  {
                    name: 'details',
                    label: text('workbench.xunjiazhaiyao'),
                    placeholder: text('workbench.qingshuruxunjia_'),
                    rules: {validate: tooLong},
                  },
                ],
              },
              lines.length > 0 && goods,
              {
                title: text('workbench.tianxiejiaoyitiao'),
                rows: [
                  {
                    kind: 'date',
                    mode: 'datetime',
                    name: 'deliveryTime',
                    label: text('workbench.jiaofushijian'),
                    placeholder: text('workbench.qingxuanze'),
                    minDate: new Date(),
                  },
                  {
                    kind: 'link',
                    name: 'fullAddress',
                    label: text('workbench.jiaofudizhi'),
                    placeholder: text('workbench.qingxuanze'),
                    text: fullAddress,
                    onPress: chooseAddress,
                  },
                  {
                    kind: 'date',
                    mode: 'datetime',
                    name: 'quotationAsTime',
                    label: text('workbench.baojiajiezhishi'),
                    placeholder: text('workbench.qingxuanze'),
                    minDate: new Date(),
                  },
                ],
              },
              {
                rows: [
                  {
                    kind: 'link',
                    name: 'terms',
                    label: text('workbench.qitatiaojian'),
                    placeholder: text('workbench.dianjitianxie'),
                    text: filled ? text('workbench.yitianxiang', filled) : '',
                    onPress: () =>
                      navigation.navigate('EditRfqOtherInfo', {
                        request,
                        other: terms,
                        getOtherInputText: changed => setValue('terms', changed),
                      }),
                  },
                ],
              },
              {
                title: text('workbench.fujian(xuantian'),
                head: (
                  <UploadImage
                    fileList={enclosures}
                    maxCount={MAX_PICTURES}
                    onUploadChange={changed => setValue('enclosures', changed)}
                  />
                ),
                rows: [],
              },
            ]}
          />
        </View>
      </InputScrollView>
      <BottomBar
        buttons={[{label: text('workbench.tijiao'), loading: isSending, onPress: whenValid(form, save)}]}
      />
    </>
  );
}

const styles = StyleSheet.create({overlapping: {marginTop: -OVERLAP}});
