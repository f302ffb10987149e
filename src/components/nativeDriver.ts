import {Platform} from 'react-native';

/** For `useNativeDriver` of an animation: the phone moves things without our thread, a browser cannot. */
export const onNativeDriver = Platform.OS !== 'web';
