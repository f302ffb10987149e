// The app itself does not load this file: at start-up it takes only the folder of the language in force.
export {default as en_US} from './en-US';
export {default as ko_KR} from './ko-KR';
export {default as zh_CN} from './zh-CN';
