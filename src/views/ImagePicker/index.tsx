import {useCallback, useState} from 'react';
import {FlatList, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {outside} from '@/platform/outside';
import type {Photo} from '@/platform/types';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {ImagePickerTopBar} from './ImagePickerTopBar';
import {PhotoTile} from './PhotoTile';
import type {ImagePickerParams} from './routes';
import {usePhotos} from './usePhotos';

const GAP = 2;
/** Stands in the grid where the user can let the app see more photos. */
const MORE: Photo = {id: 'more', uri: ''};

/** Lets the user choose photos of the phone, and hands them to the page that asked, in the order of choosing. */
export default function ImagePicker({route}: PageProps<ImagePickerParams, 'ImagePicker'>) {
  const {pickerMax, selectedItems = [], onSuccess} = route.params;
  const most = pickerMax || 1;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {access, photos, loadMore, pickMore} = usePhotos();
  const [chosen, setChosen] = useState(selectedItems);

  const {width, height} = useWindowDimensions();
  const columns = height >= width ? 4 : 5;
  const size = (width - GAP * (columns - 1)) / columns;

  const choose = useCallback(
    (id: string) =>
      setChosen(ids => {
        if (ids.includes(id)) return ids.filter(other => other !== id);
        return ids.length < most ? [...ids, id] : ids;
      }),
    [most],
  );

  function finish() {
    const loaded = new Map(photos.map(photo => [photo.id, photo]));
    onSuccess?.(chosen.flatMap(id => loaded.get(id) ?? []));
    navigation.goBack();
  }

  const hasMore = access === 'some';
  const empty = () => {
    if (access === 'asking') return null;
    if (access === 'all') return <Text style={styles.empty}>{formatMessage({id: 'other.info.no_any'})}</Text>;
    return (
      <Text accessibilityRole="link" style={styles.empty} onPress={outside.openSettings}>
        {formatMessage({id: 'components.upload.qingxiandakaiAPP'})}
      </Text>
    );
  };

  return (
    <View style={styles.page}>
      <ImagePickerTopBar onFinish={finish} />
      <FlatList
        // The grid is built anew when the phone is turned.
        key={columns}
        numColumns={columns}
        data={hasMore ? [MORE, ...photos] : photos}
        extraData={chosen}
        keyExtractor={photo => photo.id}
        renderItem={({item, index}) =>
          item === MORE ? (
            <Tappable
              accessibilityLabel={formatMessage({id: 'components.upload.congshoujixiangce'})}
              onPress={pickMore}
              style={[styles.more, {width: size, height: size}]}
              fade={0.6}
            >
              <Icons name="plus" size={32} color={science.fonts.black3} />
            </Tappable>
          ) : (
            <PhotoTile
              photo={item}
              position={hasMore ? index : index + 1}
              size={size}
              isChosen={chosen.includes(item.id)}
              onPress={choose}
            />
          )
        }
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={empty}
        onEndReached={loadMore}
        style={styles.grid}
      />
    </View>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.background},
    grid: {flex: 1, backgroundColor: '#EEEEEE'},
    rows: {gap: GAP},
    row: {gap: GAP},
    more: {alignItems: 'center', justifyContent: 'center', backgroundColor: colors.background},
    empty: {padding: 40, fontSize: 14, textAlign: 'center', color: fonts.black2},
  });
