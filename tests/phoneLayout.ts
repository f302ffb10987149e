import {readFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import type {Page} from 'playwright-core';
import type {Node, Yoga} from 'yoga-layout/load';

const ENGINE = join(dirname(require.resolve('yoga-layout/load')), '..');

/**
 * Lays the page on screen out as a phone does, with the phone's own engine, and tells what stands elsewhere there than in
 * the browser. The two disagree on some styles: on a phone a button may take the whole row and push the next one out.
 */
export async function phoneFaults(page: Page): Promise<string[]> {
  const files = '**/phone-engine/**';
  await page.route(files, route =>
    route.fulfill({
      contentType: 'text/javascript',
      body: readFileSync(join(ENGINE, new URL(route.request().url()).pathname.split('/phone-engine/')[1])),
    }),
  );
  const faults = await page.evaluate(compare);
  await page.unroute(files);
  return faults;
}

/** Runs in the browser. */
async function compare(): Promise<string[]> {
  /** So far apart two places look different. Heights are left out: each system has letters of its own. */
  const NOTICEABLE = 10;
  /** How React Native Web marks what stands in the code as `Text` and `View`. */
  const TEXT = '.css-146c3p1, .css-1jxf684';
  const VIEW = '.css-g5y9jx';
  if (!document.querySelector(TEXT)) throw new Error('React Native Web marks its texts in another way');
  // @ts-expect-error: the route above answers with the engine.
  const engine = await import('/phone-engine/src/load.js');
  const yoga: Yoga = await engine.loadYoga();
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL);
  config.setPointScaleFactor(3);

  type Box = {element: Element; node: Node; around?: Box; isMoved: boolean};
  const boxes: Box[] = [];

  /** The engine's number for a word of a style sheet: `center` is ALIGN_CENTER. */
  const choice = (kind: string, word: string, otherwise: string): never =>
    ((yoga as unknown as Record<string, number>)[`${kind}_${word.toUpperCase().replace('-', '_')}`] ??
      (yoga as unknown as Record<string, number>)[`${kind}_${otherwise}`]) as never;

  /** Texts shrink in a browser by themselves, on a phone only when their style says so. */
  const shrinking = [...document.styleSheets]
    .flatMap(sheet => [...sheet.cssRules] as CSSStyleRule[])
    .filter(({selectorText, style}) => selectorText?.startsWith('.') && style?.flexShrink)
    .map(({selectorText}) => selectorText)
    .join();

  function setStyle(element: Element, node: Node, isText: boolean) {
    const styles = element.computedStyleMap();
    const word = (name: string) => String(styles.get(name));
    /** A length or a share; nothing for words such as `auto`. */
    const size = (name: string) => {
      const text = word(name);
      return /^-?[\d.]+px$/.test(text)
        ? Number.parseFloat(text)
        : /%$/.test(text)
          ? (text as '1%')
          : undefined;
    };
    const isBox = word('display') === 'flex';
    node.setPositionType(choice('POSITION_TYPE', word('position'), 'RELATIVE'));
    node.setFlexDirection(choice('FLEX_DIRECTION', isBox ? word('flex-direction') : 'column', 'COLUMN'));
    node.setFlexWrap(choice('WRAP', word('flex-wrap'), 'NO_WRAP'));
    node.setJustifyContent(choice('JUSTIFY', word('justify-content'), 'FLEX_START'));
    node.setAlignItems(choice('ALIGN', word('align-items'), 'STRETCH'));
    node.setAlignSelf(choice('ALIGN', word('align-self'), 'AUTO'));
    node.setAlignContent(choice('ALIGN', word('align-content'), 'FLEX_START'));
    node.setOverflow(choice('OVERFLOW', word('overflow-y').replace('auto', 'scroll'), 'VISIBLE'));
    node.setFlexGrow(Number(word('flex-grow')));
    const shrinks = !isText || element.matches(shrinking) || (element as HTMLElement).style.flexShrink;
    node.setFlexShrink(shrinks ? Number(word('flex-shrink')) : 0);
    node.setFlexBasis(word('flex-basis') === '0%' ? 0 : (size('flex-basis') ?? 'auto'));
    node.setWidth(size('width') ?? 'auto');
    node.setHeight(size('height') ?? 'auto');
    node.setMinWidth(size('min-width') || undefined);
    node.setMinHeight(size('min-height') || undefined);
    // Texts of one line have the whole width by themselves in a browser.
    if (!isText || word('max-width') !== '100%') node.setMaxWidth(size('max-width'));
    node.setMaxHeight(size('max-height'));
    node.setGap(yoga.GUTTER_ROW, size('row-gap'));
    node.setGap(yoga.GUTTER_COLUMN, size('column-gap'));
    const [across, down = 1] = word('aspect-ratio').split('/').map(Number);
    if (across) node.setAspectRatio(across / down);
    const {borderTopWidth, borderRightWidth, borderBottomWidth, borderLeftWidth} = getComputedStyle(element);
    const borders = [borderTopWidth, borderRightWidth, borderBottomWidth, borderLeftWidth];
    for (const [place, name] of ['top', 'right', 'bottom', 'left'].entries()) {
      const edge = choice('EDGE', name, '');
      node.setPosition(edge, size(name));
      node.setMargin(edge, word(`margin-${name}`) === 'auto' ? 'auto' : size(`margin-${name}`));
      node.setPadding(edge, size(`padding-${name}`));
      node.setBorder(edge, Number.parseFloat(borders[place]));
    }
  }

  /** As wide as its words, in as many lines as it then needs. */
  function measureText(element: Element, node: Node) {
    const range = document.createRange();
    range.selectNodeContents(element);
    const lines: {top: number; bottom: number; left: number; right: number}[] = [];
    for (const {top, bottom, left, right, width} of range.getClientRects()) {
      if (!width) continue;
      const line = lines.find(known => top < known.bottom - 2 && bottom > known.top + 2);
      if (!line) lines.push({top, bottom, left, right});
      else Object.assign(line, {left: Math.min(line.left, left), right: Math.max(line.right, right)});
    }
    const full = lines.reduce((sum, {left, right}) => sum + right - left, 0);
    const lineHeight = element.clientHeight / Math.max(1, lines.length);
    node.setMeasureFunc((width, mode) => {
      const isFree = mode === yoga.MEASURE_MODE_UNDEFINED || full <= width + 0.6;
      return {
        width: mode === yoga.MEASURE_MODE_EXACTLY || !isFree ? width : full,
        height: lineHeight * (isFree ? 1 : Math.ceil(full / Math.max(1, width))),
      };
    });
  }

  function read(element: Element, around?: Box) {
    const {display, transform} = getComputedStyle(element);
    if (display === 'none' || element.matches('script, style, noscript')) return;
    const isMoved = around?.isMoved || !/^(none|matrix\(1, 0, 0, 1, 0, 0\))$/.test(transform);
    const box: Box = {element, node: yoga.Node.createWithConfig(config), around, isMoved};
    boxes.push(box);
    around?.node.insertChild(box.node, around.node.getChildCount());
    const isText = element.matches(TEXT);
    setStyle(element, box.node, isText);
    if (isText) measureText(element, box.node);
    // A picture, a field or a drawing has no boxes of its own; it is as large as its style says.
    else if (element.matches(`${VIEW}, :has(${VIEW}, ${TEXT})`))
      for (const child of element.children) read(child, box);
    else if (!element.querySelector('img') && element.tagName !== 'IMG') {
      const {width, height} = element.getBoundingClientRect();
      box.node.setMeasureFunc(() => ({width: element.tagName === 'INPUT' ? 40 : width, height}));
    }
  }

  const root = document.getElementById('root')!;
  read(root);
  const [{node}] = boxes;
  node.setWidth(window.innerWidth);
  node.setHeight(window.innerHeight);
  node.calculateLayout(undefined, undefined);

  const faults: string[] = [];
  const wrong = new Set<Box>();
  for (const box of boxes.slice(1)) {
    const around = box.around!;
    const [own, outer] = [box.element.getBoundingClientRect(), around.element.getBoundingClientRect()];
    const [left, width] = [own.left - outer.left + around.element.scrollLeft, own.width];
    const phone = box.node.getComputedLayout();
    const isElsewhere =
      Math.abs(phone.left - left) > NOTICEABLE || Math.abs(phone.width - width) > NOTICEABLE;
    const isGone = own.height > NOTICEABLE && phone.height < 1;
    if (wrong.has(around)) wrong.add(box);
    else if (!box.isMoved && box.element.textContent && (isElsewhere || isGone)) {
      wrong.add(box);
      const place = (from: number, wide: number) => `${Math.round(from)} to ${Math.round(from + wide)}`;
      faults.push(
        `"${box.element.textContent.slice(0, 20)}" reaches from ${place(left, width)}, on a phone ` +
          (isGone ? 'it has no height' : `from ${place(phone.left, phone.width)}`),
      );
    }
  }
  node.freeRecursive();
  config.free();
  return faults;
}
