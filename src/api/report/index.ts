export * from './feign';
export * from './mall';
export * from './memberHome';
export * from './mobileMenu';
export * from './mobileTodo';
export * from './platformHome';
export * from './settlement';
