import {Text, View} from 'react-native';
import {type IconName, Icons} from '@/components/kit';
import {LoadMore} from '@/components/LoadMore';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import type {UploadItem} from '@/components/Upload';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

const ICONS: Record<string, IconName | undefined> = {
  jpg: 'picture',
  jpeg: 'picture',
  png: 'picture',
  doc: 'wordfile1',
  docx: 'wordfile1',
  pdf: 'pdffile1',
};

type Props = {item: UploadItem; onPress?: () => void; onRemove?: () => void};

/** A file by its name, with what can be done with it. */
export function FileRow({item, onPress, onRemove}: Props) {
  const styles = useStyles(createStyles);
  const remove = onRemove && (
    <Action name="delete" label={formatMessage({id: 'shop.btn.del'})} onPress={onRemove} />
  );
  if (item.status === 'ready') {
    return (
      <View style={styles.file}>
        <LoadMore
          loading
          text={formatMessage({id: 'components.uploadImage.zhengzaishangchuan'})}
          customStyle={styles.sending}
        />
        {remove}
      </View>
    );
  }
  const icon = ICONS[item.fileName.split('.').at(-1)?.toLowerCase() ?? ''];
  const isFailed = item.status === 'error';
  return (
    <View style={styles.file}>
      {icon && <Icons name={icon} size={16} />}
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.fileName}>
        {item.fileName}
      </Text>
      {isFailed ? (
        <Tappable hitSlop={{top: 15, bottom: 15}} disabled={!onPress} onPress={onPress}>
          <Text style={styles.failed}>{formatMessage({id: 'components.upload.failed'})}</Text>
        </Tappable>
      ) : (
        <Action name="eyeo" label={formatMessage({id: 'components.previewImage.view'})} onPress={onPress} />
      )}
      {remove}
    </View>
  );
}

/** A glyph in a touch area that ends where the next one begins. */
function Action({name, label, onPress}: {name: IconName; label: string; onPress?: () => void}) {
  const styles = useStyles(createStyles);
  return (
    <Tappable accessibilityLabel={label} disabled={!onPress} onPress={onPress} style={styles.fileAction}>
      <Icons name={name} size={16} />
    </Tappable>
  );
}
