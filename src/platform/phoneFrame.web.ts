const PHONE = {width: 390, height: 844};

/** On a wide screen the browser draws the app in a frame of a phone's size, as a page within the page. */
export function drawnInPhoneFrame(): boolean {
  if (window.self !== window.top || window.innerWidth <= 600) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; geolocation; clipboard-read; clipboard-write';
  const height = Math.min(PHONE.height, window.innerHeight - 32);
  frame.style.cssText = `width:${PHONE.width}px;height:${height}px;border:0;border-radius:24px;background:#fff;box-shadow:0 8px 40px rgba(0,0,0,.2)`;
  document.body.style.cssText = 'margin:0;height:100vh;display:grid;place-items:center;background:#eef0f3';
  document.body.replaceChildren(frame);
  frame.onload = () => showTitleOf(frame.contentDocument);
  return true;
}

/** The browser's tab names the page that is open in the frame. */
function showTitleOf(app: Document | null) {
  if (!app) return;
  const follow = () => {
    document.title = app.title;
  };
  follow();
  new MutationObserver(follow).observe(app.head, {childList: true, subtree: true, characterData: true});
}
