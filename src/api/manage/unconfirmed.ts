import {get} from '../endpoint';

// The gateway's contract lacks these endpoints, which the app needs. The paths are our proposal:
// they still have to be confirmed with the gateway's operator.

export const getManageParameterManageDetails = get<{code: string}, {parameterValue: string}>(
  '/manage/parameter/manage/details',
);
