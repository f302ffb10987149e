import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {SwipeToDelete} from '@/components/SwipeToDelete';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {PagedRows} from '@/services/usePagedList';

type Props<Entry> = {
  title: string;
  headerLink?: ReactNode;
  /** Between the header and the entries. */
  tabs?: ReactNode;
  list: PagedRows<Entry>;
  entry: (entry: Entry) => ReactNode;
  /** Without it a tap on an entry does nothing. */
  onChoose?: (entry: Entry) => void;
  onEdit: (entry: Entry) => void;
  onDelete: (entry: Entry) => void;
  addText: string;
  onAdd: () => void;
  /** Said when there is no entry. */
  none: string;
};

/** What a member keeps a list of: a tap chooses an entry, its pencil edits it, a swipe deletes it. */
export function EntryListPage<Entry>(props: Props<Entry>) {
  const {title, headerLink, tabs, list, entry, onChoose, onEdit, onDelete, addText, onAdd, none} = props;
  const styles = useStyles(createStyles);
  return (
    <Page title={title} extraText={headerLink}>
      {tabs}
      <PagedList
        list={list}
        contentStyle={styles.list}
        separator={science.margins['margin-xs']}
        empty={none}
        row={row => (
          <SwipeToDelete onDelete={() => onDelete(row)}>
            <View style={styles.entry}>
              {onChoose ? (
                <Tappable onPress={() => onChoose(row)} style={styles.texts}>
                  {entry(row)}
                </Tappable>
              ) : (
                <View style={styles.texts}>{entry(row)}</View>
              )}
              <Tappable
                accessibilityLabel={formatMessage({id: 'formInfo.btn.edit'})}
                onPress={() => onEdit(row)}
                style={styles.edit}
              >
                <Icons name="edit" size={18} color={science.fonts.black3} />
              </Tappable>
            </View>
          </SwipeToDelete>
        )}
      />
      <BottomBar buttons={[{label: `+ ${addText}`, onPress: onAdd}]} />
    </Page>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs']},
    entry: {flexDirection: 'row', alignItems: 'stretch'},
    texts: {flex: 1, gap: margins['margin-xxs'], padding: paddings['padding-s'], paddingRight: 0},
    edit: {width: 52, minHeight: 64, alignItems: 'center', justifyContent: 'center'},
  });
