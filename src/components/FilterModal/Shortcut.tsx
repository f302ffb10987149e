import {ScrollView, StyleSheet} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {type AppParams, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {FilterGroup} from './FilterGroup';
import {Sheet, type SheetProps} from './Sheet';

/** A list that can be reached from its siblings. It opens without parameters. */
export type ShortcutEntry = {name: TextId; path: keyof AppParams};

type Props = Omit<SheetProps, 'children'> & {
  dataSource: ShortcutEntry[];
  /** The list that is on screen. */
  current: keyof AppParams;
  tV?: string;
};

/** The ways from one worklist to its siblings. */
export function Shortcut({dataSource, current, renderHeaderComponent, visible, onClose}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();

  function open(path: keyof AppParams) {
    if (path === current) return;
    // Who comes back finds the list, not the way that he took.
    onClose?.();
    (navigation.navigate as (code: string) => void)(path);
  }

  return (
    <Sheet renderHeaderComponent={renderHeaderComponent} visible={visible} onClose={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.lists}>
        <FilterGroup
          dataSource={dataSource.map(({name, path}) => ({name: formatMessage({id: name}), value: path}))}
          value={current}
          onClick={open}
        />
      </ScrollView>
    </Sheet>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    lists: {
      maxHeight: 400,
      paddingHorizontal: paddings['padding-s'],
      paddingBottom: paddings['padding-s'],
    },
  });
