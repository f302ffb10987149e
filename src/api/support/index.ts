export * from './file';
export * from './im';
export * from './message';
export * from './mobileMessage';
export * from './mobilePushDevice';
export * from './platform';
export * from './sms';
