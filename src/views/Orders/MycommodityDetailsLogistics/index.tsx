import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {science, type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {OrderDeliveries} from '../deliveries/OrderDeliveries';
import type {OrdersParams} from '../routes';

/** The parcels of one order, to follow them. */
export default function MycommodityDetailsLogistics({
  route,
}: PageProps<OrdersParams, 'MycommodityDetailsLogistics'>) {
  const styles = useStyles(createStyles);
  const [chosen, setChosen] = useState(0);
  const deliveries = route.params.dataSource;
  return (
    <Page title={formatMessage({id: 'order.footBut.logisticsView'})} backgroundColor={science.colors.primary}>
      {deliveries.length ? (
        <ScrollView>
          <View style={styles.band}>
            <Text style={styles.count}>
              {formatMessage({id: 'shop.other.shipments', count: deliveries.length})}
            </Text>
          </View>
          <View style={styles.content}>
            <OrderDeliveries deliveries={deliveries} chosen={chosen} onChoose={setChosen} />
          </View>
        </ScrollView>
      ) : (
        <Nothing fills />
      )}
    </Page>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    band: {
      // Leaves no line of the page's ground below the header.
      marginTop: -1,
      paddingTop: paddings['padding-xs'],
      paddingBottom: paddings['padding-xl'],
      backgroundColor: colors.primary,
    },
    count: {fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#FFFFFF'},
    // The first card reaches into the coloured band.
    content: {
      gap: margins['margin-xs'],
      marginTop: -margins['margin-m'],
      paddingHorizontal: paddings['padding-xs'],
      paddingBottom: paddings['padding-xs'],
    },
  });
