import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {LoadingIcon} from '@/components/LoadingIcon';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  /** The next page is being fetched. */
  loading?: boolean;
  /** The list is complete. */
  noMore?: boolean;
  /** The last call has failed: says so, and asks again when pressed. */
  onRetry?: () => void;
  text?: string;
  noMoreText?: string;
  color?: string;
  size?: number;
  textSize?: number;
  /** The icon above the text in place of beside it. */
  vertical?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

/** The foot of a list that loads page by page. */
export function LoadMore({
  loading = false,
  noMore = false,
  onRetry,
  text = formatMessage({id: 'views.ShowCase.index.zhengzaijiazai'}),
  noMoreText = formatMessage({id: 'views.ShowCase.index.meiyougengduola'}),
  color = science.fonts.black4,
  size = 14,
  textSize = 12,
  vertical = false,
  customStyle,
}: Props) {
  const styles = useStyles(createStyles);
  const textStyle = {fontSize: textSize, color};
  if (loading && text) {
    return (
      <View accessibilityLiveRegion="polite" style={[styles.foot, vertical && styles.vertical, customStyle]}>
        <LoadingIcon size={size} color={color} />
        <Text style={textStyle}>{text}</Text>
      </View>
    );
  }
  if (!loading && onRetry) {
    return (
      <Tappable fade={0.6} onPress={onRetry} style={[styles.foot, customStyle]}>
        <Text accessibilityLiveRegion="polite" style={[textStyle, styles.retry]}>
          {formatMessage({id: 'components.loadMore.failed'})}
        </Text>
      </Tappable>
    );
  }
  if (!loading && noMore && noMoreText) {
    return (
      <View style={[styles.foot, customStyle]}>
        <Text style={textStyle}>{noMoreText}</Text>
      </View>
    );
  }
  return null;
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    foot: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-xs'],
    },
    vertical: {flexDirection: 'column'},
    retry: {color: fonts.black2},
  });
