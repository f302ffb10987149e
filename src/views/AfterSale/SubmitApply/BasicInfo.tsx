import {StyleSheet, Text, TextInput, View} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Copy} from '@/components/Copy';
import {SectionCard} from '@/components/SectionCard';
import {science, type Theme, useStyles} from '@/components/theme';
import type {AfterSaleKind, Applications} from '@/services/afterSale';
import {formatMessage} from '@/services/text';

type Props = {
  application: Applications[AfterSaleKind];
  /** Makes the summary a field to type in. */
  onSummary?: (text: string) => void;
};

/** Number, summary, vendor and time of an application. */
export function BasicInfo({application, onSummary}: Props) {
  const styles = useStyles(createStyles);
  const {applyNo, applyAbstract, supplierName, applyTime} = application;
  const summary = formatMessage({id: 'shop.application.summary'});
  return (
    <SectionCard
      ribbon={Boolean(onSummary)}
      title={formatMessage({id: 'shop.info.base'})}
      bodyStyle={styles.body}
    >
      <Cell>
        <CellItem
          title={formatMessage({id: 'shop.application.odd'}).trim()}
          value={
            <View style={styles.number}>
              <Text style={styles.text}>{applyNo}</Text>
              <Copy text={applyNo} />
            </View>
          }
        />
        <CellItem
          title={summary}
          value={
            onSummary ? (
              <TextInput
                accessibilityLabel={summary}
                placeholder={formatMessage({id: 'shop.info.click'})}
                placeholderTextColor={science.fonts.black4}
                value={applyAbstract ?? ''}
                onChangeText={onSummary}
                style={styles.field}
              />
            ) : (
              applyAbstract
            )
          }
        />
        <CellItem title={formatMessage({id: 'shop.title.member'})} value={supplierName} />
        <CellItem title={formatMessage({id: 'shop.info.time'})} value={applyTime} />
      </Cell>
    </SectionCard>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    body: {padding: 0},
    number: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    text: {fontSize: 14, color: fonts.black3},
    field: {
      flex: 2,
      // A row keeps its height when its text can be typed in.
      marginVertical: -15,
      paddingVertical: 15,
      fontSize: 14,
      textAlign: 'right',
      color: fonts.black1,
    },
  });
