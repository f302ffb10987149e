import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Popup} from '@/components/Popup';
import {formatMessage} from '@/services/text';
import {useUnlessClosed} from '@/services/useUnlessClosed';
import {AreaSteps, type AreaStepsProps} from './AreaSteps';

export {AreaWheels} from './AreaWheels';
export {ADDRESS_AREAS, type AreaLevels, DELIVERY_AREAS, MEMBER_AREAS} from './levels';
export {AreaSteps, type AreaStepsProps};

type Props = AreaStepsProps & {
  visible: boolean;
  /** Also after a choice. */
  onClose: () => void;
  title?: string;
};

/**
 * A sheet that asks for an area level by level. The owner keeps the answer, one to four levels: `areaFields` turns them
 * into the fields of an address, `areaLevels` reads them from one. It stays as it was left until the owner goes.
 */
export function AreaPicker({visible, onClose, title, onChoose, ...steps}: Props) {
  // Nothing is asked for a picker that nobody opens.
  const [wasOpened, setWasOpened] = useState(visible);
  if (visible && !wasOpened) setWasOpened(true);
  const unlessClosed = useUnlessClosed(visible);
  return (
    <Popup
      useModal
      scrolls={false}
      visible={visible}
      onClose={onClose}
      title={title ?? formatMessage({id: 'common.xuanzdiz'})}
    >
      <View style={styles.content}>
        {wasOpened && (
          <AreaSteps
            {...steps}
            onChoose={unlessClosed(area => {
              onChoose(area);
              onClose();
            })}
          />
        )}
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({content: {height: 360, flexShrink: 1}});
