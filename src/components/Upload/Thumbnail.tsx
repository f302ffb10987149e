import type {ReactNode} from 'react';
import {type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Spinner} from '@/components/kit';
import {ProgressiveImage} from '@/components/PreviewImage/ProgressiveImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {UploadItem} from './uploadItem';

type Props = {
  item: UploadItem;
  size: DimensionValue;
  /** What a tap on a stored picture does. */
  label: string;
  /** What a tap on a failed picture does. */
  failedHint?: string;
  onPress?: () => void;
  /** In place of the square of `size`. */
  style?: StyleProp<ViewStyle>;
  /** Over the picture, for example its remove mark. */
  children?: ReactNode;
};

/** A picture of an upload list with its state: on its way, stored or failed. */
export function Thumbnail({item, size, label, failedHint, onPress, style, children}: Props) {
  const styles = useStyles(createStyles);
  const box = style ?? {width: size, height: size};
  const isFailed = item.status === 'error';
  const failed = formatMessage({id: 'components.upload.failed'});
  const spoken = {
    ready: formatMessage({id: 'components.uploadImage.zhengzaishangchuan'}),
    done: label,
    error: [failed, failedHint].filter(Boolean).join(' '),
  };
  return (
    <View>
      <Tappable
        accessibilityLabel={spoken[item.status]}
        aria-busy={item.status === 'ready'}
        disabled={!onPress}
        onPress={onPress}
        style={[styles.picture, box]}
      >
        <ProgressiveImage fullSource={{uri: item.uri}} style={styles.fill} />
        {item.status === 'ready' && (
          <View style={[styles.state, styles.waiting]}>
            <Spinner />
          </View>
        )}
        {isFailed && (
          <View style={[styles.state, styles.failed]}>
            <FrameText style={styles.failedText}>{failed}</FrameText>
            {failedHint && <FrameText style={styles.failedText}>{failedHint}</FrameText>}
          </View>
        )}
      </Tappable>
      {children}
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    picture: {borderRadius: 4, overflow: 'hidden', backgroundColor: colors.field},
    fill: {width: '100%', height: '100%'},
    state: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
    waiting: {backgroundColor: 'rgba(255, 255, 255, 0.7)'},
    failed: {paddingHorizontal: 4, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
    failedText: {fontSize: 12, textAlign: 'center', color: '#FFFFFF'},
  });
