import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {FilterGroup, type FilterValue} from './FilterGroup';
import {Sheet, type SheetProps} from './Sheet';

export type OptionGroup = {
  key: string;
  title: string;
  options: {name: string; value: FilterValue}[] | null | undefined;
  /** Shows only when more filters are asked for. */
  isFolded?: boolean;
};

/** The chosen option of each group, by the group's key. */
export type Choice = Partial<Record<string, FilterValue>>;

type Props = Omit<SheetProps, 'children'> & {
  groups: OptionGroup[];
  chosen: Choice;
  onChoose: (group: string, value: FilterValue) => void;
  onReset: () => void;
  onConfirm: () => void;
};

/** Groups of options, one to choose from each. Nothing counts before it is confirmed. */
export function Groups({groups, chosen, onChoose, onReset, onConfirm, ...sheet}: Props) {
  const styles = useStyles(createStyles);
  const [showsAll, setShowsAll] = useState(false);
  const shown = showsAll ? groups : groups.filter(({isFolded}) => !isFolded);

  function confirm() {
    setShowsAll(false);
    onConfirm();
  }

  return (
    <Sheet {...sheet}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.groups}>
        {shown.map(({key, title, options}) => (
          <FilterGroup
            key={key}
            title={title}
            dataSource={options}
            value={chosen[key]}
            onClick={value => onChoose(key, value)}
          />
        ))}
        {shown.length < groups.length && (
          <Tappable onPress={() => setShowsAll(true)} style={styles.more}>
            <Text style={styles.moreText}>{formatMessage({id: 'order.btn.moreSel'})}</Text>
          </Tappable>
        )}
        <View style={styles.gap} />
      </ScrollView>
      <View style={styles.buttons}>
        <Tappable onPress={onReset} style={styles.button}>
          <FrameText style={styles.buttonText}>
            {formatMessage({id: 'components.filterModal.statusFilterModal.button.1'})}
          </FrameText>
        </Tappable>
        <Tappable onPress={confirm} style={[styles.button, styles.confirm]}>
          <FrameText style={[styles.buttonText, styles.confirmText]}>
            {formatMessage({id: 'components.filterModal.statusFilterModal.button.2'})}
          </FrameText>
        </Tappable>
      </View>
    </Sheet>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    groups: {maxHeight: 400, flexShrink: 1, paddingHorizontal: paddings['padding-s']},
    more: {minHeight: 44, alignItems: 'center', justifyContent: 'center', marginTop: margins['margin-xs']},
    moreText: {fontSize: 13, color: fonts.black3},
    gap: {height: paddings['padding-m']},
    buttons: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.border},
    button: {flex: 1, height: 48, alignItems: 'center', justifyContent: 'center'},
    buttonText: {fontSize: 16, color: fonts.black1},
    confirm: {backgroundColor: colors.primary},
    confirmText: {color: '#FFFFFF'},
  });
