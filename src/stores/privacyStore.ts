import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import type {Notice} from '@/api/types/content';
import {getAsyncStorage, PRIVACY_STATUS, setAsyncStorage} from '@/services/storage';
import type {RootStore} from './rootStore';

/** Whether the user has agreed to the privacy notices. */
export class PrivacyStore {
  isAgree = false;
  privacyDatas: Notice[] = [];
  /** Loading the notices failed; the consent page offers a retry. */
  isTimeout = false;

  /** Settles when the stored consent has been read. */
  readonly isRestored: Promise<void>;

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {rootStore: false, isRestored: false, privacyDatas: observableRef},
      {autoBind: true},
    );
    this.isRestored = this.fetchPrivacyStatus();
  }

  async fetchPrivacyStatus() {
    const isAgree = await getAsyncStorage(PRIVACY_STATUS).catch(() => false);
    runInAction(() => {
      this.isAgree = Boolean(isAgree);
    });
  }

  async setPrivacyStatus(isAgree: boolean) {
    await setAsyncStorage(PRIVACY_STATUS, String(isAgree));
    runInAction(() => {
      this.isAgree = isAgree;
    });
  }

  setPrivacyDatas(notices: Notice[]) {
    // Whatever the gateway sends, the user can agree.
    this.privacyDatas = Array.isArray(notices) ? notices.filter(Boolean) : [];
  }

  setIsTimeout(isTimeout: boolean) {
    this.isTimeout = isTimeout;
  }
}
