import type {FormArea, FormField} from '@/api/types/member';
import {CellItem} from '@/components/Cell';
import {titleOf, useAreaNames} from '@/components/FieldGroups';
import {PreviewImage} from '@/components/PreviewImage';
import {optionLabels} from './optionLabels';

type Props = {field: FormField; border?: boolean};

/** A field of the member's own data, by its kind. What a form alone can show has no row. */
export function GroupField({field, border}: Props) {
  const {fieldType, fieldValue} = field;
  const title = titleOf(field);
  const row = (value: React.ReactNode) => <CellItem title={title} value={value} border={border} />;
  switch (fieldType) {
    case 'string':
    case 'long':
      return row(String(fieldValue ?? ''));
    case 'select':
    case 'radio':
    case 'checkbox':
      return row(optionLabels(field));
    case 'upload':
    case 'file':
      return row(
        fieldValue ? <PreviewImage canPreview source={String(fieldValue)} width={120} height={80} /> : '',
      );
    case 'area':
      return <AreaRow title={title} area={fieldValue as FormArea | undefined} border={border} />;
    default:
      return null;
  }
}

/** The gateway keeps the codes of an area; the names follow. */
function AreaRow({title, area, border}: {title: string; area: FormArea | undefined; border?: boolean}) {
  const names = useAreaNames(area);
  return <CellItem title={title} value={names} border={border} />;
}
