import type {Photo} from '@/platform/types';
import {page, type RouteEntry} from '@/services/route';

export type ImagePickerParams = {
  ImagePicker:
    | {
        /** The most photos that may be chosen; 1 unless said otherwise. */
        pickerMax?: number;
        /** Ids of the photos that were chosen before. */
        selectedItems?: string[];
        onSuccess?: (photos: Photo[]) => void;
      }
    | undefined;
};

/** No page of the app opens `ImagePicker`. */
export const imagePickerRoutes: RouteEntry<ImagePickerParams>[] = [
  {code: 'ImagePicker', component: page(() => import('.'))},
];
