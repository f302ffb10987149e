import {each, INK, type Shape, STEEL, WHITE} from './paint';

export const appliances: Record<string, Shape> = {
  kettle: ({main, dark, light}) => `
    <path d="M68 92 42 100l4 16 30 14z" fill="${dark}"/>
    <path d="M128 90h22a14 14 0 0 1 14 16l-7 42a10 10 0 0 1-10 8" fill="none" stroke="${dark}" stroke-width="11" stroke-linecap="round"/>
    <path d="M66 78h66l12 82a9 9 0 0 1-9 10H62a9 9 0 0 1-9-10z" fill="${main}"/>
    <path d="M66 80a33 22 0 0 1 66 0z" fill="${light}"/>
    <rect x="92" y="46" width="14" height="14" rx="6" fill="${dark}"/>
    <path d="M78 96l-7 54" stroke="${WHITE}" stroke-opacity=".5" stroke-width="8" stroke-linecap="round"/>
    <rect x="48" y="164" width="102" height="10" rx="5" fill="${INK}"/>`,
  cooker: ({main, dark, light}) => `
    <rect x="34" y="82" width="132" height="86" rx="34" fill="${main}"/>
    <path d="M42 90a58 38 0 0 1 116 0z" fill="${light}"/>
    <rect x="38" y="84" width="124" height="10" rx="5" fill="${dark}"/>
    <path d="M74 60q26-24 52 0" fill="none" stroke="${dark}" stroke-width="9" stroke-linecap="round"/>
    <rect x="70" y="108" width="60" height="40" rx="12" fill="${INK}"/>
    <rect x="80" y="116" width="40" height="12" rx="3" fill="#7CF0D2"/>
    ${each([86, 100, 114], x => `<circle cx="${x}" cy="138" r="3.5" fill="${WHITE}"/>`)}
    <path d="M50 112q-2 14 4 26" fill="none" stroke="${WHITE}" stroke-opacity=".45" stroke-width="7" stroke-linecap="round"/>`,
  coffee: ({main, dark, light}) => `
    <rect x="46" y="34" width="108" height="138" rx="14" fill="${main}"/>
    <rect x="46" y="34" width="108" height="36" rx="14" fill="${dark}"/>
    ${each([70, 88, 106], x => `<circle cx="${x}" cy="52" r="5" fill="${light}"/>`)}
    <rect x="122" y="46" width="20" height="12" rx="4" fill="#7CF0D2"/>
    <rect x="60" y="80" width="80" height="72" rx="8" fill="${INK}"/>
    <path d="M86 80h28v10l-6 8H92l-6-8z" fill="${STEEL}"/>
    <path d="M97 98v16M103 98v16" stroke="#8A5A33" stroke-width="3"/>
    <path d="M80 114h40v14a16 16 0 0 1-16 16h-8a16 16 0 0 1-16-16z" fill="${WHITE}"/>
    <path d="M120 118h5a7 7 0 0 1 0 14h-6" fill="none" stroke="${WHITE}" stroke-width="5"/>
    <rect x="54" y="150" width="92" height="8" rx="4" fill="${STEEL}"/>`,
  fan: ({main, dark, light}) => `
    <path d="M94 132h12l4 32H90z" fill="${dark}"/>
    <ellipse cx="100" cy="167" rx="40" ry="8" fill="${main}"/>
    <circle cx="100" cy="84" r="56" fill="${WHITE}" fill-opacity=".75" stroke="${main}" stroke-width="7"/>
    ${each([0, 72, 144, 216, 288], turn => `<path d="M100 84c-6-22 4-42 20-42 12 8 4 32-20 42z" fill="${light}" stroke="${main}" stroke-width="2" transform="rotate(${turn} 100 84)"/>`)}
    ${each([0, 45, 90, 135], turn => `<path d="M100 30v108" stroke="${main}" stroke-opacity=".35" stroke-width="2" transform="rotate(${turn} 100 84)"/>`)}
    <circle cx="100" cy="84" r="13" fill="${dark}"/>
    <circle cx="100" cy="84" r="5" fill="${WHITE}"/>`,
  vacuum: ({main, dark, light}) => `
    <path d="M62 160 118 62" stroke="${STEEL}" stroke-width="10" stroke-linecap="round"/>
    <path d="M34 156q0-10 10-10h42q12 0 12 12v10a4 4 0 0 1-4 4H38a4 4 0 0 1-4-4z" fill="${dark}"/>
    <rect x="34" y="164" width="64" height="6" fill="${light}"/>
    <g transform="rotate(30 122 66)">
      <rect x="104" y="26" width="36" height="64" rx="14" fill="${main}"/>
      <rect x="106" y="78" width="32" height="34" rx="8" fill="${light}" fill-opacity=".9"/>
      <path d="M112 88h20M112 96h20" stroke="${dark}" stroke-width="3"/>
      <path d="M140 36h12a9 9 0 0 1 9 9v28a9 9 0 0 1-9 9h-12" fill="none" stroke="${dark}" stroke-width="9"/>
      <circle cx="122" cy="46" r="9" fill="${INK}"/><circle cx="122" cy="46" r="4" fill="#7CF0D2"/>
    </g>`,
  phone: ({main, dark, light}) => `
    <rect x="78" y="30" width="76" height="140" rx="16" fill="${dark}" transform="rotate(8 116 100)"/>
    <g transform="rotate(8 116 100)"><rect x="122" y="38" width="24" height="48" rx="10" fill="${main}"/>
    ${each([50, 72], y => `<circle cx="134" cy="${y}" r="7" fill="${INK}"/><circle cx="134" cy="${y}" r="3" fill="${light}"/>`)}</g>
    <rect x="48" y="28" width="76" height="144" rx="16" fill="${INK}"/>
    <rect x="53" y="33" width="66" height="134" rx="12" fill="${main}"/>
    <path d="M53 122c22-30 40 8 66-26v59a12 12 0 0 1-12 12H65a12 12 0 0 1-12-12z" fill="${light}"/>
    <circle cx="78" cy="72" r="15" fill="${WHITE}" fill-opacity=".85"/>
    <circle cx="86" cy="41" r="3.5" fill="${INK}"/>`,
  powerbank: ({main, dark, light}) => `
    <path d="M100 40V26q0-8 10-8h34q16 0 16 16v70" fill="none" stroke="${dark}" stroke-width="6"/>
    <rect x="152" y="100" width="16" height="24" rx="4" fill="${STEEL}"/>
    <rect x="54" y="38" width="84" height="134" rx="20" fill="${main}"/>
    <rect x="54" y="38" width="84" height="30" rx="15" fill="${dark}" fill-opacity=".35"/>
    <path d="M102 82 76 118h18l-6 30 30-40h-19z" fill="${WHITE}"/>
    ${each([78, 90, 102, 114], (x, index) => `<circle cx="${x}" cy="53" r="4" fill="${index < 3 ? '#7CF0D2' : light}"/>`)}`,
  headphones: ({main, dark, light}) => `
    <path d="M44 118v-8a56 56 0 0 1 112 0v8" fill="none" stroke="${main}" stroke-width="13" stroke-linecap="round"/>
    <path d="M58 92a46 46 0 0 1 84 0" fill="none" stroke="${light}" stroke-width="6" stroke-linecap="round"/>
    ${each([30, 136], x => `<rect x="${x}" y="104" width="34" height="62" rx="16" fill="${dark}"/>`)}
    ${each([56, 130], x => `<rect x="${x}" y="110" width="14" height="50" rx="7" fill="${light}"/>`)}
    ${each([42, 158], x => `<circle cx="${x}" cy="135" r="5" fill="${WHITE}" fill-opacity=".7"/>`)}`,
  speaker: ({main, dark, light}) => `
    <rect x="52" y="32" width="96" height="140" rx="20" fill="${main}"/>
    <rect x="60" y="40" width="80" height="124" rx="14" fill="${dark}"/>
    <circle cx="100" cy="122" r="31" fill="${light}"/><circle cx="100" cy="122" r="22" fill="${INK}"/>
    <circle cx="100" cy="122" r="9" fill="${main}"/>
    <circle cx="100" cy="66" r="15" fill="${light}"/><circle cx="100" cy="66" r="8" fill="${INK}"/>
    <path d="M66 54q0-8 8-8" stroke="${WHITE}" stroke-opacity=".5" stroke-width="4" fill="none" stroke-linecap="round"/>`,
  laptop: ({main, dark, light}) => `
    <rect x="38" y="46" width="124" height="88" rx="9" fill="${INK}"/>
    <rect x="45" y="53" width="110" height="74" rx="4" fill="${main}"/>
    <path d="M45 108c28-34 56 6 110-40v55a4 4 0 0 1-4 4H49a4 4 0 0 1-4-4z" fill="${light}"/>
    <circle cx="74" cy="76" r="10" fill="${WHITE}" fill-opacity=".85"/>
    <path d="M22 138h156l-6 12a10 10 0 0 1-9 6H37a10 10 0 0 1-9-6z" fill="${STEEL}"/>
    <path d="M82 138h36v3a4 4 0 0 1-4 4H86a4 4 0 0 1-4-4z" fill="${dark}"/>`,
  keyboard: ({main, dark, light}) => `
    <path d="M100 74V52q0-10 12-10h28" fill="none" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>
    <rect x="20" y="74" width="160" height="82" rx="14" fill="${dark}"/>
    <rect x="20" y="70" width="160" height="80" rx="14" fill="${main}"/>
    ${each([80, 97, 114], (y, row) => each([30, 47, 64, 81, 98, 115, 132, 149], (x, key) => `<rect x="${x + row * 2}" y="${y}" width="14" height="13" rx="3.5" fill="${(key + row * 3) % 7 ? WHITE : light}"/>`))}
    <rect x="30" y="131" width="28" height="12" rx="3.5" fill="${light}"/>
    <rect x="62" y="131" width="70" height="12" rx="3.5" fill="${WHITE}"/>
    <rect x="136" y="131" width="31" height="12" rx="3.5" fill="${light}"/>`,
};
