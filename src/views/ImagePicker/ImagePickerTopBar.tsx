import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FrameText} from '@/components/FrameText';
import {Button} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

type Props = {
  onFinish: () => void;
  /** Called after going back. */
  handleBack?: () => void;
};

export function ImagePickerTopBar({onFinish, handleBack}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {top} = useSafeAreaInsets();

  function goBack() {
    navigation.goBack();
    handleBack?.();
  }

  return (
    <View style={[styles.bar, {marginTop: top + 8}]}>
      <Button type="info" onPress={goBack}>
        {formatMessage({id: 'other.btn.back'})}
      </Button>
      <FrameText accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'other.pic.sel'})}
      </FrameText>
      <Button type="success" onPress={onFinish}>
        {formatMessage({id: 'other.btn.sure'})}
      </Button>
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      minHeight: 40,
      marginHorizontal: 8,
      marginBottom: margins['margin-s'],
    },
    title: {fontSize: 16, fontWeight: '500', color: fonts.black1},
  });
