import {StyleSheet, Text, TextInput, View} from 'react-native';
import {PublicApi} from '@/api';
import {BottomBar} from '@/components/BottomBar';
import {Icons, InputScrollView, Rating, Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import {PreviewImage} from '@/components/PreviewImage';
import {science, type Theme, useStyles} from '@/components/theme';
import {addressesOf, type UploadItem, uploadFault} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useUnsent} from '@/services/useUnsent';
import type {MineParams} from '../routes';

/** How content a buyer is with one to five stars. */
const WORDS: TextId[] = [
  'evaluatingManage.satisfy.veryDifference',
  'evaluatingManage.satisfy.difference',
  'evaluatingManage.satisfy.generally',
  'evaluatingManage.satisfy.good',
  'evaluatingManage.satisfy.veryGood',
];

/** The member says what he thinks of goods that he has bought, with stars, words and pictures. */
export default function Evaluating({route}: PageProps<MineParams, 'Evaluating'>) {
  const styles = useStyles(createStyles);
  const {orderId, onRefresh} = route.params;
  const goods = useLoaded(
    () => PublicApi.getMemberMobileCommentOrderProductGet({id: String(orderId)}),
    [orderId],
  );
  /** The place of the last lit star, from 0. */
  const [star, setStar] = useUnsent(WORDS.length - 1, {name: 'star'});
  const [comment, setComment] = useUnsent('', {name: 'comment'});
  const [pictures, setPictures] = useUnsent<UploadItem[]>([], {name: 'pictures'});

  const [send, isSending] = useSave(
    async () => {
      if (!comment.trim()) return void Toast.show(formatMessage({id: 'evaluatingManage.Evaluation.ple'}));
      const fault = uploadFault(pictures);
      if (fault) return void Toast.show(fault);
      if (!goods.data) {
        if (goods.phase === 'failed') goods.reload();
        return undefined;
      }
      const {orderProductId} = goods.data;
      const pics = addressesOf(pictures);
      return LoadingOverlay.during(
        PublicApi.postMemberMobileCommentSave({orderProductId, star: star + 1, comment, pics}),
      );
    },
    {
      success: formatMessage({id: 'evaluatingManage.Evaluation.success'}),
      tell: onRefresh,
      next: 'back',
      after: 2,
    },
  );

  return (
    <Page title={formatMessage({id: 'evaluatingManage.Evaluation.commodity'})}>
      <InputScrollView scrollProps={{contentContainerStyle: styles.content}}>
        <View style={styles.card}>
          <Loaded of={goods} isSection placeholder={<View style={styles.goods} />}>
            {({logo, name}) => (
              <View style={styles.goods}>
                <PreviewImage source={logo} width={40} height={40} />
                <Text numberOfLines={2} style={styles.name}>
                  {name}
                </Text>
              </View>
            )}
          </Loaded>
          <View style={styles.stars}>
            <Text style={styles.label}>{formatMessage({id: 'evaluatingManage.describe.tally'})}</Text>
            <Rating value={star} onChange={setStar} size={24} betweenSize={14} style={styles.rating} />
            <Text style={styles.word}>{formatMessage({id: WORDS[star]})}</Text>
          </View>
          <View style={styles.field}>
            <Icons name="edit" size={16} color={science.fonts.black3} />
            <TextInput
              multiline
              accessibilityLabel={formatMessage({id: 'evaluatingManage.Evaluation.ple'})}
              placeholder={formatMessage({id: 'evaluatingManage.Evaluation.remark_ple'})}
              placeholderTextColor={science.fonts.black4}
              value={comment}
              onChangeText={setComment}
              style={styles.input}
            />
          </View>
          <UploadImage fileList={pictures} maxCount={4} onUploadChange={setPictures} />
        </View>
      </InputScrollView>
      <BottomBar
        buttons={[
          {label: formatMessage({id: 'evaluatingManage.Evaluation.send'}), loading: isSending, onPress: send},
        ]}
      />
      <LoadingOverlay />
    </Page>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {padding: paddings['padding-xs']},
    card: {...card, gap: margins['margin-m'], padding: paddings['padding-s']},
    goods: {minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    name: {flex: 1, fontSize: 14, lineHeight: 20, color: fonts.black1},
    stars: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: margins['margin-s'],
      rowGap: margins['margin-xs'],
    },
    // As wide as its stars.
    rating: {flexGrow: 0, flexBasis: 'auto'},
    label: {fontSize: 14, fontWeight: '600', color: fonts.black1},
    word: {fontSize: 12, color: fonts.black3},
    field: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    input: {
      flex: 1,
      minHeight: 100,
      padding: 0,
      fontSize: 14,
      lineHeight: 20,
      textAlignVertical: 'top',
      color: fonts.black1,
    },
  });
