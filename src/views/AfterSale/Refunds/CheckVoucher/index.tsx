import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {AutoHeightImage} from '@/components/AutoHeightImage';
import {Header} from '@/components/Header';
import {Nothing} from '@/components/Loaded';
import {PictureViewer} from '@/components/PictureViewer';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {AfterSaleRefundsParams} from '../routes';

/** The pictures that prove a refund, as wide as the screen; a tap enlarges one. */
export default function CheckVoucher({route}: PageProps<AfterSaleRefundsParams, 'CheckVoucher'>) {
  const styles = useStyles(createStyles);
  const {width} = useWindowDimensions();
  const [viewed, setViewed] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const pictures = (route.params.data ?? []).map(({proveUrl}) => proveUrl).filter(Boolean);
  return (
    <View style={styles.page}>
      <Header statusBar title={formatMessage({id: 'shop.refund.view'})} />
      <ScrollView contentContainerStyle={styles.pictures}>
        {!pictures.length && <Nothing fills />}
        {pictures.map((picture, position) => (
          <Tappable
            // biome-ignore lint/suspicious/noArrayIndexKey: one picture may stand there twice.
            key={position}
            accessibilityLabel={formatMessage({id: 'components.previewImage.view'})}
            onPress={() => {
              setViewed(position);
              setIsOpen(true);
            }}
          >
            <AutoHeightImage source={picture} width={width} />
          </Tappable>
        ))}
      </ScrollView>
      <PictureViewer
        visible={isOpen}
        pictures={pictures}
        startIndex={viewed}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    pictures: {flexGrow: 1, gap: margins['margin-xs']},
  });
