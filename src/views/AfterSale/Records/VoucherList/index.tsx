import {FlatList, StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {splitFileName} from '@/services/utilities';
import {fileLook} from './fileLook';

type Props = {route: {params: {dataSource?: string[]}}};

/** The files that belong to an application. */
export default function VoucherList({route}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Page title={formatMessage({id: 'shop.info.associated'})}>
      <FlatList
        data={route.params.dataSource ?? []}
        keyExtractor={(address, position) => `${position} ${address}`}
        contentContainerStyle={styles.files}
        ListEmptyComponent={<Nothing fills />}
        renderItem={({item: address}) => {
          const look = fileLook(address);
          return (
            <View style={styles.file}>
              {look ? (
                <View style={[styles.square, {backgroundColor: look.ground}]}>
                  <Icons name={look.icon} size={29} color={look.color} />
                </View>
              ) : (
                <PreviewImage source={address} width={64} height={64} />
              )}
              <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
                {splitFileName(address)}
              </Text>
            </View>
          );
        }}
      />
    </Page>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    files: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
    file: {
      ...card,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
    },
    square: {width: 64, height: 64, alignItems: 'center', justifyContent: 'center', borderRadius: 4},
    name: {flex: 1, fontSize: 14, color: fonts.black1},
  });
