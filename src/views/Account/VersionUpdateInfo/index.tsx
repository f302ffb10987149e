import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {PublicApi} from '@/api';
import {Header} from '@/components/Header';
import {Loaded} from '@/components/Loaded';
import {RichText} from '@/components/RichText';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {AccountParams} from '../routes';

/** What is new in a version of the app. */
export default function VersionUpdateInfo({route}: PageProps<AccountParams, 'VersionUpdateInfo'>) {
  const styles = useStyles(createStyles);
  const {width} = useWindowDimensions();
  const {id} = route.params;
  const version = useLoaded(() => PublicApi.getManageMobileAppVersionFind({id: String(id)}), [id]);

  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'versionUpdateInfo.banbengengxin'})} />
      <Loaded of={version} isEmpty={({content}) => !content}>
        {({content}) => (
          <ScrollView contentContainerStyle={styles.content}>
            <RichText html={content} width={width - 2 * MARGIN} />
          </ScrollView>
        )}
      </Loaded>
    </View>
  );
}

const MARGIN = 12;

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.background},
    content: {padding: MARGIN},
  });
