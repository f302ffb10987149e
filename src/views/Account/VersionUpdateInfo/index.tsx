import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {PublicApi} from '@/api';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {RichText} from '@/components/RichText';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {AccountParams} from '../routes';

/** What is new in a version of the app. */
export default function VersionUpdateInfo({route}: PageProps<AccountParams, 'VersionUpdateInfo'>) {
  const {width} = useWindowDimensions();
  const {id} = route.params;
  const version = useLoaded(() => PublicApi.getManageMobileAppVersionFind({id: String(id)}), [id]);

  return (
    <Page isWhite title={formatMessage({id: 'versionUpdateInfo.banbengengxin'})}>
      <Loaded of={version} isEmpty={({content}) => !content}>
        {({content}) => (
          <ScrollView contentContainerStyle={styles.content}>
            <RichText html={content} width={width - 2 * MARGIN} />
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

const MARGIN = 12;

const styles = StyleSheet.create({
  content: {padding: MARGIN},
});
