import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {AutoHeightImage} from '@/components/AutoHeightImage';
import {type Theme, useStyles} from '@/components/theme';
import {VideoPlayer} from '@/components/VideoPlayer';
import {formatMessage} from '@/services/text';

export type CommodityRemark = {
  video?: (string | null)[] | null;
  /** `imageType` orders the pictures. */
  imageList?: ({url?: string; imageType?: number} | null)[] | null;
};

/** The vendor's own films and pictures of the goods. */
export function DetailDescriptions({video, imageList}: CommodityRemark) {
  const styles = useStyles(createStyles);
  const {width} = useWindowDimensions();
  const films = [...new Set(video ?? [])].filter(film => !!film);
  const pictures = (imageList ?? [])
    .filter(picture => !!picture?.url)
    .sort((one, other) => (one?.imageType ?? 0) - (other?.imageType ?? 0));
  return (
    <View>
      <View style={styles.head}>
        <View style={styles.rule} />
        <Text style={styles.title}>{formatMessage({id: 'stocksSourcing.shangpinxiangqing'})}</Text>
        <View style={styles.rule} />
      </View>
      {films.map(film => (
        <VideoPlayer key={film} source={film as string} width={width} height={200} />
      ))}
      {pictures.map((picture, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the vendor may show one picture twice
        <AutoHeightImage key={index} source={picture?.url ?? ''} width={width} />
      ))}
    </View>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-m'],
    },
    rule: {width: 24, height: 1, backgroundColor: '#D8DDE6'},
    title: {fontSize: 12, color: fonts.black2},
  });
