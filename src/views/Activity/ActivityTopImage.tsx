import {StyleSheet, View} from 'react-native';
import {XSize} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';

/** Grows with the screen, so that a small phone shows the whole poster. */
const HEIGHT = XSize(200);

/** The poster of an activity page. Its place stays free while it is on its way. */
export function ActivityTopImage({imageUrl}: {imageUrl?: string}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.place}>
      {Boolean(imageUrl) && <PreviewImage source={imageUrl} width="100%" height={HEIGHT} borderRadius={0} />}
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    place: {height: HEIGHT, backgroundColor: colors.skeletonColor},
  });
