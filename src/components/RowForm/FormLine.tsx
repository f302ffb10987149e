import type {FieldValues} from 'react-hook-form';
import {View} from 'react-native';
import {DatePicker, Field, FormController, Text} from '@/components/kit';
import {OptionChips} from '@/components/OptionChips';
import {Switch} from '@/components/Switch';
import {UploadCard} from '@/components/Upload';
import {AreaRow} from './AreaRow';
import {frame, styles} from './frame';
import {LinkRow} from './LinkRow';
import type {FormRowOf} from './rows';
import {TextRow} from './TextRow';

/** One row of a form, by its kind. */
export function FormLine({row, isLast}: {row: FormRowOf<FieldValues>; isLast: boolean}) {
  const look = frame(row.label, isLast);
  const ownField = {...look, wrapperProps: {style: styles.end}};

  switch (row.kind) {
    case 'date': {
      const {kind: _, label: __, ...date} = row;
      return <DatePicker.FormDatePicker {...look} {...date} style={styles.field} />;
    }
    case 'choice':
      return (
        <FormController<string | number>
          {...ownField}
          name={row.name}
          rules={row.rules}
          onChange={row.onChange}
        >
          {field => <OptionChips {...row} value={field.value} onChange={field.onChange} />}
        </FormController>
      );
    case 'switch':
      return (
        <FormController<boolean> {...ownField} name={row.name} rules={row.rules} onChange={row.onChange}>
          {({value, onChange}) => (
            <Switch accessibilityLabel={row.label} checked={Boolean(value)} onChange={onChange} />
          )}
        </FormController>
      );
    case 'area':
      return <AreaRow {...row} isLast={isLast} />;
    case 'pictures':
      return (
        <View style={styles.pictures}>
          <FormController {...look} itemProps={{style: styles.last}} />
          <UploadCard
            name={row.name}
            rules={row.rules}
            onChange={row.onChange}
            max={row.max}
            pickerMax={row.max}
          />
        </View>
      );
    case 'link':
      return (
        <Field name={row.name} rules={row.rules}>
          {({error}) => <LinkRow {...row} isLast={isLast} error={error} />}
        </Field>
      );
    case 'custom':
      return (
        <FormController {...ownField} name={row.name} rules={row.rules}>
          {typeof row.children === 'string' ? (
            <Text style={[styles.value, styles.fixed]}>{row.children}</Text>
          ) : (
            row.children
          )}
        </FormController>
      );
    default:
      return <TextRow row={row} isLast={isLast} />;
  }
}
