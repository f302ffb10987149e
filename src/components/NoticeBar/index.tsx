import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type IconName, Icons, ThemeColor} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {Scrolling} from './Scrolling';

const THEMES = {
  default: {color: ThemeColor.orange[5], backgroundColor: ThemeColor.orange[1]},
  danger: {color: 'red', backgroundColor: ThemeColor.red[1]},
};

type Props = {
  theme?: keyof typeof THEMES;
  icon?: IconName;
  hasIcon?: boolean;
  hasArrow?: boolean;
  closable?: boolean;
  onClick?: () => void;
  /** Milliseconds that a long text rests before it runs. */
  delay?: number;
  /** A text that is wider than the strip runs through it. */
  scrollable?: boolean;
  /** Without scrolling: a long text takes more lines. */
  wrapable?: boolean;
  children?: ReactNode;
};

/** A strip with something that the user should know. */
export function NoticeBar({
  theme = 'default',
  icon = 'sound',
  hasIcon = true,
  hasArrow = false,
  closable = false,
  onClick,
  delay = 2000,
  scrollable = true,
  wrapable = false,
  children,
}: Props) {
  const styles = useStyles(createStyles);
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return null;

  const {color, backgroundColor} = THEMES[theme];
  const notice = (
    <TextOr numberOfLines={scrollable || wrapable ? undefined : 1} style={[styles.text, {color}]}>
      {children}
    </TextOr>
  );
  const content = (
    <>
      {hasIcon && <Icons name={icon || 'sound'} size={16} color={color} />}
      {scrollable ? (
        <Scrolling delay={delay}>{notice}</Scrolling>
      ) : (
        <View style={styles.still}>{notice}</View>
      )}
      {hasArrow && <Icons name="right" size={16} color={color} />}
    </>
  );
  return (
    <View style={[styles.strip, {backgroundColor}]}>
      {onClick ? (
        <Tappable onPress={() => onClick()} style={styles.notice} fade={0.6}>
          {content}
        </Tappable>
      ) : (
        <View style={styles.notice}>{content}</View>
      )}
      {closable && (
        <Icons
          name="close"
          size={16}
          color={color}
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          onPress={() => setIsClosed(true)}
        />
      )}
    </View>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-xs'],
    },
    notice: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    still: {flex: 1},
    text: {fontSize: 12, lineHeight: 18},
  });
