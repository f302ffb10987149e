import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';
import {WebContent} from '@/components/WebContent';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {PARCEL_TRACKING_URL} from '@/settings';
import type {WebPageParams} from '../routes';

/** Where a parcel is, as the outside tracking service tells it. */
export default function KuaiDi100({route}: PageProps<WebPageParams, 'KuaiDi100'>) {
  const styles = useStyles(createStyles);
  const title = formatMessage({id: 'shop.logistics.view_info'});
  return (
    <View style={styles.page}>
      <Header statusBar title={title} />
      <WebContent
        url={`${PARCEL_TRACKING_URL}/app/query/?coname=indexall&nu=${route.params.nu}`}
        title={title}
      />
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: theme.colors.border}});
