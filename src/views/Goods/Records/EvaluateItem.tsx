import {StyleSheet, Text, View} from 'react-native';
import type {GoodsComment} from '@/api/types/member';
import {CommentPictures} from '@/components/CommentPictures';
import {Icons} from '@/components/kit';
import {ShopStars} from '@/components/ShopItem/ShopStars';
import {type Theme, useStyles} from '@/components/theme';

type Props = {data: GoodsComment; contentNumberOfLines?: number};

/** What one buyer says of the goods. */
export function EvaluateItem({data, contentNumberOfLines = 2}: Props) {
  const styles = useStyles(createStyles);
  const {memberName, star, comment} = data;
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
      <CommentPictures pics={data.pics} />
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
  });
