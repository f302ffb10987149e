import {useState} from 'react';
import {PreviewImage} from '@/components/PreviewImage';

/** Until a picture tells its proportions, and for one that never does. */
const USUAL_HEIGHT = 200;

type Props = {
  source: string;
  width: number;
  label: string | undefined;
};

/** A picture among texts, as high as its proportions ask for. */
export function RichPicture({source, width, label}: Props) {
  const [height, setHeight] = useState(USUAL_HEIGHT);
  return (
    <PreviewImage
      canPreview
      source={source}
      width={width}
      height={height}
      onSize={(itsWidth, itsHeight) => {
        if (itsWidth > 0 && itsHeight > 0) setHeight((width * itsHeight) / itsWidth);
      }}
      accessibilityLabel={label}
    />
  );
}
