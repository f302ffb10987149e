import type {ReactNode} from 'react';
import {addOverlay} from '@/components/OverlayHost';

/** How long a closed dialog stays for its fade. */
const FADE = 500;

/** Shows a dialog above all pages, from anywhere. `destroy` takes it away, and so does the `close` that it is given. */
export function showAbove(draw: (visible: boolean, close: () => void) => ReactNode) {
  const overlay = addOverlay(null);
  function destroy() {
    overlay.update(draw(false, destroy));
    setTimeout(overlay.destroy, FADE);
  }
  overlay.update(draw(true, destroy));
  return {destroy};
}
