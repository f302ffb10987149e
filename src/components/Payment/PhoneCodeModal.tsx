import {useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CodeCountDown} from '@/components/CodeCountDown';
import {CodeInput} from '@/components/CodeInput';
import {showAbove} from '@/components/Dialog/showAbove';
import {Icons} from '@/components/kit';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';

type Props = {
  Modalvisible: boolean;
  /** How many digits the code has. */
  maxLength: number;
  handleFinish: (code: string) => void;
  fnClosePhoneCode: () => void;
  /** What the code is for, or where it has gone. */
  hint?: string;
  /** Has another code sent; a button below the digits asks for it. */
  onResend?: () => unknown;
  /** The first code is on its way when the question opens: the next can be asked for in a minute. */
  isSent?: boolean;
};

/** Takes the code that the bank has sent to the buyer's phone. */
export function PhoneCodeModal(props: Props) {
  const {Modalvisible, maxLength, handleFinish, fnClosePhoneCode, hint, onResend, isSent} = props;
  const styles = useStyles(createStyles);
  return (
    <Overlay
      useModal
      visible={Modalvisible}
      position="center"
      opacity={0.5}
      // Where another code can be had, nothing is lost by a tap beside the digits.
      onClick={onResend && fnClosePhoneCode}
      onBack={fnClosePhoneCode}
    >
      <View style={styles.box}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {formatMessage({id: 'confirmOrder.code'})}
          </Text>
          <Tappable
            accessibilityLabel={formatMessage({id: 'kit.close'})}
            hitSlop={14}
            onPress={fnClosePhoneCode}
            style={styles.close}
          >
            <Icons name="closecircle" size={18} color="#C0C4CC" />
          </Tappable>
        </View>
        <View style={styles.body}>
          <Text style={styles.hint}>{hint ?? formatMessage({id: 'confirmOrder.alread-spen-code'})}</Text>
          {Modalvisible && (
            <CodeInput
              autoFocus
              maxLength={maxLength}
              onFinish={handleFinish}
              boxStyle={styles.digit}
              boxStyleActive={styles.next}
            />
          )}
          {Modalvisible && onResend && <Resend onResend={onResend} isSent={isSent} />}
        </View>
      </View>
    </Overlay>
  );
}

function Resend({onResend, isSent = false}: Pick<Props, 'isSent'> & {onResend: () => unknown}) {
  const styles = useStyles(createStyles);
  // The button's first press is its own, and only starts the wait.
  const isWaitingAlready = useRef(isSent);
  function ask() {
    if (!isWaitingAlready.current) onResend();
    isWaitingAlready.current = false;
  }
  return (
    <View style={styles.resend}>
      <CodeCountDown
        send={isSent}
        showState
        beforeGetCode={ask}
        render={seconds =>
          seconds
            ? joinTexts(seconds, formatMessage({id: 'formInfo.yzm.sendAgain'}))
            : formatMessage({id: 'formInfo.yzm.get'})
        }
      />
    </View>
  );
}

/** Asks for the code above whatever page is there. Gives null when the buyer closes the question. */
export const askPhoneCode = (maxLength: number) =>
  new Promise<string | null>(resolve => {
    showAbove((visible, close) => {
      const answer = (code: string | null) => {
        close();
        resolve(code);
      };
      return (
        <PhoneCodeModal
          Modalvisible={visible}
          maxLength={maxLength}
          handleFinish={answer}
          fnClosePhoneCode={() => answer(null)}
        />
      );
    });
  });

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    box: {width: '80%', borderRadius: 4, backgroundColor: colors.background},
    head: {
      alignItems: 'center',
      paddingVertical: paddings['padding-s'],
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.line,
    },
    title: {fontSize: 16, fontWeight: '600', color: fonts.black1},
    close: {position: 'absolute', right: paddings['padding-s'], top: paddings['padding-s']},
    body: {
      minHeight: 120,
      paddingBottom: paddings['padding-s'],
      paddingHorizontal: paddings['padding-s'],
      paddingTop: paddings['padding-s'],
      gap: paddings['padding-xs'],
    },
    resend: {alignItems: 'center', minHeight: 36, justifyContent: 'center'},
    hint: {textAlign: 'center', fontSize: 13, color: fonts.black3},
    digit: {borderBottomColor: '#C0C4CC'},
    next: {borderBottomColor: '#303133'},
  });
