import type {ReactNode} from 'react';
import {DescriptionsItem} from '@/components/Descriptions';
import {science} from '@/components/theme';

type Props = {
  title?: string;
  colon?: boolean;
  /** Colour of the label. */
  color?: string;
  fontSize?: number;
  /** Of the label, so that the values of several rows stand in one column. */
  width?: number;
  /** The value. */
  children?: ReactNode;
};

/** One label with its value on the card of a list. */
export const FieldRow = ({
  title = '',
  colon = true,
  color = science.fonts.black3,
  fontSize = 14,
  width = 76,
  children,
}: Props) => (
  <DescriptionsItem
    // At the end of the label, also where that takes two lines.
    label={colon ? `${title}:` : title}
    colon=""
    labelWidth={width}
    customLabelStyle={{color, fontSize}}
    customContentStyle={{fontSize}}
  >
    {children}
  </DescriptionsItem>
);
