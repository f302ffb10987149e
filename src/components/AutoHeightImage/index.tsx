import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Picture} from '@/components/Picture';

/** A picture from the net that is as high as its proportions ask for. It takes no room until they are known. */
export function AutoHeightImage({source, width}: {source: string; width: number}) {
  const [shape, setShape] = useState({source: '', ratio: 0});
  const height = shape.source === source ? width * shape.ratio : 0;
  return (
    <View style={{width, height}}>
      <Picture
        source={{uri: source}}
        onLoad={({source: {width: itsWidth, height: itsHeight}}) => {
          if (itsWidth > 0) setShape({source, ratio: itsHeight / itsWidth});
        }}
        // A picture without any room would not load.
        style={height ? {width, height} : [styles.unknown, {width, height: width}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({unknown: {position: 'absolute', opacity: 0, pointerEvents: 'none'}});
