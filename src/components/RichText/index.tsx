import {Fragment, type ReactNode, useMemo} from 'react';
import {StyleSheet, Text, type TextStyle, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {lookOf} from './looks';
import {parseHtml, type RichElement, type RichNode} from './parse';
import {RichPicture} from './RichPicture';

export type {RichElement};

/** Draws an element in place of the usual way. `children` is its content, drawn. */
export type DrawElement = (element: RichElement, children: ReactNode) => ReactNode;

type Props = {
  html: string | null | undefined;
  /** How wide the pictures are drawn. */
  width: number;
  /** Elements that the page draws itself, by their tag; the only way to have a `video` drawn. */
  elements?: Record<string, DrawElement>;
};

const NO_ELEMENTS = {};

const BLOCKS = new Set(
  (
    'p div section article header footer main aside nav figure figcaption blockquote pre center address ' +
    'h1 h2 h3 h4 h5 h6 ul ol li dl dt dd table caption colgroup thead tbody tfoot tr td th hr img video'
  ).split(' '),
);

/** Stands on lines of its own, by itself or for what it holds. */
const isBlock = (node: RichNode): node is RichElement =>
  typeof node !== 'string' && (BLOCKS.has(node.tag) || node.children.some(isBlock));

const isWebAddress = (address: string | undefined): address is string => /^https?:\/\//i.test(address ?? '');

/** HTML that the gateway sends, drawn as the phone's own texts and pictures. None of it runs. */
export function RichText({html, width, elements = NO_ELEMENTS}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const nodes = useMemo(() => parseHtml(html ?? '', Object.keys(elements)), [html, elements]);

  /** Only what the page gives: every record also answers to names like `constructor`. */
  const drawnByPage = (tag: string) => (Object.keys(elements).includes(tag) ? elements[tag] : undefined);

  const openLink = (url: string) =>
    navigation.navigate('WebViewInfo', {url, contents: {title: url, content: ''}});

  /** Texts and what stands in a line with them. */
  function line(node: RichNode, key: number): ReactNode {
    if (typeof node === 'string') return node.replace(/[ \t\r\n\f]+/g, ' ');
    if (node.tag === 'br') return '\n';
    const children = node.children.map(line);
    const draw = drawnByPage(node.tag);
    if (draw) return <Fragment key={key}>{draw(node, children)}</Fragment>;
    const {href} = node.attributes;
    const isLink = node.tag === 'a' && isWebAddress(href);
    return (
      <Text
        key={key}
        accessibilityRole={isLink ? 'link' : undefined}
        onPress={isLink ? () => openLink(href) : undefined}
        style={lookOf(node)}
      >
        {children}
      </Text>
    );
  }

  /** Blocks one below the other; the texts between two of them make a paragraph. */
  function column(list: RichNode[], look: TextStyle): ReactNode[] {
    const drawn: ReactNode[] = [];
    let run: RichNode[] = [];
    const endRun = () => {
      if (run.some(node => typeof node !== 'string' || node.trim())) {
        drawn.push(
          <Text key={drawn.length} style={[styles.text, look]}>
            {trimmed(run).map(line)}
          </Text>,
        );
      }
      run = [];
    };
    for (const node of list) {
      if (!isBlock(node)) {
        run.push(node);
        continue;
      }
      endRun();
      drawn.push(<Fragment key={drawn.length}>{block(node, look)}</Fragment>);
    }
    endRun();
    return drawn;
  }

  function block(element: RichElement, outerLook: TextStyle): ReactNode {
    const {tag, attributes, children} = element;
    const look = {...outerLook, ...lookOf(element)};
    const draw = drawnByPage(tag);
    if (draw) return draw(element, column(children, look));
    switch (tag) {
      case 'img':
        if (!attributes.src) return null;
        return <RichPicture source={attributes.src} width={width} label={attributes.alt || undefined} />;
      case 'a': {
        const {href} = attributes;
        if (!isWebAddress(href)) return <View style={styles.blocks}>{column(children, look)}</View>;
        return (
          <Tappable accessibilityRole="link" onPress={() => openLink(href)}>
            {/* A tap on a picture in it belongs to the link. */}
            <View style={[styles.blocks, styles.untouched]}>{column(children, look)}</View>
          </Tappable>
        );
      }
      case 'hr':
        return <View style={styles.rule} />;
      case 'ul':
      case 'ol':
        return <View style={styles.blocks}>{listItems(element, look)}</View>;
      case 'blockquote':
        return <View style={[styles.blocks, styles.quote]}>{column(children, look)}</View>;
      case 'table':
      case 'thead':
      case 'tbody':
      case 'tfoot':
        return <View>{column(children, look)}</View>;
      case 'tr':
        return <View style={styles.row}>{column(children, look)}</View>;
      case 'td':
      case 'th':
        return (
          <View style={[styles.cell, {flex: Number(attributes.colspan) || 1}]}>{column(children, look)}</View>
        );
      default:
        return <View style={styles.blocks}>{column(children, look)}</View>;
    }
  }

  function listItems({tag, children}: RichElement, look: TextStyle): ReactNode[] {
    return children
      .filter(child => typeof child !== 'string')
      .map((item, index) => (
        // The list never changes its order: it is drawn from one text.
        // biome-ignore lint/suspicious/noArrayIndexKey: see above
        <View key={index} style={styles.item}>
          <Text style={[styles.text, look]}>{tag === 'ol' ? `${index + 1}.` : '•'}</Text>
          <View style={styles.itemContent}>{column(item.children, {...look, ...lookOf(item)})}</View>
        </View>
      ));
  }

  return <View style={styles.blocks}>{column(nodes, {})}</View>;
}

/** Blanks at the ends of a paragraph come from how the HTML is written. */
function trimmed(run: RichNode[]): RichNode[] {
  const last = run.length - 1;
  return run.map((node, index) => {
    if (typeof node !== 'string') return node;
    const start = index === 0 ? node.trimStart() : node;
    return index === last ? start.trimEnd() : start;
  });
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    blocks: {gap: margins['margin-xs']},
    untouched: {pointerEvents: 'none'},
    text: {fontSize: 14, lineHeight: 22, color: fonts.black1},
    rule: {height: 1, backgroundColor: colors.border},
    quote: {paddingLeft: paddings['padding-s'], borderLeftWidth: 3, borderLeftColor: colors.border},
    row: {flexDirection: 'row'},
    cell: {
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: fonts.black3,
      padding: paddings['padding-xxs'],
    },
    item: {flexDirection: 'row', gap: margins['margin-xs']},
    itemContent: {flex: 1, gap: margins['margin-xs']},
  });
