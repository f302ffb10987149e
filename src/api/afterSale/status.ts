import {get} from '../endpoint';

export const getAsStatus = get('/as/status');
