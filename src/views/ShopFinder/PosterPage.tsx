import {LinearGradient} from 'expo-linear-gradient';
import type {ReactElement, ReactNode} from 'react';
import {type ScrollViewProps, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Header, useFadingHeader} from '@/components/Header';
import {Picture} from '@/components/Picture';
import {type Theme, useStyles} from '@/components/theme';

const HEIGHT = 200;

type ListLook = {head: ReactElement; contentStyle: ViewStyle; onScroll: ScrollViewProps['onScroll']};

type Props = {
  title: string;
  /** Address of the picture at the top. */
  picture: string | undefined;
  /** The header stands fully once the page has scrolled so far. */
  fadeOver: number;
  /** Draws the page's list, given what begins it, its room, and what follows its scrolling. */
  children: (list: ListLook) => ReactNode;
};

/** A list under a picture of the page's full width. The header comes when the picture scrolls away. */
export function PosterPage({title, picture, fadeOver, children}: Props) {
  const styles = useStyles(createStyles);
  const {onScroll, isShown, style} = useFadingHeader(fadeOver);
  const head = (
    <LinearGradient
      colors={['#2CC9AB', '#007D6A']}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 1}}
      style={styles.poster}
    >
      {/* Until the picture covers it, or where there is none, the page still says what it is. */}
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Picture source={picture ? {uri: picture} : null} transition={300} style={StyleSheet.absoluteFill} />
      {/* The way back is white, and the picture may be, too. */}
      <LinearGradient colors={['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)']} style={styles.shade} />
    </LinearGradient>
  );
  return (
    <View style={styles.page}>
      {children({head, contentStyle: styles.content, onScroll})}
      {isShown ? <Header transparent statusBar title={title} style={style} /> : <Header.BackBtn />}
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    content: {paddingHorizontal: paddings['padding-xs'], paddingBottom: paddings['padding-m']},
    // Up to both edges of the page.
    poster: {
      justifyContent: 'flex-end',
      height: HEIGHT,
      marginHorizontal: -margins['margin-xs'],
      marginBottom: margins['margin-xs'],
      padding: paddings['padding-l'],
    },
    title: {fontSize: 24, lineHeight: 32, fontWeight: '700', color: '#FFFFFF'},
    shade: {position: 'absolute', top: 0, left: 0, right: 0, height: 88, pointerEvents: 'none'},
  });
