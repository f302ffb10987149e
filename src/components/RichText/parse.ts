import {Parser} from 'htmlparser2';

export type RichElement = {tag: string; attributes: Record<string, string | undefined>; children: RichNode[]};

/** A text, or an element around further nodes. */
export type RichNode = string | RichElement;

/** Left out with all that they hold: they run, load or ask for something, or show nothing. */
const SHUT_OUT = new Set(
  (
    'script style head title meta link base template noscript iframe frame frameset object embed applet svg math ' +
    'form input button select textarea audio video canvas dialog'
  ).split(' '),
);

/** Reads HTML from the gateway, faulty HTML included. `wanted` lets elements in that are shut out otherwise. */
export function parseHtml(html: string, wanted: string[] = []): RichNode[] {
  const root: RichElement = {tag: '', attributes: {}, children: []};
  const open = [root];
  let shutOut = 0;
  const isShutOut = (tag: string) => SHUT_OUT.has(tag) && !wanted.includes(tag);

  const parser = new Parser({
    onopentag(tag, attributes) {
      if (isShutOut(tag)) shutOut++;
      const element = {tag, attributes, children: []};
      if (!shutOut) open[open.length - 1].children.push(element);
      open.push(element);
    },
    ontext(text) {
      if (!shutOut) open[open.length - 1].children.push(text);
    },
    onclosetag(tag) {
      if (isShutOut(tag)) shutOut--;
      open.pop();
    },
  });
  parser.end(html);
  return root.children;
}
