/*
 * Shows a shared item as a card with its picture, title and text, an optional confirm button and a
 * close icon below. It can be rendered with a visible prop, or put above all pages by calling
 * show, in which case showAbove supplies both visibility and the close function. The answers to
 * confirm and cancel are handled by useAnswers, which also tells when the button is busy.
 */
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {showAbove} from '@/components/Dialog/showAbove';
import {type Answers, useAnswers} from '@/components/Dialog/useAnswers';
import {designColors, Icons, Spinner, Text, View, XSize} from '@/components/kit';
import {Overlay} from '@/components/Overlay';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/**
 * Props from Answers are not named one by one in the component: the rest parameter collects them
 * and hands them to useAnswers.
 */
export type ShareCodePopupProps = Answers & {
  /**
   * The default texts replace only undefined. An empty title therefore stays empty, and an empty
   * okText reaches the test that leaves the button out.
   */
  title?: string;
  /** The picture's address. */
  img?: string;
  /**
   * Cut off after three lines; the title is cut after two.
   */
  content?: string;
  /** Empty: no button. */
  okText?: string;
  /**
   * Both button styles are laid over the popup's own, so they can change single properties such as
   * the background.
   */
  okBtnStyle?: StyleProp<ViewStyle>;
  okBtnTextStyle?: StyleProp<TextStyle>;
  /**
   * Matters only when the component is rendered directly. With show, visible and close are set
   * after the spread props and so replace the caller's values.
   */
  visible?: boolean;
};

/** What somebody has shared, offered with its picture. */
export function ShareCodePopup({
  title = formatMessage({id: 'common.tishi'}),
  img = '',
  content = '',
  okText = formatMessage({id: 'common.chakanxiangq'}),
  okBtnStyle,
  okBtnTextStyle,
  visible = false,
  ...answers
}: ShareCodePopupProps) {
  const styles = useStyles(createStyles);
  // The back action and the close icon share cancel, so both ways of leaving give the same answer.
  // While isBusy is true a spinner appears beside the button's text.
  const {isBusy, confirm, cancel} = useAnswers(answers);
  // Used as width and height, and halved for the corner radius, so the small picture stays a
  // circle at whatever size XSize gives. The same image is shown again, large, in the body.
  const logo = XSize(48);
  return (
    <Overlay visible={visible} position="center" onBack={cancel}>
      <View accessibilityRole="alert" style={styles.card}>
        <View style={styles.head}>
          <PreviewImage source={img} width={logo} height={logo} borderRadius={logo / 2} />
          <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
        <View style={styles.body}>
          <PreviewImage source={img} width="100%" height={XSize(280)} borderRadius={6} />
          <Text numberOfLines={3} style={styles.content}>
            {content}
          </Text>
        </View>
        {okText !== '' && (
          <View style={styles.foot}>
            <View
              accessibilityRole="button"
              aria-busy={isBusy}
              onPress={confirm}
              style={[styles.ok, okBtnStyle]}
            >
              {isBusy && <Spinner size="small" color="#FFFFFF" />}
              <Text style={[styles.okText, okBtnTextStyle]}>{okText}</Text>
            </View>
          </View>
        )}
      </View>
      <Icons
        name="closecircleo"
        size={36}
        color="#FFFFFF"
        accessibilityLabel={formatMessage({id: 'kit.close'})}
        onPress={cancel}
        style={styles.close}
      />
    </Overlay>
  );
}

/** Shows a popup above all pages, a new one at every call. `destroy` takes it away. */
export const WrapConfirm = (props: ShareCodePopupProps) =>
  showAbove((visible, close) => <ShareCodePopup {...props} visible={visible} close={close} />);

// Lets callers write ShareCodePopup.show(props) without placing the component in their own tree.
ShareCodePopup.show = WrapConfirm;

/**
 * The card is 320 wide and the body pads 16 on each side, which leaves 288 for the large picture.
 * The left margin of okText separates it from the spinner.
 */
const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    card: {flexDirection: 'column', width: 320, borderRadius: 8, backgroundColor: colors.background},
    head: {alignItems: 'center', padding: 16},
    title: {flex: 1, fontSize: 14, marginLeft: 12},
    body: {flexDirection: 'column', paddingVertical: 8, paddingHorizontal: 16},
    content: {fontSize: 14, lineHeight: 24, color: fonts.black1, marginTop: 8},
    foot: {padding: 16},
    ok: {
      flex: 1,
      justifyContent: 'center',
      alignItems: 'center',
      borderRadius: 24,
      backgroundColor: designColors.DESIGN_GREEN,
    },
    okText: {fontSize: 14, color: '#FFFFFF', paddingVertical: 12, marginLeft: 8},
    close: {marginTop: 24},
  });
