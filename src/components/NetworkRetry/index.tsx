import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Text, View} from 'react-native';
import {Empty} from '@/components/Empty';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {NoNetworkIcon} from './NoNetworkIcon';
import createStyles from './styles';

const RETRYING_LOOK = 500;

type Props = {
  isTimeout: boolean;
  /** Shown after a time-out in place of the usual failure view. */
  renderTimeOut?: ReactNode;
  children?: ReactNode;
  onRetry?: () => void;
  /** What the gateway said, where it was not the connection that failed. */
  why?: string;
};

/** Shows a page's content, or after a time-out what went wrong and a way to try again. */
export function NetworkRetry({isTimeout, renderTimeOut, children, ...failure}: Props) {
  if (!isTimeout) return <>{children}</>;
  return <>{renderTimeOut || <Failure {...failure} />}</>;
}

function Failure({onRetry, why}: Pick<Props, 'onRetry' | 'why'>) {
  const styles = useStyles(createStyles);
  const [isRetrying, setIsRetrying] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function retry() {
    setIsRetrying(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsRetrying(false), RETRYING_LOOK);
    onRetry?.();
  }

  return (
    <View style={styles.failure}>
      {why ? <Empty /> : <NoNetworkIcon />}
      <Text accessibilityRole="alert" style={styles.title}>
        {why || formatMessage({id: 'components.networkRetry.tips.1'})}
      </Text>
      {!why && <Text style={styles.hint}>{formatMessage({id: 'components.networkRetry.tips.2'})}</Text>}
      <Tappable aria-busy={isRetrying} onPress={retry} style={[styles.button, isRetrying && styles.retrying]}>
        <FrameText style={styles.buttonText}>
          {formatMessage({id: 'components.networkRetry.retrying.1'})}
        </FrameText>
      </Tappable>
    </View>
  );
}
