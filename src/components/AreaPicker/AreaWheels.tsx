import {StyleSheet, View} from 'react-native';
import {Wheel} from '@/components/kit';
import {LoadMore} from '@/components/LoadMore';
import {Popup} from '@/components/Popup';
import {SheetHead} from '@/components/SheetHead';
import type {AreaLevel} from '@/services/deliveryTo';
import {formatMessage} from '@/services/text';
import type {AreaLevels} from './levels';
import {useAreaWheels} from './useAreaWheels';

type Props = {
  visible: boolean;
  levels: AreaLevels;
  /** Where the wheels start; without it at the first area of each level. */
  value?: AreaLevel[];
  onChoose: (area: AreaLevel[]) => void;
  /** Also after a choice. */
  onClose: () => void;
  title?: string;
};

const NO_AREA: AreaLevel[] = [];
const LABELS = [1, 2, 3, 4] as const;

/** A sheet that asks for an area with a turning column for each level, and takes it when confirmed. */
export function AreaWheels({visible, levels, value = NO_AREA, onChoose, onClose, title}: Props) {
  const {columns, phase, chosen, turn, retry} = useAreaWheels(levels, value, visible);

  function confirm() {
    // What stands below a column that has just been turned is on its way.
    if (phase !== 'ready') return;
    if (chosen.length) onChoose(chosen);
    onClose();
  }

  return (
    <Popup
      useModal
      scrolls={false}
      visible={visible}
      onClose={onClose}
      head={
        <SheetHead
          title={title ?? formatMessage({id: 'member.btn.sel_address'})}
          onCancel={onClose}
          onConfirm={confirm}
        />
      }
    >
      <Wheel
        columns={levels.map((_, level) => ({
          label: formatMessage({id: `components.areaPicker.level.${LABELS[level]}`}),
          options: columns[level]?.areas.map(({name}) => name) ?? [],
          chosen: columns[level]?.chosen ?? 0,
        }))}
        onTurn={turn}
      />
      <View style={styles.state}>
        {phase !== 'ready' && (
          <LoadMore loading={phase === 'loading'} onRetry={phase === 'failed' ? retry : undefined} />
        )}
      </View>
    </Popup>
  );
}

// Its place is kept, so that the wheels stand still while they are filled.
const styles = StyleSheet.create({state: {height: 44, justifyContent: 'center'}});
