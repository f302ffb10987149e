import {kept} from '../route';

/** Pictures that the app has sent, by the path that they are served at. */
export const uploads = kept(() => new Map<string, {type: string; bytes: Buffer}>());
