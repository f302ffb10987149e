import {each, INK, type Shape, STEEL, WHITE} from './paint';

const NUT = '#C98B4B';

export const daily: Record<string, Shape> = {
  tea: ({main, dark, light}) => `
    <rect x="56" y="56" width="88" height="116" rx="9" fill="${main}"/>
    <rect x="50" y="32" width="100" height="34" rx="9" fill="${dark}"/><path d="M50 58h100" stroke="${light}" stroke-width="4"/>
    <circle cx="100" cy="116" r="31" fill="${light}"/>
    <path d="M100 140q-24-14-12-42 22 8 12 42 2-30 22-30 2 22-22 30z" fill="#3F8F5B"/>
    <path d="M66 76v84" stroke="${WHITE}" stroke-opacity=".4" stroke-width="6" stroke-linecap="round"/>`,
  beans: ({main, dark, light}) => `
    <path d="M56 44h88l8 22v96a10 10 0 0 1-10 10H58a10 10 0 0 1-10-10V66z" fill="${main}"/>
    <path d="M56 30h88v16l8 20H48l8-20z" fill="${dark}"/><path d="M56 40h88" stroke="${light}" stroke-width="4"/>
    <rect x="64" y="84" width="72" height="66" rx="8" fill="${WHITE}"/>
    ${each([-28, 24], (turn, index) => `<g transform="rotate(${turn} ${84 + index * 30} 116)"><ellipse cx="${84 + index * 30}" cy="116" rx="13" ry="19" fill="#6B4226"/><path d="M${84 + index * 30} 99q-7 17 0 34" fill="none" stroke="#D9B38C" stroke-width="3.5"/></g>`)}`,
  nuts: ({main, dark, light}) => `
    <path d="M50 36l8 8 8-8 8 8 9-8 8 8 9-8 9 8 8-8 9 8 8-8 8 8 8-8v126q-50 16-100 0z" fill="${main}"/>
    <rect x="50" y="50" width="100" height="22" fill="${dark}"/>
    <path d="M60 61h50" stroke="${WHITE}" stroke-width="6" stroke-linecap="round"/>
    <ellipse cx="100" cy="120" rx="36" ry="32" fill="${light}"/>
    ${each([0, 1, 2, 3, 4], index => `<ellipse cx="${[82, 104, 120, 92, 112][index]}" cy="${[112, 104, 122, 132, 138][index]}" rx="8" ry="12" fill="${index % 2 ? NUT : '#9A5F2C'}" transform="rotate(${index * 47} ${[82, 104, 120, 92, 112][index]} ${[112, 104, 122, 132, 138][index]})"/>`)}`,
  rice: ({main, dark, light}) => `
    <path d="M62 50q-8-14-2-22 40 10 80 0 6 8-2 22 26 52 8 118-46 10-92 0-18-66 8-118z" fill="#F7EBD3"/>
    <path d="M60 48q40 12 80 0l2 10q-42 12-84 0z" fill="${main}"/>
    <circle cx="100" cy="112" r="33" fill="${main}"/><circle cx="100" cy="112" r="27" fill="none" stroke="${light}" stroke-width="2.5"/>
    <text x="100" y="127" font-family="sans-serif" font-size="40" font-weight="bold" fill="${WHITE}" text-anchor="middle">米</text>
    <path d="M58 152q42 10 84 0" fill="none" stroke="${dark}" stroke-opacity=".5" stroke-width="4" stroke-dasharray="8 6"/>`,
  honey: ({main, dark, light}) => `
    <path d="M58 62h84q12 8 12 22v68a20 20 0 0 1-20 20H66a20 20 0 0 1-20-20V84q0-14 12-22z" fill="#F6A71C"/>
    <path d="M58 84v62" stroke="#FFE3A1" stroke-width="8" stroke-linecap="round"/>
    <rect x="54" y="36" width="92" height="28" rx="8" fill="${main}"/><path d="M54 50h92" stroke="${dark}" stroke-width="3"/>
    <path d="M100 82l32 18v36l-32 18-32-18v-36z" fill="${WHITE}"/>
    <ellipse cx="100" cy="120" rx="17" ry="12" fill="#FFC83D"/><path d="M94 109v22M104 109v22" stroke="${INK}" stroke-width="5"/>
    <ellipse cx="92" cy="104" rx="7" ry="10" fill="${light}" transform="rotate(-30 92 104)"/><ellipse cx="108" cy="104" rx="7" ry="10" fill="${light}" transform="rotate(30 108 104)"/>`,
  pump: ({main, dark, light}) => `
    <path d="M92 60V36H66a8 8 0 0 0-8 8v4" fill="none" stroke="${dark}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
    <rect x="92" y="30" width="30" height="14" rx="6" fill="${dark}"/><rect x="100" y="40" width="12" height="20" fill="${STEEL}"/>
    <rect x="84" y="56" width="44" height="18" rx="5" fill="${dark}"/>
    <rect x="62" y="72" width="88" height="100" rx="22" fill="${main}"/>
    <rect x="78" y="94" width="56" height="58" rx="12" fill="${WHITE}" fill-opacity=".92"/>
    <path d="M106 102q-24 26 0 40 24-14 0-40z" fill="${main}"/><path d="M98 124q0 8 7 10" stroke="${light}" stroke-width="4" fill="none" stroke-linecap="round"/>`,
  toothbrush: ({main, dark, light}) =>
    each(
      [-16, 16],
      (turn, index) => `<g transform="rotate(${turn} 100 176)">
      <rect x="92" y="26" width="16" height="148" rx="8" fill="${index ? main : dark}"/>
      <rect x="94" y="104" width="12" height="54" rx="6" fill="${light}"/>
      ${each([30, 38, 46, 54, 62], y => `<rect x="106" y="${y}" width="18" height="6" rx="2" fill="${y % 3 ? WHITE : '#8FD8F5'}"/>`)}</g>`,
    ),
  detergent: ({main, dark, light}) => `
    <rect x="66" y="26" width="38" height="24" rx="6" fill="${light}"/><rect x="70" y="46" width="30" height="12" fill="${dark}"/>
    <path fill-rule="evenodd" d="M62 56h56q34 6 38 44v60a12 12 0 0 1-12 12H56a12 12 0 0 1-12-12V78q2-18 18-22zm62 18q-8 0-8 8v26q0 8 8 8h10q8 0 8-8-2-30-18-34z" fill="${main}"/>
    <path d="M56 120h88v36H56z" fill="${WHITE}"/>
    ${each([0, 1, 2], index => `<circle cx="${76 + index * 24}" cy="${index % 2 ? 132 : 140}" r="${9 - index}" fill="none" stroke="${main}" stroke-width="4"/>`)}
    <path d="M58 80v26" stroke="${WHITE}" stroke-opacity=".5" stroke-width="7" stroke-linecap="round"/>`,
  tissue: ({main, dark, light}) => `
    <path d="M70 92q-12-34 14-54 8 14 22 8 16 4 24-8 16 26 4 54z" fill="${WHITE}"/><path d="M92 90q-6-22 6-36M112 90q8-18 2-34" stroke="#DCE3EC" stroke-width="4" fill="none"/>
    <path d="M30 96 48 78h108l16 18z" fill="${light}"/><ellipse cx="101" cy="88" rx="40" ry="6" fill="${dark}" fill-opacity=".4"/>
    <rect x="28" y="94" width="146" height="76" rx="8" fill="${main}"/>
    <path d="M28 146q36-26 74 0t72 0v16a8 8 0 0 1-8 8H36a8 8 0 0 1-8-8z" fill="${dark}" fill-opacity=".55"/>
    <circle cx="100" cy="122" r="12" fill="${WHITE}"/>`,
  bottle: ({main, dark, light}) => `
    <path d="M86 54q2-12 6-16 0-12 8-12t8 12q4 4 6 16z" fill="#F7C59F"/>
    <rect x="68" y="52" width="64" height="22" rx="7" fill="${main}"/><path d="M78 54v18M90 54v18M102 54v18M114 54v18" stroke="${dark}" stroke-opacity=".5" stroke-width="3"/>
    <path d="M72 74h56q10 10 10 24v60a14 14 0 0 1-14 14H76a14 14 0 0 1-14-14V98q0-14 10-24z" fill="${WHITE}" stroke="${light}" stroke-width="5"/>
    <path d="M66 106h68v52a10 10 0 0 1-10 10H76a10 10 0 0 1-10-10z" fill="#FFF2DC"/>
    ${each([112, 126, 140], y => `<path d="M118 ${y}h14" stroke="${main}" stroke-width="4" stroke-linecap="round"/>`)}
    <path d="M92 148q-14-10-8-18 6-4 8 4 4-8 10-2 4 8-10 16z" fill="${main}"/>`,
  blocks: ({main, dark, light}) =>
    each([0, 1, 2], index => {
      const [x, y, color] = [
        [34, 112, main],
        [102, 112, '#FFC83D'],
        [68, 50, '#FF7A66'],
      ][index] as [number, number, string];
      return `${each([x + 8, x + 36], stud => `<rect x="${stud}" y="${y - 8}" width="20" height="12" rx="4" fill="${color}"/>`)}
        <rect x="${x}" y="${y}" width="64" height="58" rx="8" fill="${color}"/><rect x="${x + 8}" y="${y + 8}" width="48" height="42" rx="6" fill="${WHITE}" fill-opacity=".28"/>
        ${[`<circle cx="${x + 32}" cy="${y + 29}" r="12" fill="${light}"/>`, `<rect x="${x + 21}" y="${y + 18}" width="22" height="22" rx="4" fill="${dark}"/>`, `<path d="M${x + 32} ${y + 16}l14 25H${x + 18}z" fill="${WHITE}"/>`][index]}`;
    }),
  bear: ({main, dark}) => `
    <ellipse cx="100" cy="142" rx="42" ry="34" fill="#B9804F"/><ellipse cx="100" cy="146" rx="24" ry="20" fill="#E9C9A3"/>
    ${each([60, 140], x => `<circle cx="${x}" cy="44" r="18" fill="#B9804F"/><circle cx="${x}" cy="44" r="9" fill="#E9C9A3"/><ellipse cx="${x}" cy="166" rx="17" ry="12" fill="#A66E3E"/>`)}
    <circle cx="100" cy="76" r="47" fill="#C48D5C"/><ellipse cx="100" cy="92" rx="22" ry="17" fill="#F3DEC2"/>
    ${each([80, 120], x => `<circle cx="${x}" cy="70" r="6" fill="${INK}"/><circle cx="${x + 2}" cy="68" r="2" fill="${WHITE}"/>`)}
    <ellipse cx="100" cy="84" rx="7" ry="5" fill="${INK}"/><path d="M92 96q8 7 16 0" fill="none" stroke="${INK}" stroke-width="3" stroke-linecap="round"/>
    <path d="M100 122 74 110v26zM100 122l26-12v26z" fill="${main}"/><circle cx="100" cy="122" r="7" fill="${dark}"/>`,
};
