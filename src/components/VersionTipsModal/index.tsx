import {Text, View} from 'react-native';
import {Button, Icons} from '@/components/kit';
import {Overlay} from '@/components/Overlay';
import {TagLabel} from '@/components/TagLabel';
import {useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import type {DownloadStatus} from '@/services/useVersionUpdate';
import {Rocket} from './Rocket';
import createStyles from './styles';

type Props = {
  visible: boolean;
  /** False for an update that the user has to take. */
  closable?: boolean;
  onUpdate: () => void;
  version: string;
  onClose: () => void;
  downloadStatus?: DownloadStatus;
  /** How much of the package has arrived, 0 to 1. */
  progress?: number;
};

const BUTTON_TEXTS: Record<DownloadStatus, TextId> = {
  free: 'components.versionTipsModal.lijishengji',
  downloading: 'components.versionTipsModal.zhengzaixiazaizhong',
  downloaded: 'components.versionTipsModal.xiazaiwancheng',
  error: 'components.versionTipsModal.xiazaishibai',
};

/** Offers a new version of the app, and shows how its download goes. */
export function VersionTipsModal({
  visible,
  closable = true,
  onUpdate,
  version,
  onClose,
  downloadStatus = 'free',
  progress = 0,
}: Props) {
  const styles = useStyles(createStyles);
  const percent = Math.round(progress * 100);
  const isDownloading = downloadStatus === 'downloading';
  return (
    <Overlay
      useModal
      staysAbove={!closable}
      visible={visible}
      position="center"
      onBack={closable ? onClose : undefined}
    >
      <View style={styles.card}>
        <Rocket />
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: 'components.versionTipsModal.faxianxinbanben'})}
        </Text>
        <TagLabel
          name={`${formatMessage({id: 'components.versionTipsModal.banben'})} ${version}`}
          type="default"
        />
        <Text style={styles.text}>{formatMessage({id: 'components.versionTipsModal.faxianxinbanben_'})}</Text>
        <View
          // Its place stays, so that nothing moves under the finger.
          aria-hidden={!isDownloading}
          accessibilityRole="progressbar"
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={percent}
          style={[styles.track, !isDownloading && styles.hidden]}
        >
          <View style={[styles.progress, {width: `${percent}%`}]} />
        </View>
        <View style={styles.foot}>
          <Button block onPress={onUpdate} style={styles.button}>
            {formatMessage({id: BUTTON_TEXTS[downloadStatus]}) +
              (isDownloading && percent ? ` ${percent}%` : '')}
          </Button>
        </View>
      </View>
      {closable && (
        <Icons
          name="closecircleo"
          size={24}
          color="#FFFFFF"
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          onPress={onClose}
          style={styles.close}
        />
      )}
    </Overlay>
  );
}
