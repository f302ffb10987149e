import {useState} from 'react';
import {Text, View} from 'react-native';
import Camera from '@/views/Camera';
import ImagePicker from '@/views/ImagePicker';
import {Example} from '../Example';

export const title = '扫一扫与选图';

export default function CameraPages() {
  const [chosen, setChosen] = useState(0);
  return (
    <>
      <Example name="扫一扫" flush>
        <View style={{height: 700}}>
          <Camera />
        </View>
      </Example>
      <Example name="选图，最多三张" flush>
        <View style={{height: 400}}>
          <ImagePicker
            route={{
              key: 'picker',
              name: 'ImagePicker',
              params: {pickerMax: 3, onSuccess: photos => setChosen(photos.length)},
            }}
          />
        </View>
        <Text>{`选了${chosen}张`}</Text>
      </Example>
    </>
  );
}
