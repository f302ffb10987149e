import logo from '@assets/images/logo.png';
import {type ComponentType, createContext, useContext, useEffect, useState} from 'react';
import {Image, Text, View} from 'react-native';
import {useStyles} from '@/components/theme';
import {SKIP} from '@/services/startText';
import {SkipBadge} from '../SkipBadge';
import createStyles from './styles';

const SECONDS = 5;
/** Milliseconds in which the first frame is drawn. */
const FIRST_FRAME = 20;

/** Hands the splash page its part that knows the rest of the app, as soon as that is there. */
export const AfterSplash = createContext<ComponentType<{isOver: boolean}> | undefined>(undefined);

/** Five seconds with the start picture, or until they are skipped. It is the first to show, and needs little code. */
export function SplashView() {
  const styles = useStyles(createStyles);
  const [isOver, setIsOver] = useState(false);
  // The badge comes after the rest, which is on screen sooner without it. It goes by the clock: a browser draws no frames
  // in a tab behind another one, and the countdown goes on there.
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(true), FIRST_FRAME);
    return () => clearTimeout(timer);
  }, []);
  const Next = useContext(AfterSplash);
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        {Next && <Next isOver={isOver} />}
        {isDrawn && (
          <SkipBadge seconds={SECONDS} style={styles.badge} onLeave={() => setIsOver(true)}>
            {left => `${SKIP}  ${left}`}
          </SkipBadge>
        )}
      </View>
      <View style={styles.brand}>
        <Image source={logo} style={styles.logo} />
        <Text style={styles.name}>Velmora商城</Text>
      </View>
    </View>
  );
}
