import {useVersionUpdate} from '@/services/useVersionUpdate';
import {VersionTipsModal} from '.';

/** Offers a newer version of the app once per start. A forced one cannot be put off. */
export function UpdateOffer() {
  const {
    updateModalVisible,
    isForceUpdate,
    onlineVersion,
    handleVersionUpdate,
    onClose,
    downloadStatus,
    progress,
  } = useVersionUpdate();
  return (
    <VersionTipsModal
      visible={updateModalVisible}
      closable={!isForceUpdate}
      version={onlineVersion}
      onUpdate={handleVersionUpdate}
      onClose={onClose}
      downloadStatus={downloadStatus}
      progress={progress}
    />
  );
}
