import type {ReactNode} from 'react';
import type {UseFormReturn} from 'react-hook-form';
import {StyleSheet, View} from 'react-native';
import type {FormField, FormFieldGroup} from '@/api/types/member';
import {Field, Form} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {UploadCard} from '@/components/Upload';
import {AreaControl, type Control, SelectControl, TextControl} from './controls';
import {FieldTitle} from './FieldTitle';
import {ListControl} from './ListControl';
import {CheckboxControl, RadioControl} from './Options';
import {titleOf} from './titleOf';

export {answersOf, firstAnswers} from './answers';
export {titleOf} from './titleOf';
export {useAreaNames} from './useAreaNames';

type Props = {
  groups: FormFieldGroup[];
  /** Made with `useForm({defaultValues: firstAnswers(groups)})`; `answersOf` makes of its values what is sent. */
  form: UseFormReturn<Record<string, unknown>>;
  /** Which of a field's names the member reads. */
  labelOf?: (field: FormField) => string | null | undefined;
};

/** A form that the gateway lays out: its groups as cards, each field by its kind. Unknown kinds take a text. */
export function FieldGroups({groups, form, labelOf = titleOf}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Form formActions={form} style={styles.groups}>
      {groups.map(({groupName, elements}, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: groups may share a name, and keep their places.
        <SectionCard key={position} ribbon title={groupName} bodyStyle={styles.fields}>
          {elements?.map(field => (
            <FieldBlock key={field.fieldName} field={field} label={labelOf(field) || titleOf(field)} />
          ))}
        </SectionCard>
      ))}
    </Form>
  );
}

// biome-ignore lint/suspicious/noExplicitAny: each kind holds a value of its own.
const CONTROLS: Partial<Record<FormField['fieldType'], (control: Control<any>) => ReactNode>> = {
  select: SelectControl,
  radio: RadioControl,
  checkbox: CheckboxControl,
  area: AreaControl,
  list: ListControl,
};

function FieldBlock({field, label}: {field: FormField; label: string}) {
  const styles = useStyles(createStyles);
  const {fieldName, fieldType} = field;
  const isPicture = fieldType === 'upload' || fieldType === 'file';
  const Known = CONTROLS[fieldType] ?? TextControl;
  return (
    <View style={styles.field}>
      {fieldType !== 'list' && <FieldTitle label={label} field={field} />}
      {isPicture ? (
        <UploadCard name={fieldName} />
      ) : (
        <Field<string> name={fieldName}>
          {({value, onChange}) => <Known field={field} label={label} value={value} onChange={onChange} />}
        </Field>
      )}
    </View>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    groups: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    fields: {gap: margins['margin-m'], paddingVertical: paddings['padding-m']},
    field: {gap: margins['margin-xs']},
  });
