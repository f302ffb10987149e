import {StyleSheet, Text, View} from 'react-native';
import type {GoodsToComment} from '@/api/types/member';
import {AppButton} from '@/components/AppButton';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {data: GoodsToComment; onEvaluate: () => void};

/** Goods of a finished order that the member has not commented on. */
export function WaitEvaluateItem({data: {logo, name}, onEvaluate}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <PreviewImage source={logo} width={80} height={80} />
      <View style={styles.side}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <View style={styles.action}>
          <AppButton plain round type="primary" size="small" onPress={onEvaluate}>
            {formatMessage({id: 'evaluatingManage.Evaluation.write'})}
          </AppButton>
        </View>
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.card,
    },
    side: {flex: 1, justifyContent: 'space-between'},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    action: {alignSelf: 'flex-end'},
  });
