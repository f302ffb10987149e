/*
 * Offers a row of share targets, either in a sheet or in place, and carries out the chosen one. A
 * web page is passed to WeChat directly. A commodity is first saved under a code, then its text is
 * copied, and the result kept in state switches the view from the sheet to CodeDialog. From there
 * the user opens the target's app, which closes everything on success.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Toast} from '@/components/kit';
import {SlideUpPanel} from '@/components/SlideUpPanel';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {AppMissing} from '@/platform/AppMissing';
import {outside} from '@/platform/outside';
import {wechat} from '@/platform/wechat';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useUnlessClosed} from '@/services/useUnlessClosed';
import {useStores} from '@/stores';
import {CodeDialog} from './CodeDialog';
import {type CommodityInfo, shareCommodity} from './shareCommodity';
import {TargetRow} from './TargetRow';
import {type ShareChannel, TARGETS} from './targets';

/** A web page to share. */
export type ShareInfo = {title?: string; description?: string; thumbImageUrl?: string; webpageUrl?: string};

export type ShareViewProps = {
  title?: string;
  /** A thing of the app goes out as a code that is copied, a web page straight to WeChat. */
  type?: 'commodity' | 'url';
  commodityInfo?: CommodityInfo;
  shareInfo?: ShareInfo;
  /**
   * Order is kept in the row, but channels that cannot serve the given type are left out.
   */
  shareChannelList?: ShareChannel[];
  /** Shows a sheet over the page; without it the targets are drawn in place. */
  haveIcon?: boolean;
  visible?: boolean;
  /**
   * Called with false when the sheet or dialog closes. Without it, only the dialog's own state is
   * reset.
   */
  setVisible?: (visible: boolean) => void;
};

const SHEET_CHANNELS: ShareChannel[] = ['wechat', 'wechat_moments'];

/** The ways to share something with friends. */
export const ShareView = observer(function ShareView({
  title = formatMessage({id: 'common.fenxiangzhi'}),
  type = 'commodity',
  commodityInfo = {},
  shareInfo = {},
  shareChannelList = SHEET_CHANNELS,
  haveIcon = false,
  visible = false,
  setVisible,
}: ShareViewProps) {
  const styles = useStyles(createStyles);
  const {userStore} = useStores();
  // The channel is remembered with the text because the dialog's button label and the app to open
  // depend on it. It starts as 'wechat' so that the TARGETS lookup works before anything has been
  // copied.
  const [copied, setCopied] = useState({text: '', channel: SHEET_CHANNELS[0], isShown: false});

  // Only isShown is reset; the text and channel stay as they were.
  function hide() {
    setCopied({...copied, isShown: false});
    setVisible?.(false);
  }

  async function sharePage(channel: ShareChannel) {
    const {scene, missing} = TARGETS[channel];
    // Compared with undefined because 0 is a valid scene: a test for falsiness would stop sharing
    // to 'wechat'.
    if (scene === undefined) return;
    // The defaults turn missing fields into empty strings. The title is renamed because the
    // component already has a title of its own.
    const {title: name = '', description = '', thumbImageUrl = '', webpageUrl = ''} = shareInfo;
    try {
      await wechat.shareWebPage({title: name, description, thumbImageUrl, webpageUrl, scene});
    } catch (error) {
      // A missing app gets the channel's own message; other errors go to the toast as they are.
      Toast.show(error instanceof AppMissing ? formatMessage({id: missing}) : error);
    }
  }

  const unlessClosed = useUnlessClosed(visible);
  // A commodity goes out in two steps: shareCommodity saves it and gives back a function, and only
  // that function writes the clipboard. After a failed save copy is undefined, so there is no text
  // and the dialog stays closed. The failure has already been told by then.
  const [share, isSharing] = useSubmit(async (channel: ShareChannel) => {
    if (type === 'url') return sharePage(channel);
    const copy = await shareCommodity(userStore.userInfo, commodityInfo);
    return unlessClosed(async () => {
      const text = await copy?.();
      if (text) setCopied({text, channel, isShown: true});
    });
  });

  async function openApp() {
    const {app, missing} = TARGETS[copied.channel];
    // When the app does not open, the dialog stays up with its text, and the toast says what is
    // missing.
    if (await outside.open(app)) hide();
    else Toast.show(formatMessage({id: missing}));
  }

  // For a web page only channels with a scene remain: ['wechat', 'qq'] becomes ['wechat']. For a
  // commodity both stay. The in test comes first, so an unknown channel is dropped before its
  // scene is read.
  const channels = shareChannelList.filter(
    channel => channel in TARGETS && (type === 'commodity' || TARGETS[channel].scene !== undefined),
  );
  const targets = <TargetRow channels={channels} isBusy={isSharing} onChoose={share} />;
  // Sheet and dialog take turns: once isShown is true the sheet hides although visible is still
  // true. In place there is no visible to heed, so the dialog depends on isShown alone.
  return (
    <>
      {haveIcon ? (
        <SlideUpPanel useModal visible={visible && !copied.isShown} onClose={hide}>
          <FrameText accessibilityRole="header" style={styles.title}>
            {title}
          </FrameText>
          {targets}
          <View style={styles.band} />
          <Tappable onPress={hide} fade={0.6}>
            <FrameText style={styles.cancel}>
              {formatMessage({id: 'components.shareButton.cancel'})}
            </FrameText>
          </Tappable>
        </SlideUpPanel>
      ) : (
        <View style={styles.inPlace}>{targets}</View>
      )}
      <CodeDialog
        visible={copied.isShown && (visible || !haveIcon)}
        text={copied.text}
        action={formatMessage({id: TARGETS[copied.channel].action})}
        onOpen={openApp}
        onClose={hide}
      />
    </>
  );
});

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    title: {
      fontSize: 16,
      fontWeight: '500',
      textAlign: 'center',
      color: fonts.black1,
      paddingTop: 32,
      paddingBottom: 16,
      marginHorizontal: 16,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    band: {height: 8, backgroundColor: colors.border},
    inPlace: {alignItems: 'center'},
    cancel: {padding: 16, fontSize: 16, textAlign: 'center', color: fonts.black1},
  });
