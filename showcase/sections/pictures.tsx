import {View} from 'react-native';
import {CommentPictures} from '@/components/CommentPictures';
import {EntryIcon, type EntryIconName} from '@/components/EntryIcon';
import {icons} from '@/components/EntryIcon/icons';
import {HostPicture} from '@/components/HostPicture';
import {Icons} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Example} from '../Example';

export const title = '图片';

const drawn = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><rect width="600" height="400" fill="${colour}"/><circle cx="300" cy="200" r="120" fill="#fff8"/></svg>`,
  )}`;

export default function PictureExamples() {
  return (
    <>
      <Example name="可点开、没有地址、打不开">
        <View style={{flexDirection: 'row', gap: 8}}>
          <PreviewImage source={drawn('#00A98F')} canPreview />
          <PreviewImage source="" />
          <PreviewImage source="http://localhost:1/broken.png" />
        </View>
      </Example>
      <Example name="评价的图片">
        <CommentPictures pics={['#00A98F', '#E7DED8', '#D8DDE7'].map(drawn)} />
      </Example>
      <Example name="快捷入口的图标">
        <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 12}}>
          {(Object.keys(icons) as EntryIconName[]).map(name => (
            <EntryIcon key={name} name={name} />
          ))}
        </View>
      </Example>
      <Example name="运营方的图片：打不开时的替代">
        <HostPicture path="/broken.png" style={{width: 40, height: 40}}>
          <Icons name="user" size={40} />
        </HostPicture>
      </Example>
    </>
  );
}
