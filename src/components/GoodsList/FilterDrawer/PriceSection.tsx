import {StyleSheet, Text, TextInput, View} from 'react-native';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {FILTER_TYPE, type FilterItem} from '../filters';

type Props = {filters: FilterItem[]; onChange: (filters: FilterItem[]) => void};
type Limit = 'minPrice' | 'maxPrice';

/** From what price, up to what price. */
export function PriceSection({filters, onChange}: Props) {
  const styles = useStyles(createStyles);

  function field(limit: Limit) {
    const type = FILTER_TYPE[limit];
    const name = formatMessage({id: `components.filterDrawerContent.price.${limit}`});
    const others = filters.filter(chip => chip.type !== type);
    return (
      <TextInput
        accessibilityLabel={name}
        keyboardType="decimal-pad"
        maxLength={12}
        placeholder={name}
        placeholderTextColor={science.fonts.black3}
        value={String(filters.find(chip => chip.type === type)?.key ?? '')}
        onChangeText={text => onChange(text ? [...others, {type, key: text, title: text}] : others)}
        style={styles.field}
      />
    );
  }

  return (
    <View>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'components.filterDrawerContent.price.title'})}
      </Text>
      <View style={styles.fields}>
        {field('minPrice')}
        <View style={styles.dash} />
        {field('maxPrice')}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    title: {
      marginTop: margins['margin-m'],
      marginBottom: margins['margin-xs'],
      marginHorizontal: 4,
      fontSize: 14,
      fontWeight: '500',
      color: fonts.black1,
    },
    fields: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs'], marginHorizontal: 4},
    field: {
      flex: 1,
      minWidth: 0,
      minHeight: 36,
      paddingVertical: 0,
      paddingHorizontal: paddings['padding-xs'],
      borderRadius: 4,
      textAlign: 'center',
      fontSize: 13,
      color: fonts.black1,
      backgroundColor: colors.border,
    },
    dash: {width: 12, height: 1, backgroundColor: colors.line},
  });
