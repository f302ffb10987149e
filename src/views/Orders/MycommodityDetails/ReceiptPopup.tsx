import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {Icons, Toast} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {science, type Theme, useStyles} from '@/components/theme';
import {addressesOf, type UploadItem, uploadFault} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';

type Props = {
  visible: boolean;
  orderId: number;
  /** The delivery that has come. */
  batchNo?: number;
  onClose: () => void;
  onReceived: () => unknown;
  /** Shows the order as it is now, after a refusal. */
  recheck: () => unknown;
};

/** Confirms that a delivery has come, with a picture of the signed receipt if there is one. */
export function ReceiptPopup({visible, orderId, batchNo, onClose, onReceived, recheck}: Props) {
  const styles = useStyles(createStyles);
  const [pictures, setPictures] = useState<UploadItem[]>([]);
  const [confirm, isSending] = useSave(
    () => {
      if (batchNo === undefined) return undefined;
      const fault = uploadFault(pictures);
      if (fault) return void Toast.show(fault);
      // Without a picture the field stays out.
      const [receiveBill] = addressesOf(pictures);
      return PublicApi.postOrderMobileBuyerValidateReceiveConfirm({orderId, batchNo, receiveBill});
    },
    {
      success: formatMessage({id: 'order.received'}),
      tell() {
        onClose();
        onReceived();
      },
      recheck,
    },
  );
  return (
    <Popup
      useModal
      visible={visible}
      title={formatMessage({id: 'order.shifoushouhuo'})}
      isBusy={isSending}
      onClose={onClose}
      footer={
        <BottomBar
          buttons={[{label: formatMessage({id: 'order.btn.sure'}), loading: isSending, onPress: confirm}]}
        />
      }
    >
      <View style={styles.body}>
        <Text style={styles.label}>{formatMessage({id: 'order.shangchuanghuidao'})}</Text>
        <UploadImage
          fileList={pictures}
          onUploadChange={setPictures}
          label={formatMessage({id: 'order.dianjishang'})}
        >
          <View style={styles.trigger}>
            <Icons name="plus" size={20} color={science.fonts.black3} />
            <Text style={styles.hint}>{formatMessage({id: 'order.dianjishang'})}</Text>
          </View>
        </UploadImage>
      </View>
    </Popup>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {gap: margins['margin-s'], minHeight: 160, padding: paddings['padding-m']},
    label: {fontSize: 14, color: fonts.black1},
    trigger: {
      height: 80,
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xxs'],
      borderRadius: 8,
      backgroundColor: colors.field,
    },
    hint: {fontSize: 12, color: fonts.black3},
  });
