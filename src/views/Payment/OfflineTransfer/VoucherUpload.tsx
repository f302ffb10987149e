import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {science, type Theme, useStyles} from '@/components/theme';
import type {UploadItem} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';
import {formatMessage} from '@/services/text';

/** Takes one picture of the bank's receipt. */
export function VoucherUpload({onUploadChange}: {onUploadChange: (items: UploadItem[]) => void}) {
  const styles = useStyles(createStyles);
  const [items, setItems] = useState<UploadItem[]>([]);

  function change(next: UploadItem[]) {
    setItems(next);
    onUploadChange(next);
  }

  return (
    <SectionCard title={formatMessage({id: 'offlineTransfer.xianxiazhuanzhangpingzheng'})}>
      <UploadImage fileList={items} onUploadChange={change} maxCount={1}>
        {!items.length && (
          <View style={styles.add}>
            <Icons name="plus" size={24} color={science.fonts.black3} />
            <Text style={styles.label}>{formatMessage({id: 'offlineTransfer.dianjishangchuan'})}</Text>
          </View>
        )}
      </UploadImage>
    </SectionCard>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    add: {
      width: 88,
      height: 88,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    label: {fontSize: 12, color: fonts.black3},
  });
