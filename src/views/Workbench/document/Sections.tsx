import type {ReactNode} from 'react';
import {InfoList} from '@/components/InfoList';
import {dateFormat} from '@/services/dates';
import type {Moment} from '@/services/moments';
import type {TextId} from '@/services/text';

/**
 * How a field is written: a moment with its time or as a date alone, a number that one may copy, an element that stands
 * below its label. Texts have all their lines: who decides on a document has to read them.
 */
type Format = 'time' | 'date' | 'copied' | 'below';

/** One row: its label, the field's name or what reads its value, and how that is written. */
export type SectionRow<Doc> = [
  label: TextId,
  value: (keyof Doc & string) | ((document: Doc) => ReactNode),
  format?: Format,
];

/** Rows under a title. A row without a value isn't shown, nor is a section without any. */
export type Section<Doc> = {title: TextId; rows: SectionRow<Doc>[]};

/** A missing moment, which the gateway tells as null or 0, stays empty. */
export const timeText = (moment: Moment | null | undefined, pattern?: string) =>
  moment ? dateFormat(moment, pattern) : '';

function write(value: ReactNode, format?: Format) {
  if (format === 'time') return timeText(value as Moment);
  return format === 'date' ? timeText(value as Moment, 'YYYY-MM-DD') : value;
}

type Props<Doc> = {of: Doc; sections: Section<Doc>[]};

/** The fields of a document, one card for each section. */
export const Sections = <Doc extends object>({of: document, sections}: Props<Doc>) =>
  sections.map(({title, rows}) => (
    <InfoList
      key={title}
      dataSource={[
        {label: title, isTitle: true},
        ...rows.map(([label, value, format]) => ({
          label,
          extra: write(
            typeof value === 'function' ? value(document) : (document[value] as ReactNode),
            format,
          ),
          isCopy: format === 'copied',
          isWhole: true,
          flexDirection: format === 'below',
        })),
      ]}
    />
  ));
