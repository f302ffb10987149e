import {useState} from 'react';
import {FlatList, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {useStatusBarHeight} from '@/components/Header/useStatusBarHeight';
import {Icons} from '@/components/kit';
import {ModalWindow} from '@/components/ModalWindow';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {ZoomablePicture} from './ZoomablePicture';

type Props = {
  visible: boolean;
  /** The addresses of the pictures. */
  pictures: string[];
  /** The picture to begin with, counted from 0. */
  startIndex?: number;
  onClose: () => void;
};

/** Pictures in the full screen, to zoom into and to leaf through. A tap closes it. */
export function PictureViewer({visible, pictures, startIndex = 0, onClose}: Props) {
  const styles = useStyles(createStyles);
  return (
    <ModalWindow animationType="fade" visible={visible} onRequestClose={onClose}>
      <GestureHandlerRootView style={styles.ground}>
        <Pages pictures={pictures} startIndex={startIndex} onClose={onClose} />
      </GestureHandlerRootView>
    </ModalWindow>
  );
}

function Pages({pictures, startIndex, onClose}: Omit<Required<Props>, 'visible'>) {
  const styles = useStyles(createStyles);
  const {width, height} = useWindowDimensions();
  const {statusBarHeight} = useStatusBarHeight();
  const [current, setCurrent] = useState(startIndex);
  const [isZoomed, setIsZoomed] = useState(false);

  return (
    <View style={styles.pages}>
      <FlatList
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        showsHorizontalScrollIndicator={false}
        data={pictures}
        keyExtractor={(uri, index) => `${index} ${uri}`}
        initialScrollIndex={Math.min(startIndex, Math.max(pictures.length - 1, 0))}
        getItemLayout={(_, index) => ({length: width, offset: width * index, index})}
        scrollEventThrottle={50}
        onScroll={({nativeEvent}) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({item}) => (
          <ZoomablePicture uri={item} width={width} height={height} onTap={onClose} onZoom={setIsZoomed} />
        )}
      />
      {pictures.length > 1 && (
        <Text style={[styles.position, {top: statusBarHeight + 13}]}>
          {current + 1} / {pictures.length}
        </Text>
      )}
      <Icons
        name="close"
        size={22}
        color="#FFFFFF"
        accessibilityLabel={formatMessage({id: 'kit.close'})}
        onPress={onClose}
        style={[styles.close, {top: statusBarHeight + 8}]}
      />
    </View>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    ground: {flex: 1, backgroundColor: '#000000'},
    pages: {flex: 1},
    position: {position: 'absolute', alignSelf: 'center', fontSize: 14, color: '#FFFFFF'},
    close: {
      position: 'absolute',
      right: margins['margin-m'],
      width: 32,
      height: 32,
      borderRadius: 16,
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
    },
  });
