export {FRAME_GROWTH, HEADLINE_GROWTH} from './growth';
export {spacing} from './spacing';
export {dark, science, type Theme} from './themes';
export {useStyles} from './useStyles';
