/** Draws the picture at a path, or gives nothing when there is none. */
export function drawPicture(path: string): string | undefined {
  const [, , kind, file = ''] = path.split('/');
  const name = file.replace(/\.svg$/, '');
  const [width, height] = kind === 'start' || kind === 'guide' ? [750, 1334] : [200, 200];
  if (kind === 'tab') {
    const color = name.endsWith('-chosen') ? '#00A98F' : '#909399';
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="48" height="48"><rect x="4" y="4" width="16" height="16" rx="5" fill="none" stroke="${color}" stroke-width="1.8"/></svg>`;
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">
<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#2CC7A9"/><stop offset="1" stop-color="#00856F"/></linearGradient></defs>
<rect width="${width}" height="${height}" fill="url(#g)"/>
<text x="50%" y="52%" font-size="${width / 10 + 20}" fill="#FFF" text-anchor="middle" font-weight="bold">${name}</text></svg>`;
}
