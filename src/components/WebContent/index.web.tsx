import type {WebContentProps} from './types';

const frameStyle = {flex: 1, width: '100%', border: 'none'};

/** Web content inside a page of the app. */
export function WebContent(props: WebContentProps) {
  if ('url' in props) {
    return <iframe title={props.title} src={props.url} style={frameStyle} />;
  }
  return <iframe title={props.title} srcDoc={props.html} sandbox="allow-popups" style={frameStyle} />;
}
