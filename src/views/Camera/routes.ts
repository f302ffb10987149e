import {page, type RouteEntry} from '@/services/route';

export type CameraParams = {Camera: undefined};

export const cameraRoutes: RouteEntry<CameraParams>[] = [
  {code: 'Camera', component: page(() => import('.')), isFullScreen: true},
];
