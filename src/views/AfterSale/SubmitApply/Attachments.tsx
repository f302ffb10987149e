import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {SectionCard} from '@/components/SectionCard';
import {science, type Theme, useStyles} from '@/components/theme';
import type {UploadItem} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';
import {formatMessage} from '@/services/text';

const MOST = 5;

type Props = {files: UploadItem[]; onChange?: (files: UploadItem[]) => void};

/** The files that prove what is wrong, to look at or to change. */
export function Attachments({files, onChange}: Props) {
  const styles = useStyles(createStyles);
  const upload = formatMessage({id: 'shop.appendix.upload'});
  return (
    <SectionCard ribbon={Boolean(onChange)} title={formatMessage({id: 'shop.appendix.bed'})}>
      {onChange || files.length > 0 ? (
        <UploadImage
          listType="text"
          fileList={files}
          // Who only looks at the files is offered no more of them.
          maxCount={onChange ? MOST : files.length}
          disabled={!onChange}
          label={upload}
          onUploadChange={onChange}
        >
          <View style={styles.upload}>
            <Icons name="plus" size={18} color={science.fonts.black2} />
            <Text style={styles.text}>{upload}</Text>
          </View>
        </UploadImage>
      ) : (
        <Nothing />
      )}
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    upload: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    text: {fontSize: 14, color: fonts.black1},
  });
