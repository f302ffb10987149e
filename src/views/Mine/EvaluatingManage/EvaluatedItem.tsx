import {StyleSheet, Text, View} from 'react-native';
import type {TradeComment} from '@/api/types/member';
import {Avatar} from '@/components/Avatar';
import {CommentPictures} from '@/components/CommentPictures';
import {Icons, Rating} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {commentedGoods} from './commentedGoods';

type Props = {
  comment: TradeComment;
  /** Who wrote it. */
  author?: string;
  avatar?: string;
};

/** A comment on goods of an order, with what the seller answered. A tap on the goods opens them. */
export function EvaluatedItem({comment: record, author, avatar}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {star, dealTime, comment, pics, product, productImgUrl, replyContent} = record;
  const goods = commentedGoods(record);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Avatar logo={avatar} size={32} />
        <View style={styles.author}>
          <Text numberOfLines={1} style={styles.name}>
            {author}
          </Text>
          <Rating disabled value={Number(star) - 1} size={12} betweenSize={2} />
        </View>
        <Text style={styles.time}>{dealTime}</Text>
      </View>
      {Boolean(comment) && <Text style={styles.comment}>{comment}</Text>}
      <CommentPictures pics={pics} size={56} />
      <Tappable
        accessibilityRole={goods ? 'link' : 'text'}
        disabled={!goods}
        onPress={() => goods && navigation.navigate(goods.name, goods.params)}
        style={styles.goods}
      >
        <PreviewImage source={productImgUrl} width={40} height={40} />
        <Text numberOfLines={2} style={styles.product}>
          {product}
        </Text>
        {goods && <Icons name="right" size={12} color={science.fonts.black4} />}
      </Tappable>
      {Boolean(replyContent) && (
        <Text style={styles.comment}>
          <Text style={styles.reply}>{formatMessage({id: 'evaluatingManage.Merchant._'})}</Text>
          {replyContent}
        </Text>
      )}
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-s'], padding: paddings['padding-s']},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    author: {flex: 1, gap: 2},
    name: {fontSize: 14, lineHeight: 18, fontWeight: '500', color: fonts.black1},
    time: {alignSelf: 'flex-start', fontSize: 12, lineHeight: 18, color: fonts.black3},
    comment: {fontSize: 14, lineHeight: 21, color: fonts.black1},
    reply: {color: fonts.black3},
    goods: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    product: {flex: 1, fontSize: 13, lineHeight: 18, color: fonts.black2},
  });
