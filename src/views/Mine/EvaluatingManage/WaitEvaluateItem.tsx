import {StyleSheet, View} from 'react-native';
import type {GoodsToComment} from '@/api/types/member';
import {AppButton} from '@/components/AppButton';
import {PictureCard} from '@/components/PictureCard';
import {formatMessage} from '@/services/text';

type Props = {data: GoodsToComment; onEvaluate: () => void};

/** Goods of a finished order that the member has not commented on. */
export function WaitEvaluateItem({data: {logo, name}, onEvaluate}: Props) {
  return (
    <PictureCard picture={logo} width={80} name={name}>
      <View style={styles.action}>
        <AppButton plain round type="primary" size="small" onPress={onEvaluate}>
          {formatMessage({id: 'evaluatingManage.Evaluation.write'})}
        </AppButton>
      </View>
    </PictureCard>
  );
}

const styles = StyleSheet.create({action: {alignSelf: 'flex-end'}});
