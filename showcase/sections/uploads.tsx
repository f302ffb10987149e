import {useState} from 'react';
import {Text} from 'react-native';
import {UploadCard} from '@/components/Upload';
import {type UploadEntry, UploadImage} from '@/components/UploadImage';
import {Example} from '../Example';

export const title = '上传图片';

const drawn = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300"><rect width="300" height="300" fill="${colour}"/></svg>`,
  )}`;
const PICTURE = drawn('#9cd');

const STATES: UploadEntry[] = [
  {uri: PICTURE, status: 'done'},
  {uri: drawn('#fc9'), status: 'done'},
  {uri: PICTURE, status: 'ready'},
  {uri: PICTURE, status: 'error'},
];

const FILES: UploadEntry[] = [
  {uri: 'https://example.test/营业执照副本扫描件二零二六年十二月最新版本.PNG', status: 'done'},
  {uri: 'https://example.test/合同.docx', status: 'done'},
  {uri: 'https://example.test/照片.jpg', status: 'error'},
  {uri: 'https://example.test/照片2.jpg', status: 'ready'},
];

export default function UploadExamples() {
  const [pictures, setPictures] = useState(STATES);
  const [files, setFiles] = useState(FILES);
  return (
    <>
      <Example name="图片：已上传、上传中、失败">
        <UploadImage fileList={pictures} onUploadChange={setPictures} maxCount={6} />
      </Example>
      <Example name="文件">
        <UploadImage listType="text" fileList={files} onUploadChange={setFiles} maxCount={5} />
      </Example>
      <Example name="只读">
        <UploadImage disabled fileList={pictures.slice(0, 1)} />
      </Example>
      <Example name="自定的入口，与页面同宽">
        <UploadImage>
          <Text style={{padding: 24, textAlign: 'center', backgroundColor: '#EEF0F3'}}>点击上传回单</Text>
        </UploadImage>
      </Example>
      <Example name="卡片：空">
        <UploadCard max={3}>上传营业执照</UploadCard>
      </Example>
      <Example name="卡片：有图片">
        <UploadCard max={3} value={[PICTURE]}>
          上传图片
        </UploadCard>
      </Example>
    </>
  );
}
