import {FlatList, StyleSheet, Text} from 'react-native';
import type {DiallingCode} from '@/api/types/member';
import {designColors, Icons} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  visible: boolean;
  areas: DiallingCode[];
  chosen: DiallingCode | undefined;
  onChoose: (area: DiallingCode) => void;
  onClose: () => void;
};

/** The countries and regions whose phone numbers an account can have. */
export function AreaCodePicker({visible, areas, chosen, onChoose, onClose}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Popup
      useModal
      closeable={false}
      scrolls={false}
      visible={visible}
      title={formatMessage({id: 'components.modemobile.title'})}
      onClose={onClose}
    >
      <FlatList
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        data={areas}
        keyExtractor={({name, code}) => `${name} ${code}`}
        renderItem={({item: area}) => {
          const isChosen = area === chosen;
          return (
            <Tappable
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(area)}
              style={styles.row}
            >
              <Text style={[styles.name, isChosen && styles.chosen]}>{area.name}</Text>
              <Text style={styles.code}>{area.code}</Text>
              {isChosen ? <Icons name="check" size={16} color={styles.chosen.color} /> : null}
            </Tappable>
          );
        }}
      />
    </Popup>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {height: 320},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      minHeight: 48,
      paddingHorizontal: paddings['padding-m'],
    },
    name: {flex: 1, fontSize: 14, color: fonts.black1},
    chosen: {color: designColors.DESIGN_GREEN},
    code: {fontSize: 14, color: fonts.black3},
  });
