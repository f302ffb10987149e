import {get} from '../endpoint';

export const getOrderTransitionPage = get('/order/transition/page');
