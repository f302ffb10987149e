import type {Attachment} from '@/api/types/afterSale';
import {createImageInstance, type UploadItem} from '@/components/Upload/uploadItem';
import {splitFileName} from '@/services/utilities';

/** Files of an application as a field for pictures takes them. Each keeps its name. */
export const uploadItemsOf = (files?: Attachment[] | null): UploadItem[] =>
  (files ?? []).map(({fileName, filePath}, index) =>
    createImageInstance(filePath, {
      _id: `${index} ${filePath}`,
      fileName: fileName || splitFileName(filePath),
      status: 'done',
    }),
  );

/** What the gateway keeps of the field: files that have not arrived there are left out. */
export const attachmentsOf = (items: UploadItem[]): Attachment[] =>
  items.filter(({status}) => status === 'done').map(({fileName, uri}) => ({fileName, filePath: uri}));
