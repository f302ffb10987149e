import {useEffect, useState} from 'react';
import {Image} from 'react-native';

/** A picture from the net that is as high as its proportions ask for. It takes no room until they are known. */
export function AutoHeightImage({source, width}: {source: string; width: number}) {
  const [shape, setShape] = useState({source: '', ratio: 0});

  useEffect(() => {
    let isWanted = true;
    const keep = (pictureWidth: number, pictureHeight: number) => {
      if (isWanted && pictureWidth > 0) setShape({source, ratio: pictureHeight / pictureWidth});
    };
    if (source) Image.getSize(source, keep, () => {});
    return () => {
      isWanted = false;
    };
  }, [source]);

  const height = shape.source === source ? width * shape.ratio : 0;
  return <Image source={{uri: source || undefined}} style={{width, height}} />;
}
