import {each, INK, type Shape, STEEL, WHITE} from './paint';

export const office: Record<string, Shape> = {
  pen: ({main, dark, light}) =>
    each([-24, 4, 32], (turn, index) => {
      const barrel = [light, dark, main][index];
      return `<g transform="rotate(${turn} 100 180)"><path d="M91 146h18l-9 24z" fill="${INK}"/>
        <rect x="89" y="46" width="22" height="102" rx="5" fill="${barrel}"/>
        <rect x="89" y="26" width="22" height="44" rx="8" fill="${index === 0 ? main : light}"/>
        <rect x="107" y="32" width="6" height="40" rx="3" fill="${STEEL}"/><rect x="93" y="78" width="4" height="60" rx="2" fill="${WHITE}" fill-opacity=".5"/></g>`;
    }),
  notebook: ({main, dark, light}) => `
    <rect x="58" y="38" width="100" height="136" rx="8" fill="${WHITE}" stroke="${STEEL}" stroke-width="2"/>
    <rect x="46" y="28" width="104" height="140" rx="10" fill="${main}"/>
    <path d="M56 28h12v140H56a10 10 0 0 1-10-10V38a10 10 0 0 1 10-10z" fill="${dark}"/>
    <rect x="84" y="56" width="50" height="34" rx="5" fill="${WHITE}" fill-opacity=".9"/>
    <path d="M92 68h34M92 78h22" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>
    <path d="M136 28v140" stroke="${light}" stroke-width="6"/><path d="M108 168v18l7-6 7 6v-18z" fill="${light}"/>`,
  paper: ({main, dark}) => `
    <path d="M40 66 64 42h112l-24 24z" fill="${WHITE}"/><path d="M152 66l24-24v100l-24 26z" fill="#D6DCE6"/>
    <rect x="40" y="66" width="112" height="102" fill="#F5F7FB"/>
    ${each([150, 157, 164], y => `<path d="M40 ${y}h112l24-26" stroke="#C7CFDB" stroke-width="1.5" fill="none"/>`)}
    <rect x="40" y="78" width="112" height="60" fill="${main}"/><path d="M152 78l24-24v58l-24 26z" fill="${dark}"/>
    <text x="96" y="121" font-family="sans-serif" font-size="38" font-weight="bold" fill="${WHITE}" text-anchor="middle">A4</text>`,
  folder: ({main, dark, light}) => `
    <path d="M34 58a9 9 0 0 1 9-9h40l14 16h60a9 9 0 0 1 9 9v84H34z" fill="${dark}"/>
    <rect x="48" y="40" width="96" height="100" rx="4" fill="${WHITE}"/>
    <path d="M60 56h60M60 68h72M60 80h48" stroke="${STEEL}" stroke-width="4" stroke-linecap="round"/>
    <path d="M24 92h152l-12 68a10 10 0 0 1-10 8H46a10 10 0 0 1-10-8z" fill="${main}"/>
    <rect x="76" y="118" width="48" height="20" rx="5" fill="${light}"/>`,
  calculator: ({main, dark, light}) => `
    <rect x="50" y="26" width="100" height="148" rx="14" fill="${dark}"/><rect x="50" y="26" width="100" height="142" rx="14" fill="${main}"/>
    <rect x="62" y="40" width="76" height="32" rx="6" fill="#DDF3E4"/>
    <text x="131" y="64" font-family="monospace" font-size="21" font-weight="bold" fill="${INK}" text-anchor="end">1288</text>
    ${each([84, 104, 124, 144], (y, row) => each([62, 82, 102, 122], (x, key) => `<rect x="${x}" y="${y}" width="16" height="15" rx="4" fill="${key === 3 ? '#FF9F43' : row ? WHITE : light}"/>`))}`,
};
