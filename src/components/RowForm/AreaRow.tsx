import {useState} from 'react';
import {type AreaLevels, AreaPicker} from '@/components/AreaPicker';
import {Field, type FieldProps} from '@/components/kit';
import type {AreaLevel} from '@/services/deliveryTo';
import {joinTexts} from '@/services/text';
import {LinkRow} from './LinkRow';

type Props = Pick<FieldProps<AreaLevel[]>, 'name' | 'rules' | 'onChange'> & {
  label: string;
  isLast: boolean;
  levels: AreaLevels;
  placeholder?: string;
};

/** A row that shows an area and opens its picker. */
export function AreaRow({name, rules, onChange, levels, ...row}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Field<AreaLevel[]> name={name} rules={rules} onChange={onChange}>
      {field => (
        <>
          <LinkRow
            {...row}
            text={joinTexts(...(field.value ?? []).map(area => area.name))}
            error={field.error}
            onPress={() => setIsOpen(true)}
          />
          <AreaPicker
            visible={isOpen}
            levels={levels}
            value={field.value ?? undefined}
            onChoose={field.onChange}
            onClose={() => setIsOpen(false)}
          />
        </>
      )}
    </Field>
  );
}
