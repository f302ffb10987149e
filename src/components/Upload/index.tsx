import {PictureUpload, type UploadProps} from './PictureUpload';
import {UploadCard} from './UploadCard';

export {addressesOf, createImageInstance, type UploadItem, uploadFault} from './uploadItem';
export {UploadCard, type UploadProps};

/** Takes pictures from the album or the camera and stores them at the gateway. */
export const Upload = (props: UploadProps) => <PictureUpload {...props} />;

Upload.Card = UploadCard;
