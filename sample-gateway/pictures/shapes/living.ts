import {each, INK, type Shape, STEEL, WHITE} from './paint';

export const living: Record<string, Shape> = {
  bedding: ({main, dark, light}) => `
    <rect x="28" y="142" width="144" height="30" rx="14" fill="${dark}"/>
    <rect x="28" y="112" width="144" height="34" rx="16" fill="${main}"/>
    <path d="M40 128h108" stroke="${WHITE}" stroke-opacity=".5" stroke-width="4" stroke-dasharray="9 8" stroke-linecap="round"/>
    <path d="M42 58q58-18 116 0 14 26 0 54-58 14-116 0-14-28 0-54z" fill="${light}"/>
    <path d="M54 68q46-12 92 0" fill="none" stroke="${WHITE}" stroke-width="6" stroke-linecap="round"/>
    ${each([70, 100, 130], x => `<path d="M${x} 80q8 8 0 18-8-10 0-18z" fill="${main}"/>`)}`,
  towel: ({main, dark, light}) => `
    ${each([140, 108, 76], (y, index) => {
      const color = [dark, main, light][index];
      return `<rect x="34" y="${y}" width="132" height="32" rx="16" fill="${color}"/>
        <path d="M60 ${y}h12v32H60z" fill="${WHITE}" fill-opacity=".4"/><path d="M78 ${y}h5v32h-5z" fill="${WHITE}" fill-opacity=".4"/>
        <path d="M158 ${y + 16}a8 8 0 1 0-8 8" fill="none" stroke="${INK}" stroke-opacity=".25" stroke-width="4" stroke-linecap="round"/>`;
    })}
    <path d="M100 72q-18-8-14-30 20 4 14 30 2-24 20-24 0 20-20 24z" fill="#6DBB5A"/>`,
  lamp: ({main, dark, light}) => `
    <path d="M114 78 60 166h112l-22-96z" fill="#FFE08A" fill-opacity=".45"/>
    <path d="M66 162 42 98l62-46" fill="none" stroke="${dark}" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"/>
    <circle cx="42" cy="98" r="9" fill="${light}"/>
    <path d="M94 52a32 32 0 0 1 56 8l6 12-58 16-4-14z" fill="${main}"/>
    <path d="M108 84l42-12a22 14 0 0 1-42 12z" fill="#FFF4C7"/>
    <ellipse cx="70" cy="166" rx="40" ry="8" fill="${INK}"/>`,
  chair: ({main, dark, light}) => `
    <path d="M100 122v32M66 166l34-14 34 14M100 152v16" stroke="${INK}" stroke-width="8" stroke-linecap="round" fill="none"/>
    ${each([64, 100, 136], x => `<circle cx="${x}" cy="170" r="6" fill="${STEEL}"/>`)}
    <rect x="78" y="22" width="44" height="20" rx="9" fill="${dark}"/>
    <path d="M66 56a14 14 0 0 1 14-14h40a14 14 0 0 1 14 14l-6 48H72z" fill="${main}"/>
    ${each([56, 68, 80, 92], y => `<path d="M78 ${y}h44" stroke="${light}" stroke-opacity=".7" stroke-width="4" stroke-linecap="round"/>`)}
    <path d="M46 84h12v22M154 84h-12v22" fill="none" stroke="${INK}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>
    <rect x="48" y="104" width="104" height="22" rx="11" fill="${dark}"/>`,
  cup: ({main, dark, light}) => `
    <rect x="66" y="56" width="68" height="116" rx="16" fill="${main}"/>
    <path d="M72 30h56a6 6 0 0 1 6 6v28H66V36a6 6 0 0 1 6-6z" fill="${dark}"/>
    <rect x="66" y="62" width="68" height="8" fill="${STEEL}"/>
    <path d="M80 84v66" stroke="${WHITE}" stroke-opacity=".5" stroke-width="9" stroke-linecap="round"/>
    <path d="M108 104q-18 18 0 32 18-14 0-32z" fill="${light}"/>
    <path d="M134 36h8q12 0 12 12" fill="none" stroke="${STEEL}" stroke-width="6" stroke-linecap="round"/>`,
  shirt: ({main, dark, light}) => `
    <path d="M72 36 30 62l18 38 20-9v77a6 6 0 0 0 6 6h52a6 6 0 0 0 6-6V91l20 9 18-38-42-26a30 20 0 0 1-56 0z" fill="${main}"/>
    <path d="M72 36a30 20 0 0 0 56 0" fill="none" stroke="${dark}" stroke-width="7"/>
    <path d="M68 91V72M132 91V72" stroke="${dark}" stroke-opacity=".5" stroke-width="4" stroke-linecap="round"/>
    <circle cx="100" cy="108" r="19" fill="${light}"/><path d="M88 112l9-12 7 8 5-5 6 9z" fill="${dark}"/>`,
  jacket: ({main, dark, light}) => `
    <path d="M68 44 42 56q-8 4-10 14l-8 82 24 4 12-56v68a6 6 0 0 0 6 6h68a6 6 0 0 0 6-6v-68l12 56 24-4-8-82q-2-10-10-14l-26-12z" fill="${main}"/>
    <path d="M74 48q-4-20 26-22 30 2 26 22l-26 18z" fill="${dark}"/><path d="M84 46q16-14 32 0l-16 14z" fill="${INK}" fill-opacity=".45"/>
    <path d="M100 66v108" stroke="${light}" stroke-width="5"/>
    <path d="M74 130l14 10M126 130l-14 10" stroke="${dark}" stroke-width="6" stroke-linecap="round"/>
    <path d="M60 92h80" stroke="${light}" stroke-width="7" stroke-opacity=".85"/>`,
  shoe: ({main, dark, light}) => `
    <path d="M26 84q14 12 36-4l16-12 10 4q14 34 50 42 34 6 36 30v8H26z" fill="${main}"/>
    <path d="M26 84q14 12 36-4l4 40-40 8z" fill="${dark}"/>
    <path d="M22 148h154v8a14 14 0 0 1-14 14H36a14 14 0 0 1-14-14z" fill="${WHITE}"/><path d="M22 156h154" stroke="${light}" stroke-width="5"/>
    ${each([0, 1, 2], step => `<path d="M${84 + step * 13} ${92 + step * 9}l14-9" stroke="${WHITE}" stroke-width="5" stroke-linecap="round"/>`)}
    <path d="M66 142q20-26 64-14" fill="none" stroke="${light}" stroke-width="8" stroke-linecap="round"/>`,
  backpack: ({main, dark, light}) => `
    <path d="M78 46v-8a22 18 0 0 1 44 0v8" fill="none" stroke="${INK}" stroke-width="8"/>
    <rect x="34" y="100" width="24" height="56" rx="11" fill="${dark}"/><rect x="142" y="100" width="24" height="56" rx="11" fill="${dark}"/>
    <rect x="48" y="40" width="104" height="134" rx="36" fill="${main}"/>
    <path d="M62 92a38 32 0 0 1 76 0" fill="none" stroke="${light}" stroke-width="5"/>
    <rect x="62" y="108" width="76" height="52" rx="13" fill="${dark}"/><path d="M62 124h76" stroke="${light}" stroke-width="4"/>
    <rect x="94" y="120" width="12" height="18" rx="4" fill="${light}"/>`,
};
