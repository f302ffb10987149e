export {ChannelMallHeader} from './ChannelMallHeader';
export {CityBar} from './CityBar';
export {CommonMallHeader} from './CommonMallHeader';
export {STYLE_THEME} from './looks';
export {OverlayHeader} from './OverlayHeader';
export {SelfMallHeader} from './SelfMallHeader';
export {useKept} from './useKept';
