/** What the services of the phone have in common with their twins in the browser. */

export type TextStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

export type PushEvent = {
  notificationEventType: 'notificationArrived' | 'notificationOpened';
  /** Names the notification on this phone. */
  messageID: string;
  title?: string;
  content?: string;
  /** What the gateway sent along. */
  extras?: {messageId?: number | string; [name: string]: unknown};
};

/** Ends the listening. */
export type StopListening = () => void;

export type PushService = {
  /** Asks for what the service needs. More calls do nothing. */
  start(): void;
  /**
   * Under this name the gateway reaches the phone; null while the service is out of reach, and always in a build without
   * the push service's file.
   */
  registrationId(): Promise<string | null>;
  onNotification(listener: (event: PushEvent) => void): StopListening;
  /** Hears of each new registration id, and of each try that fails. */
  onConnection(listener: (event: {connectEnable: boolean}) => void): StopListening;
  removeNotification(messageID: string): void;
  removeAllNotifications(): void;
};

export type Position = {longitude: number; latitude: number};

export type InstalledApp = {
  /** The version's name, such as 1.2.3. */
  version(): string;
  exit(): void;
};

export type WechatOrder = {
  partnerId: string;
  prepayId: string;
  package: string;
  sign: string;
  timeStamp: string;
  nonceStr: string;
};

export type WechatAnswer = {
  /** 0 for done, -2 for cancelled by the buyer, anything else for a failure. */
  errCode: number;
  errStr?: string;
};

export type WechatPage = {
  title: string;
  description: string;
  thumbImageUrl: string;
  webpageUrl: string;
  /** 0 for a chat, 1 for Moments. */
  scene: 0 | 1;
};

/** Every call but the first two fails with `AppMissing` where there is no WeChat. */
export type WechatService = {
  register(appId: string, universalLink: string): void;
  isInstalled(): Promise<boolean>;
  pay(order: WechatOrder): Promise<WechatAnswer>;
  requestCode(scope: string, state: string): Promise<WechatAnswer & {code?: string}>;
  shareWebPage(page: WechatPage): Promise<WechatAnswer>;
  /** Answers when the user is back. */
  launchMiniProgram(program: {
    userName: string;
    miniProgramType: 0 | 1 | 2;
    path: string;
  }): Promise<WechatAnswer & {tradeNo?: string}>;
};

export type AlipayService = {
  /** Under this scheme Alipay comes back to the app. */
  setScheme(scheme: string): void;
  /** `resultStatus` is "9000" for paid, "4000" for failed, "6001" for cancelled by the buyer. Fails with `AppMissing`. */
  pay(order: string): Promise<{resultStatus: string; memo?: string; result?: string}>;
};

export type Clipboard = {
  /** The copied text, empty when there is none or when it may not be read. */
  read(): Promise<string>;
  /** False when nothing was copied. */
  write(text: string): Promise<boolean>;
};

export type Outside = {
  /** Opens another app or the phone's browser. False when no app takes the address. */
  open(address: string): Promise<boolean>;
  /** A web page over the app. Settles as soon as that has opened. */
  openInAppBrowser(address: string): Promise<void>;
  /** What the phone lets this app do. */
  openSettings(): Promise<void>;
};

export type PackageDownload = {
  address: string;
  fileName: string;
  /** The part that has arrived, 0 to 1; not called when the server does not tell the size. */
  onProgress?: (part: number) => void;
};

export type Packages = {
  /** Fetches an app package over https and gives the file. */
  download(wanted: PackageDownload): Promise<string>;
  /** Opens the phone's installer on a downloaded package. */
  install(file: string): Promise<void>;
};

export type Photo = {id: string; uri: string};

export type MediaLibrary = {
  /** Asks for the photos: "some" when the user shows this app only those that he picked for it. */
  askAccess(): Promise<'all' | 'some' | 'none'>;
  /** The newest photos, or those after a former answer's `next`. */
  photos(after?: string): Promise<{photos: Photo[]; next?: string}>;
  /** With access to some photos: lets the user pick more. */
  pickMore(): Promise<void>;
};

export type PickedPicture = {
  /** Where the picture lies on the phone. */
  uri: string;
  /** Its name, where the address doesn't end in it. */
  fileName?: string;
};

export type Pictures = {
  /** Lets the user choose up to so many pictures; none when they went back. */
  choose(most: number): Promise<PickedPicture[]>;
  /** Lets the user take a photo; none when they went back. */
  take(): Promise<PickedPicture[] | {refused: true; canAskAgain: boolean}>;
  /** Whether there is nothing in the file, as a broken download leaves it. */
  isEmpty(uri: string): Promise<boolean>;
  /**
   * Draws a photo anew for its way to the gateway: no larger than a licence needs to be read, and without the place where
   * it was taken. Gives the address of the new one; other files stay as they are.
   */
  redraw(uri: string, fileName: string): Promise<string>;
};

export type QrCameraProps = {
  /** Whether the phone's lamp is on. */
  torch: boolean;
  /** Called again and again while a code is in view. */
  onCode: (text: string) => void;
};
