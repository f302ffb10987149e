import {View} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {Example} from '../Example';

export const title = '图片';

const drawn = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><rect width="600" height="400" fill="${colour}"/><circle cx="300" cy="200" r="120" fill="#fff8"/></svg>`,
  )}`;

export default function PictureExamples() {
  return (
    <Example name="可点开、没有地址、打不开">
      <View style={{flexDirection: 'row', gap: 8}}>
        <PreviewImage source={drawn('#00A98F')} canPreview />
        <PreviewImage source="" />
        <PreviewImage source="http://localhost:1/broken.png" />
      </View>
    </Example>
  );
}
