import {each, INK, type Shape, STEEL, WHITE} from './paint';

export const tools: Record<string, Shape> = {
  drill: ({main, dark, light}) => `
    <rect x="150" y="73" width="34" height="6" rx="3" fill="${STEEL}"/>
    <path d="M128 60h16l10 8v16l-10 8h-16z" fill="${INK}"/>
    <path d="M62 92h40l-10 50H60z" fill="${dark}"/>
    <rect x="34" y="50" width="100" height="50" rx="18" fill="${main}"/>
    <path d="M102 102q10 2 4 18" fill="none" stroke="${INK}" stroke-width="8" stroke-linecap="round"/>
    <path d="M46 66v18M56 66v18M66 66v18" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>
    <rect x="82" y="66" width="40" height="16" rx="8" fill="${light}"/>
    <rect x="46" y="138" width="62" height="30" rx="8" fill="${INK}"/>
    <rect x="54" y="148" width="46" height="8" rx="4" fill="${main}"/>`,
  toolbox: ({main, dark, light}) => `
    <path d="M70 76V62q0-12 12-12h36q12 0 12 12v14" fill="none" stroke="${INK}" stroke-width="11"/>
    <rect x="26" y="74" width="148" height="94" rx="12" fill="${main}"/>
    <path d="M38 74h124a12 12 0 0 1 12 12v26H26V86a12 12 0 0 1 12-12z" fill="${dark}"/>
    <rect x="26" y="108" width="148" height="7" fill="${INK}" fill-opacity=".35"/>
    ${each([48, 132], x => `<rect x="${x}" y="98" width="20" height="28" rx="5" fill="${light}"/><rect x="${x + 5}" y="104" width="10" height="6" rx="2" fill="${INK}"/>`)}
    <rect x="78" y="126" width="44" height="22" rx="5" fill="${WHITE}" fill-opacity=".85"/>
    <path d="M86 137h28" stroke="${dark}" stroke-width="5" stroke-linecap="round"/>`,
  wrench: ({main, dark, light}) => `
    <g transform="rotate(42 100 100)">
      <path d="M78 14v28l22 12 22-12V14a36 36 0 0 1-8 66v82a14 14 0 0 1-28 0V80a36 36 0 0 1-8-66z" fill="${STEEL}"/>
      <path d="M90 92h20v66a10 10 0 0 1-20 0z" fill="${main}"/>
      <path d="M95 100v44" stroke="${light}" stroke-width="4" stroke-linecap="round"/>
      <circle cx="100" cy="160" r="5" fill="${dark}"/>
    </g>`,
  screwdriver: ({main, dark, light}) => `
    <g transform="rotate(-38 100 100)"><rect x="95" y="92" width="10" height="70" fill="${STEEL}"/><path d="M92 158h16l-4 18h-8z" fill="${INK}"/>
      <rect x="82" y="18" width="36" height="80" rx="15" fill="${dark}"/><path d="M92 32v50M108 32v50" stroke="${main}" stroke-width="5" stroke-linecap="round"/></g>
    <g transform="rotate(38 100 100)"><rect x="95" y="92" width="10" height="70" fill="${STEEL}"/><path d="M95 160h10l-5 16z" fill="${INK}"/>
      <rect x="82" y="18" width="36" height="80" rx="15" fill="${main}"/><path d="M92 32v50M108 32v50" stroke="${light}" stroke-width="5" stroke-linecap="round"/></g>`,
  tape: ({main, dark, light}) => `
    <path d="M110 146h72v16h-72z" fill="#FFE08A"/><path d="M178 142h8v26h-8z" fill="${STEEL}"/>
    ${each([122, 134, 146, 158, 170], x => `<path d="M${x} 146v8" stroke="${INK}" stroke-width="2.5"/>`)}
    <path d="M64 40h44a42 42 0 0 1 42 42v70a12 12 0 0 1-12 12H52a24 24 0 0 1-24-24V76a36 36 0 0 1 36-36z" fill="${main}"/>
    <circle cx="88" cy="102" r="40" fill="${dark}"/><circle cx="88" cy="102" r="31" fill="${light}"/>
    <path d="M72 102h32M88 86v32" stroke="${dark}" stroke-width="7" stroke-linecap="round"/>`,
  helmet: ({main, dark, light}) => `
    <path d="M58 134q6 34 42 36 36-2 42-36" fill="none" stroke="${INK}" stroke-width="6"/>
    <path d="M36 128a64 70 0 0 1 128 0z" fill="${main}"/>
    <path d="M84 62q16-10 32 0l-4 66H88z" fill="${light}"/>
    <path d="M52 116q2-28 20-42" fill="none" stroke="${WHITE}" stroke-opacity=".55" stroke-width="8" stroke-linecap="round"/>
    <path d="M26 124h148a9 9 0 0 1 0 18H26a9 9 0 0 1 0-18z" fill="${dark}"/>`,
  gloves: ({main, dark, light}) => `
    <g transform="rotate(-12 76 100)">${glove(22, dark, light)}</g>
    <g transform="rotate(12 124 100)">${glove(74, main, light)}</g>`,
  extinguisher: ({main, dark, light}) => `
    <path d="M110 52q46-6 46 36v38" fill="none" stroke="${INK}" stroke-width="8" stroke-linecap="round"/>
    <path d="M148 122h16l4 34h-24z" fill="${INK}"/>
    <rect x="60" y="66" width="66" height="108" rx="24" fill="#E23B3B"/>
    <rect x="82" y="48" width="22" height="22" fill="${STEEL}"/>
    <path d="M62 34h58l-4 16H78z" fill="${INK}"/>
    <rect x="60" y="102" width="66" height="40" fill="${WHITE}"/>
    <path d="M93 108q16 14 0 28-16-14 0-28z" fill="${main}"/>
    <path d="M72 150h42" stroke="${light}" stroke-width="4"/><path d="M74 84v12" stroke="${WHITE}" stroke-opacity=".6" stroke-width="6" stroke-linecap="round"/>
    <circle cx="93" cy="59" r="6" fill="${WHITE}" stroke="${dark}" stroke-width="2"/>`,
};

function glove(x: number, color: string, cuff: string) {
  const fingers = [58, 44, 42, 52].map((top, index) => [x + 22 + index * 15, top]);
  return `${fingers.map(([left, top]) => `<rect x="${left}" y="${top}" width="14" height="60" rx="7" fill="${color}"/>`).join('')}
    <rect x="${x + 4}" y="84" width="15" height="46" rx="7.5" fill="${color}" transform="rotate(-28 ${x + 12} 122)"/>
    <rect x="${x + 22}" y="84" width="59" height="60" rx="14" fill="${color}"/>
    <rect x="${x + 24}" y="142" width="55" height="24" rx="6" fill="${cuff}"/>`;
}
