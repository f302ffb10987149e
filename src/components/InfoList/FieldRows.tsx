import type {ReactNode} from 'react';
import {View} from 'react-native';
import {labelWidth} from '@/components/Descriptions/labelWidth';
import {formatMessage, type TextId} from '@/services/text';
import {FieldRow} from './FieldRow';

type Props = {
  /** A row without a value isn't shown. */
  rows: readonly (readonly [label: TextId | (string & {}), value: ReactNode])[];
  colon?: boolean;
  fontSize?: number;
};

const FOUR_SIGNS = 4.5;

/** Labels with their values on a card, the values in one column. */
export function FieldRows({rows, colon, fontSize = 14}: Props) {
  const known = rows
    .filter(([, value]) => value !== undefined && value !== null && value !== '' && value !== false)
    .map(([label, value]) => [formatMessage({id: label as TextId}), value] as const);
  const width = labelWidth(
    known.map(([label]) => label),
    FOUR_SIGNS * fontSize + 8,
    fontSize,
  );
  return (
    <View>
      {known.map(([label, value]) => (
        <FieldRow key={label} title={label} colon={colon} fontSize={fontSize} width={width}>
          {value}
        </FieldRow>
      ))}
    </View>
  );
}
