import {lazy, Suspense, useRef} from 'react';
import {useVersionUpdate} from '@/services/useVersionUpdate';

// Most starts have nothing to offer and need none of its code.
const VersionTipsModal = lazy(() => import('.').then(({VersionTipsModal: modal}) => ({default: modal})));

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
  const wasOffered = useRef(false);
  wasOffered.current ||= updateModalVisible;
  if (!wasOffered.current) return null;
  return (
    <Suspense>
      <VersionTipsModal
        visible={updateModalVisible}
        closable={!isForceUpdate}
        version={onlineVersion}
        onUpdate={handleVersionUpdate}
        onClose={onClose}
        downloadStatus={downloadStatus}
        progress={progress}
      />
    </Suspense>
  );
}
