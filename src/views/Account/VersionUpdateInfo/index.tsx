import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {PublicApi} from '@/api';
import {Header} from '@/components/Header';
import {RichText} from '@/components/RichText';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import type {LoginParams} from '../../Login/routes';

/** What is new in a version of the app. */
export default function VersionUpdateInfo({route}: PageProps<LoginParams, 'VersionUpdateInfo'>) {
  const styles = useStyles(createStyles);
  const {width} = useWindowDimensions();
  const {id} = route.params;
  const [notes, setNotes] = useState<string>();

  useEffect(() => {
    let isWanted = true;
    PublicApi.getManageMobileAppVersionFind({id: String(id)})
      .then(({code, data}) => {
        if (isWanted && code === CODE_SUCCESS) setNotes(data?.content);
      })
      // The request layer has told of it; the page stays empty.
      .catch(() => undefined);
    return () => {
      isWanted = false;
    };
  }, [id]);

  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'versionUpdateInfo.banbengengxin'})} />
      <ScrollView contentContainerStyle={styles.content}>
        <RichText html={notes} width={width - 2 * MARGIN} />
      </ScrollView>
    </View>
  );
}

const MARGIN = 12;

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.background},
    content: {padding: MARGIN},
  });
