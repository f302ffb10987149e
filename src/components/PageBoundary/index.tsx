import {Component, type ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {children: ReactNode; onLeave?: () => void};

/** Keeps a page's failure to itself: it says so and leads back, and the rest of the app goes on. */
export class PageBoundary extends Component<Props, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  componentDidCatch(error: Error) {
    console.error(error);
  }

  render() {
    const {children, onLeave} = this.props;
    if (this.state.hasFailed) {
      return <FailedPage onRetry={() => this.setState({hasFailed: false})} onLeave={onLeave} />;
    }
    return children;
  }
}

function FailedPage({onRetry, onLeave}: {onRetry: () => void; onLeave?: () => void}) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.page, styles.failure]}>
      <Text accessibilityRole="alert" style={styles.text}>
        {formatMessage({id: 'app.pageFailed'})}
      </Text>
      <Tappable style={styles.button} onPress={onRetry}>
        <Text style={styles.buttonText}>{formatMessage({id: 'components.networkRetry.retrying.1'})}</Text>
      </Tappable>
      {onLeave && (
        <Tappable style={styles.leave} onPress={onLeave}>
          <Text style={styles.text}>{formatMessage({id: 'other.btn.back'})}</Text>
        </Tappable>
      )}
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: theme.colors.background},
    failure: {alignItems: 'center', justifyContent: 'center', padding: theme.paddings['padding-l']},
    text: {fontSize: 14, color: theme.fonts.black2, textAlign: 'center'},
    button: {
      marginTop: theme.margins['margin-l'],
      paddingVertical: theme.paddings['padding-xs'],
      paddingHorizontal: theme.paddings['padding-l'],
      borderRadius: 18,
      backgroundColor: theme.colors.primary,
    },
    buttonText: {fontSize: 14, color: '#FFF'},
    leave: {padding: theme.paddings['padding-s']},
  });
