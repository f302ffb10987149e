import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {PictureViewer} from '@/components/PictureViewer';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {AfterSaleRefundsParams} from '../routes';

/** The pictures that prove a refund, as wide as the screen; a tap enlarges one. */
export default function CheckVoucher({route}: PageProps<AfterSaleRefundsParams, 'CheckVoucher'>) {
  const styles = useStyles(createStyles);
  const [viewed, setViewed] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const pictures = (route.params.data ?? []).map(({proveUrl}) => proveUrl).filter(Boolean);
  return (
    <Page title={formatMessage({id: 'shop.refund.view'})}>
      <ScrollView contentContainerStyle={styles.pictures}>
        {!pictures.length && <Nothing fills />}
        {pictures.map((picture, position) => (
          <Voucher
            // biome-ignore lint/suspicious/noArrayIndexKey: one picture may stand there twice.
            key={position}
            picture={picture}
            onPress={() => {
              setViewed(position);
              setIsOpen(true);
            }}
          />
        ))}
      </ScrollView>
      <PictureViewer
        visible={isOpen}
        pictures={pictures}
        startIndex={viewed}
        onClose={() => setIsOpen(false)}
      />
    </Page>
  );
}

/** As high as its proportions ask for; until they are known it keeps a place. */
function Voucher({picture, onPress}: {picture: string; onPress: () => void}) {
  const {width} = useWindowDimensions();
  const [ratio, setRatio] = useState(1);
  return (
    <PreviewImage
      source={picture}
      width={width}
      height={width * ratio}
      borderRadius={0}
      onSize={(ownWidth, ownHeight) => setRatio(ownHeight / ownWidth || 1)}
      onPress={onPress}
    />
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    pictures: {flexGrow: 1, gap: margins['margin-xs']},
  });
