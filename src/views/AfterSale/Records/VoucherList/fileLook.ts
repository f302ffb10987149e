import type {IconName} from '@/components/kit';

type Look = {icon: IconName; color: string; ground: string};

const WORD: Look = {icon: 'wordfile1', color: '#2266EE', ground: '#E9F3FF'};
const TABLE: Look = {icon: 'exclefile1', color: '#00A98F', ground: '#E4F7EF'};
const PDF: Look = {icon: 'pdffile1', color: '#7A3FF2', ground: '#F4EFFE'};
const OTHER: Look = {icon: 'unknowfile1', color: '#303133', ground: '#F5F6F7'};
const LOOKS: Record<string, Look> = {'.doc': WORD, '.docx': WORD, '.xls': TABLE, '.xlsx': TABLE, '.pdf': PDF};

/** How a file that can't be shown is drawn; a picture has no such look. */
export const fileLook = (address: string): Look | undefined =>
  /\.(png|jpe?g|gif|webp)$/.test(address)
    ? undefined
    : (LOOKS[/\.[^./]*$/.exec(address)?.[0] ?? ''] ?? OTHER);
