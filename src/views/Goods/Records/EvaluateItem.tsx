import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {GoodsComment} from '@/api/types/member';
import {Icons} from '@/components/kit';
import {PictureViewer} from '@/components/PictureViewer';
import {ProgressiveImage} from '@/components/PreviewImage';
import {ShopStars} from '@/components/ShopItem/ShopStars';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {data: GoodsComment; contentNumberOfLines?: number};

/** What one buyer says of the goods. */
export function EvaluateItem({data, contentNumberOfLines = 2}: Props) {
  const styles = useStyles(createStyles);
  const [opened, setOpened] = useState<number>();
  const {memberName, star, comment} = data;
  const pics = (data.pics ?? []).filter(Boolean);
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <View style={styles.avatar}>
          <Icons name="user" size={14} color="#FFFFFF" />
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {memberName}
        </Text>
        <ShopStars average={star} size={16} />
      </View>
      {Boolean(comment) && (
        <Text numberOfLines={contentNumberOfLines} style={styles.comment}>
          {comment}
        </Text>
      )}
      {pics.length > 0 && (
        <View style={styles.pictures}>
          {pics.map((uri, index) => (
            <Tappable
              key={uri}
              accessibilityLabel={formatMessage({id: 'components.previewImage.view'})}
              onPress={() => setOpened(index)}
              style={styles.picture}
            >
              <ProgressiveImage fullSource={{uri}} style={styles.fill} />
            </Tappable>
          ))}
        </View>
      )}
      <PictureViewer
        visible={opened !== undefined}
        pictures={pics}
        startIndex={opened}
        onClose={() => setOpened(undefined)}
      />
    </View>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    item: {gap: margins['margin-xs'], padding: paddings['padding-s']},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    avatar: {
      width: 24,
      height: 24,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: '#CCCCCC',
    },
    name: {flex: 1, fontSize: 12, color: fonts.black1},
    comment: {fontSize: 12, lineHeight: 18, color: fonts.black1},
    pictures: {flexDirection: 'row', flexWrap: 'wrap', margin: -4},
    picture: {width: '25%', aspectRatio: 1, padding: 4},
    fill: {width: '100%', height: '100%', borderRadius: 4, overflow: 'hidden'},
  });
