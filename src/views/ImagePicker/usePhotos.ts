import {useCallback, useEffect, useRef, useState} from 'react';
import {mediaLibrary} from '@/platform/mediaLibrary';
import type {Photo} from '@/platform/types';

type Access = 'asking' | 'all' | 'some' | 'none';

/** The phone's photos, newest first, page by page. */
export function usePhotos() {
  const [access, setAccess] = useState<Access>('asking');
  const [photos, setPhotos] = useState<Photo[]>([]);
  const next = useRef<string | undefined>(undefined);
  const isLoading = useRef(false);

  const load = useCallback(async (after?: string) => {
    if (isLoading.current) return;
    isLoading.current = true;
    try {
      const page = await mediaLibrary.photos(after);
      next.current = page.next;
      setPhotos(old => (after === undefined ? page.photos : [...old, ...page.photos]));
    } catch (error) {
      console.warn('The photos could not be read', error);
    } finally {
      isLoading.current = false;
    }
  }, []);

  useEffect(() => {
    mediaLibrary.askAccess().then(
      answer => {
        setAccess(answer);
        if (answer !== 'none') load();
      },
      () => setAccess('none'),
    );
  }, [load]);

  async function pickMore() {
    await mediaLibrary.pickMore();
    await load();
  }

  return {
    access,
    photos,
    loadMore: () => {
      if (next.current !== undefined) load(next.current);
    },
    pickMore,
  };
}
