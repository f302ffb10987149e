import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import type {ShopProfile} from '@/api/types/mall';
import {AppButton} from '@/components/AppButton';
import {Empty} from '@/components/Empty';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useOpenGoods} from './useOpenGoods';

/** Stands for the blocks of a shop that has laid out none: its goods are there all the same. */
export const PlainShop = observer(function PlainShop({shop}: {shop: ShopProfile}) {
  const styles = useStyles(createStyles);
  const openGoods = useOpenGoods(shop);
  return (
    <View style={styles.notice}>
      <Empty description={formatMessage({id: 'shop.home.plain'})} />
      <AppButton round type="primary" onPress={() => openGoods()}>
        {formatMessage({id: 'payOrder.jump-stroll'})}
      </AppButton>
    </View>
  );
});

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    notice: {alignItems: 'center', gap: margins['margin-s'], paddingBottom: paddings['padding-l']},
  });
