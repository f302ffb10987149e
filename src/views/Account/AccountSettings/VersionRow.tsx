import {StyleSheet, Text, View} from 'react-native';
import {CellItem} from '@/components/Cell';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useVersionUpdate} from '@/services/useVersionUpdate';

/** The installed version; leads to what is new in the newest one. */
export function VersionRow() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {id, isNew, currentVersion} = useVersionUpdate();
  const value = (
    <View style={styles.value}>
      {isNew && <TagLabel type="primary" mode="inner" name={formatMessage({id: 'formInfo.info.new'})} />}
      <Text style={styles.version}>{currentVersion}</Text>
    </View>
  );
  return (
    <CellItem
      title={formatMessage({id: 'formInfo.info.version'})}
      value={value}
      hasArrow={id !== undefined}
      clickable={id !== undefined}
      onPress={() => id !== undefined && navigation.navigate('VersionUpdateInfo', {id})}
    />
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    value: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    version: {fontSize: 14, color: fonts.black3},
  });
