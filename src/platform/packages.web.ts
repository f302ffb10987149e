import type {Packages} from './types';

/** A browser has no place for an app package: it fetches it, to show how that goes, and installs nothing. */
export const packages: Packages = {
  async download({address, onProgress}) {
    if (!address.startsWith('https://')) throw new Error('A package is only fetched over https');
    const answer = await fetch(address);
    if (!answer.ok || !answer.body) throw new Error(`The package did not arrive: ${answer.status}`);
    const size = Number(answer.headers.get('Content-Length'));
    const reader = answer.body.getReader();
    let arrived = 0;
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      arrived += part.value.length;
      if (size > 0) onProgress?.(Math.min(1, arrived / size));
    }
    return address;
  },
  async install() {},
};
