import {StyleSheet, View} from 'react-native';
import {Checkbox} from '@/components/Checkbox';
import {Radio} from '@/components/Radio';
import {type Theme, useStyles} from '@/components/theme';
import type {Control} from './controls';

type Value = string | number;

/** One of the options, each on a line of its own. */
export function RadioControl({field, value, onChange}: Control<Value>) {
  const styles = useStyles(createStyles);
  return (
    <Radio.Group value={value ?? undefined} onChange={onChange} customStyle={styles.options}>
      {field.fieldEnum?.map(option => (
        <Radio key={option.value} value={option.value} size={18}>
          {option.label}
        </Radio>
      ))}
    </Radio.Group>
  );
}

/** Any number of the options. */
export function CheckboxControl({field, value, onChange}: Control<Value[]>) {
  const styles = useStyles(createStyles);
  return (
    <Checkbox.Group value={Array.isArray(value) ? value : []} onChange={onChange}>
      <View style={styles.options}>
        {field.fieldEnum?.map(option => (
          <Checkbox key={option.value} value={option.value}>
            {option.label}
          </Checkbox>
        ))}
      </View>
    </Checkbox.Group>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    options: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: margins['margin-l'],
      rowGap: margins['margin-s'],
      paddingVertical: paddings['padding-xxs'],
    },
  });
