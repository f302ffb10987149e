/*
 * Shows two states side by side in boxes of equal width, each a label with a coloured name below
 * it. Both boxes come from one local function, which takes the text id and the state and shares
 * the styles.
 */
import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/**
 * Without a name just the label is drawn. An empty color or ground counts as missing: the text
 * keeps the theme's colour and gets no ground.
 */
type State = {name?: string; color?: string; ground?: string};

/** How a document stands: between buyer and supplier, and within the buyer's company. */
export function DocumentStates({outer, inner}: {outer: State; inner: State}) {
  const styles = useStyles(createStyles);
  // Called as a function, not used as a component: a component defined in here would be a new type
  // at each render and would mount anew.
  const state = (
    id: 'workbench.waibuzhuangtai' | 'workbench.neibuzhuangtai',
    {name, color, ground}: State,
  ) => (
    <View style={styles.state}>
      <Text style={styles.label}>{`${formatMessage({id})}:`}</Text>
      {Boolean(name) && (
        <Text style={[styles.name, Boolean(color) && {color}, Boolean(ground) && {backgroundColor: ground}]}>
          {name}
        </Text>
      )}
    </View>
  );
  return (
    <View style={styles.states}>
      {state('workbench.waibuzhuangtai', outer)}
      {state('workbench.neibuzhuangtai', inner)}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    states: {flexDirection: 'row', gap: margins['margin-xs']},
    state: {
      flex: 1,
      alignItems: 'flex-start',
      gap: margins['margin-xxs'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    name: {
      paddingHorizontal: 6,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 20,
      color: fonts.black1,
    },
  });
