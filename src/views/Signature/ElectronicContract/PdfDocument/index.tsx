import {StyleSheet, Text, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {Icons, Toast} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {outside} from '@/platform/outside';
import {formatMessage} from '@/services/text';
import type {PdfDocumentProps} from './types';

/** Android's web view draws no such documents: the phone's own viewer opens them. */
export function PdfDocument({url, title}: PdfDocumentProps) {
  const styles = useStyles(createStyles);
  async function open() {
    if (!(await outside.open(url))) Toast.show(formatMessage({id: 'components.pdf.noViewer'}));
  }
  return (
    <View style={styles.page}>
      <Icons name="pdffile1" size={72} color={science.colors.fault} />
      <Text style={styles.title}>{title}</Text>
      <AppButton type="primary" plain round onPress={open}>
        {formatMessage({id: 'confirmOrder.contract-inquiry'})}
      </AppButton>
    </View>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-l'],
      padding: paddings['padding-l'],
    },
    title: {textAlign: 'center', fontSize: 16, lineHeight: 24, color: fonts.black1},
  });
