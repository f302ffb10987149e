import {StyleSheet, Text, View} from 'react-native';
import type {Evaluation} from '@/api/types/afterSale';
import {Cell, CellItem} from '@/components/Cell';
import {Rating} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';

/** What the buyer has said of the after-sale. */
export function EvaluationCard({level, content}: Evaluation) {
  const styles = useStyles(createStyles);
  const title = formatMessage({id: 'shop.sales.evaluation'});
  return (
    <SectionCard title={title} bodyStyle={styles.body}>
      <Cell>
        <CellItem
          title={formatMessage({id: 'shop.sales.satisfaction'})}
          value={
            <View style={styles.stars}>
              <Rating disabled value={level - 1} size={20} />
              <Text style={styles.level}>{joinTexts(level, formatMessage({id: 'shop.unit.minute'}))}</Text>
            </View>
          }
        />
        <CellItem title={title} value={content} />
      </Cell>
    </SectionCard>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    body: {padding: 0},
    stars: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    level: {fontSize: 14, color: colors.promotion},
  });
