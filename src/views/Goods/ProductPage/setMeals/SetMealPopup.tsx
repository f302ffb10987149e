import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {PublicApi} from '@/api';
import type {ActivityQuery, SetMeal} from '@/api/types/marketing';
import {Loaded} from '@/components/Loaded';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {dispatch} from '@/services/navigation';
import {setMealBatch} from '@/services/order/batches';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useSecondTap} from '@/services/useSecondTap';
import {useStores} from '@/stores';
import {SetMealItem} from './SetMealItem';

type Props = {question: ActivityQuery; visible: boolean; onClose: () => void};

/** All set meals with the goods, each to be put into the purchase list as a whole. */
export function SetMealPopup({question, visible, onClose}: Props) {
  const styles = useStyles(createStyles);
  const {height} = useWindowDimensions();
  return (
    <Popup
      useModal
      scrolls={false}
      title={formatMessage({id: 'stocksSourcing.youhuitaocan'})}
      visible={visible}
      onClose={onClose}
    >
      <ScrollView
        style={[styles.list, {height: Math.floor((height * 2) / 3)}]}
        contentContainerStyle={styles.meals}
      >
        <Meals question={question} />
      </ScrollView>
    </Popup>
  );
}

/** They are made anew, and asked for, each time that the panel opens. */
const Meals = observer(function Meals({question}: {question: ActivityQuery}) {
  const {userStore} = useStores();
  const {shopId, activityId, belongType, skuId} = question;
  const meals = useLoaded(
    () => PublicApi.postMarketingMobileActivityGoodsSetmealList({shopId, activityId, belongType, skuId}),
    [shopId, activityId, belongType, skuId],
  );
  const unlessSecondTap = useSecondTap();
  const [add, , adding] = useSave(
    async (meal: SetMeal) => {
      if (userStore.userInfo) {
        return unlessSecondTap(String(meal.groupNo), () =>
          PublicApi.postSearchMobileShopPurchaseSavePurchaseBatch({purchaseBatchList: setMealBatch(meal)}),
        );
      }
      dispatch('Login');
      return undefined;
    },
    {
      success: formatMessage({id: 'stocksSourcing.packages.add.success'}),
      keyOf: ({groupNo}) => groupNo,
    },
  );
  return (
    <Loaded of={meals}>
      {rows =>
        rows.map(meal => (
          <SetMealItem
            key={meal.groupNo}
            meal={meal}
            isAdding={adding.has(meal.groupNo)}
            onAdd={() => add(meal)}
          />
        ))
      }
    </Loaded>
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {flexShrink: 1, backgroundColor: colors.border},
    meals: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-s']},
  });
