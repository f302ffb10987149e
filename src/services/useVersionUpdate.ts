import {useState} from 'react';
import {Platform} from 'react-native';
import {PublicApi} from '@/api';
import type {AppVersionRecord} from '@/api/types/content';
import {installedApp} from '@/platform/installedApp';
import {outside} from '@/platform/outside';
import {packages} from '@/platform/packages';
import {IOS_APP_URL, IS_DEV} from '@/settings';
import {isNewerVersion} from './appVersions';
import {useLoaded} from './useLoaded';
import {useSubmit} from './useSubmit';

export type DownloadStatus = 'free' | 'downloading' | 'downloaded' | 'error';

/** The record's version has a letter in front: "v1.2.3". */
const numberOf = ({version}: AppVersionRecord) => version.slice(1);

/** Knows the newest version of the app, offers it when it is newer than the installed one, and installs it. */
export function useVersionUpdate() {
  const currentVersion = installedApp.version();
  // Its failure has been told; the next start asks again.
  const {data: offered} = useLoaded(
    () => (IS_DEV ? undefined : PublicApi.getManageMobileAppVersionFindNew()),
    [],
  );
  // A record without a version offers nothing.
  const record = typeof offered?.version === 'string' ? offered : undefined;
  const [isClosed, setIsClosed] = useState(false);
  const [downloadStatus, setDownloadStatus] = useState<DownloadStatus>('free');
  const [progress, setProgress] = useState(0);

  const isNew = Boolean(record && isNewerVersion(currentVersion, numberOf(record)));
  const isForceUpdate = record?.type === 1;

  const [handleVersionUpdate] = useSubmit(async () => {
    if (Platform.OS === 'ios') {
      await outside.open(IOS_APP_URL);
      return;
    }
    if (!record) return;
    setProgress(0);
    setDownloadStatus('downloading');
    const file = await packages
      .download({
        address: record.installPack,
        fileName: `velmora-${record.version}.apk`,
        onProgress: setProgress,
      })
      .catch(error => {
        setDownloadStatus('error');
        throw error;
      });
    setDownloadStatus('downloaded');
    await packages.install(file);
  });

  return {
    isForceUpdate,
    updateModalVisible: isNew && !isClosed,
    onClose: () => setIsClosed(!isForceUpdate),
    isNew,
    currentVersion,
    onlineVersion: record?.version ?? '',
    handleVersionUpdate,
    id: record?.id,
    downloadStatus,
    progress,
  };
}
