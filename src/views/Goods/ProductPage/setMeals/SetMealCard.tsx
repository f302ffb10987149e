/*
 * Shows the set meals as a strip that scrolls sideways, each with the pictures of its goods, their
 * number and the total price. The head and each meal call the same onOpen, which isn't told which
 * meal was pressed.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {SetMeal} from '@/api/types/marketing';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {PriceText} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/**
 * Serves two counts with one message: the number of meals in the head, and the totalNum of a
 * single meal beside its price.
 */
const countText = (length: number) => formatMessage({id: 'stocksSourcing.packages.length', length});

/** The set meals in pictures, side by side. */
export function SetMealCard({meals, onOpen}: {meals: SetMeal[]; onOpen: () => void}) {
  const styles = useStyles(createStyles);
  // A plus stands before each picture but the first, so three goods are joined by two. The
  // dividing line between meals follows the same pattern: it belongs to the later meal, and the
  // first has none.
  return (
    <SectionCard
      title={formatMessage({id: 'stocksSourcing.youhuitaocan'})}
      extra={
        <View style={styles.link}>
          <Text style={styles.aside}>{countText(meals.length)}</Text>
          <Icons name="right" size={10} color={science.fonts.black4} />
        </View>
      }
      onHeaderClick={onOpen}
      headStyle={styles.head}
      bodyStyle={styles.body}
    >
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {meals.map(({groupNo, goodsList, totalNum, totalAmount}, index) => (
          <Tappable key={groupNo} onPress={onOpen} style={[styles.meal, index > 0 && styles.next]}>
            {goodsList.map(({skuId, productImgUrl}, place) => (
              <View key={skuId} style={styles.goods}>
                {place > 0 && <Icons name="plus" size={12} color={science.fonts.black3} />}
                <PreviewImage source={productImgUrl} width={56} height={56} />
              </View>
            ))}
            <View style={styles.total}>
              <Text style={styles.aside}>{countText(totalNum)}</Text>
              <PriceText amount={totalAmount} size={16} />
            </View>
          </Tappable>
        ))}
      </ScrollView>
    </SectionCard>
  );
}

/**
 * The body gives up its side padding and the strip's content takes it over, so meals scroll to the
 * card's edges but start and end with a gap. In next, the margin lies before the dividing line and
 * the padding after it, which keeps the line clear of the meals on both sides.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {borderBottomWidth: 0},
    body: {padding: 0, paddingBottom: paddings['padding-s']},
    link: {flexDirection: 'row', alignItems: 'center', gap: 4},
    aside: {fontSize: 12, color: fonts.black3},
    strip: {paddingHorizontal: paddings['padding-s']},
    meal: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    next: {
      marginLeft: margins['margin-s'],
      paddingLeft: paddings['padding-s'],
      borderLeftWidth: 1,
      borderLeftColor: colors.border,
    },
    goods: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    total: {gap: margins['margin-xxs'], marginLeft: margins['margin-xxs']},
  });
