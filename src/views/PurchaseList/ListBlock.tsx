import {observer} from 'mobx-react-lite';
import {View} from 'react-native';
import type {ListLine} from '@/services/order/shops';
import {useFollowing} from '@/services/useFollowing';
import {useStores} from '@/stores';
import {ActivityTip} from './ActivityTip';
import {BLOCK_RULES, type Block} from './blocks';
import {LineRow} from './LineRow';
import {useList, useWatched} from './ListContext';
import {useLineActions} from './useLineActions';

/** Lines that belong together, between the activities that they are sold under. */
export const ListBlock = observer(function ListBlock({shopKey, block}: {shopKey: string; block: Block}) {
  const {purchaseOrderStore} = useStores();
  const [showsLadders, setShowsLadders] = useFollowing(purchaseOrderStore.isExpandedAll);
  const list = useList();
  const act = useLineActions();
  const {kind, ids} = block;

  const collect = (line: ListLine) =>
    act({
      send: () => list.calls?.collect(line),
      busy: 'payOrder.collection',
      success: 'payOrder.collection-success',
    });
  const remove = (line: ListLine) =>
    act({
      send: () => list.calls?.remove([line.id]),
      busy: 'payOrder.deleteing',
      success: 'payOrder.deleteing-success',
      onDone: () => (BLOCK_RULES[kind].belongsTogether ? list.load() : list.drop(line)),
    });

  return (
    <View>
      <Tips shopKey={shopKey} ids={ids} isFirst />
      {ids.map(id => (
        <LineRow
          key={id}
          shopKey={shopKey}
          id={id}
          kind={kind}
          showsLadder={showsLadders}
          onToggleLadder={() => setShowsLadders(!showsLadders)}
          onCollect={collect}
          onDelete={remove}
        />
      ))}
      <Tips shopKey={shopKey} ids={ids} />
    </View>
  );
});

/** The activity that counts most stands above the lines, the others below. */
const Tips = observer(function Tips({shopKey, ids, isFirst = false}: TipsProps) {
  const lines = useWatched(
    ({shops}) => ids.flatMap(id => shops[shopKey]?.commodity.find(line => line.id === id) ?? []),
    [shopKey, ids],
  );
  if (!lines.length) return null;
  const {topActivityDetail, activityDetails = []} = lines[0];
  const activities = isFirst ? [topActivityDetail] : activityDetails;
  return activities.flatMap(activity =>
    activity?.activityId ? (
      <ActivityTip key={activity.activityId} activity={activity} lines={lines} isFirst={isFirst} />
    ) : (
      []
    ),
  );
});

type TipsProps = {shopKey: string; ids: number[]; isFirst?: boolean};
