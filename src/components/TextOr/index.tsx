import {Children, type ReactNode} from 'react';
import {Text, type TextProps} from 'react-native';

/** Also for "{count} pieces", which comes in several parts. */
function isText(content: ReactNode) {
  const parts = Children.toArray(content);
  return parts.length > 0 && parts.every(part => typeof part !== 'object');
}

/** For properties that take a text or an element: the text is drawn in this look, an element as it comes. */
export const TextOr = ({children, ...look}: TextProps) =>
  isText(children) ? <Text {...look}>{children}</Text> : children;
