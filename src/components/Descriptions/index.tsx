import {Children, cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react';
import {type DimensionValue, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {cellWidth} from '@/components/Grid/cellWidth';
import {type Theme, useStyles} from '@/components/theme';
import {DescriptionsItem, type DescriptionsItemProps} from './DescriptionsItem';
import {labelWidth as widthOfLabels} from './labelWidth';

export {DescriptionsItem, type DescriptionsItemProps};

type Props = {
  column?: number;
  /** Stands after every label, unless an item has a mark of its own. */
  colon?: string;
  title?: string;
  labelWidth?: DimensionValue;
  /** For the area that holds the items. */
  customContentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const isItem = (child: ReactNode): child is ReactElement<DescriptionsItemProps> =>
  isValidElement(child) &&
  (child.type as {displayName?: string}).displayName === DescriptionsItem.displayName;

const ownOr = <Value,>(own: Value | undefined, standard: Value, shared: Value) =>
  own && own !== standard ? own : shared;

/** What `labelWidth` asks for, or as much as the longest label takes in a language with longer words. */
function commonWidth(labelWidth: DimensionValue, children: ReactNode): DimensionValue {
  if (typeof labelWidth !== 'number') return labelWidth;
  const items = Children.toArray(children).filter(isItem);
  return widthOfLabels(
    items.map(({props}) => props.label),
    labelWidth,
  );
}

/** The fields of a document, label and value, in columns of one width. */
export function Descriptions({
  column = 2,
  colon = ':',
  title = '',
  labelWidth = 'auto',
  customContentStyle,
  children,
}: Props) {
  const styles = useStyles(createStyles);
  const sharedWidth = commonWidth(labelWidth, children);
  return (
    <View>
      {title !== '' && <Text style={styles.title}>{title}</Text>}
      <View style={[styles.items, customContentStyle]}>
        {Children.map(children, child =>
          isItem(child)
            ? cloneElement(child, {
                width: cellWidth(column),
                colon: ownOr(child.props.colon, ':', colon),
                labelWidth: ownOr(child.props.labelWidth, 'auto', sharedWidth),
              })
            : child,
        )}
      </View>
    </View>
  );
}

Descriptions.Item = DescriptionsItem;

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    title: {fontSize: 14, color: colors.text, marginBottom: margins['margin-xs']},
    items: {flexDirection: 'row', flexWrap: 'wrap'},
  });
