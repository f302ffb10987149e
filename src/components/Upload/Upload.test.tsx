import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {PublicApi} from '@/api';
import {Button, Form, Root} from '@/components/kit';
import {UploadCard, type UploadItem} from '@/components/Upload';
import {UploadImage} from '@/components/UploadImage';
import {pictures} from '@/platform/pictures';

jest.mock('@/platform/pictures', () => ({
  pictures: {
    choose: jest.fn(),
    take: jest.fn(),
    isEmpty: async (uri: string) => uri.includes('empty'),
    redraw: async (uri: string) => uri,
  },
}));
jest.mock('@/api', () => ({PublicApi: {uploadFile: jest.fn()}}));
jest.mock('expo-crypto', () => ({randomUUID: () => require('node:crypto').randomUUID()}));

type Answer = (reply: unknown) => void;

/** Each upload waits here until the test answers it. */
let answers: Answer[] = [];

beforeEach(() => {
  // A toast or a dialog that is still fading must not outlive the tests.
  jest.useFakeTimers();
  answers = [];
  jest.mocked(PublicApi.uploadFile).mockClear();
  jest
    .mocked(PublicApi.uploadFile)
    .mockImplementation(() => new Promise(resolve => answers.push(resolve as Answer)));
});

async function choose(...names: string[]) {
  jest.mocked(pictures.choose).mockResolvedValueOnce(names.map(name => ({uri: `file:///album/${name}?v=1`})));
  await act(async () => fireEvent.press(screen.getByRole('button', {name: '从手机相册选择'})));
}
const open = (name: string) => void fireEvent.press(screen.getAllByRole('button', {name})[0]);
const stored = (...names: string[]) => ({
  code: 1000,
  data: names.map((name, index) => ({name, url: `https://pictures.test/${index}/${name}`})),
});
const answer = (position: number, reply: unknown) => act(async () => answers[position](reply));

let list: UploadItem[];

function Owner() {
  const [fileList, setFileList] = useState<UploadItem[]>([]);
  list = fileList;
  return <UploadImage fileList={fileList} onUploadChange={setFileList} maxCount={9} />;
}

/** Keeps of each picture only where it is and how far it has come. */
function PlainOwner() {
  const [files, setFiles] = useState<{uri: string; status: UploadItem['status']}[]>([]);
  const keep = (next: UploadItem[]) => setFiles(next.map(({uri, status}) => ({uri, status})));
  return <UploadImage fileList={files} onUploadChange={keep} maxCount={3} />;
}

describe('a list that its owner holds', () => {
  const states = () => list.map(({status, uri}) => `${status} ${uri}`);
  beforeEach(() =>
    render(
      <Root>
        <Owner />
      </Root>,
    ),
  );

  async function add(...names: string[]) {
    open('添加图片');
    await choose(...names);
  }

  test('pictures of one name take their answers in order, and one without an answer has failed', async () => {
    await add('a.png', 'a.png', 'b.png');
    expect(list.map(({status}) => status)).toEqual(['ready', 'ready', 'ready']);
    await answer(0, stored('a.png', 'a.png'));
    expect(states()).toEqual([
      'done https://pictures.test/0/a.png',
      'done https://pictures.test/1/a.png',
      'error file:///album/b.png?v=1',
    ]);
  });

  test('several uploads at a time all arrive, and a picture removed meanwhile stays away, be it stored or not', async () => {
    for (const name of ['a.png', 'b.png', 'c.png']) await add(name);
    await answer(1, stored('b.png'));
    for (const _ of ['a.png', 'b.png']) {
      open('删除');
      await act(async () => open('确认'));
    }
    await answer(0, stored('a.png'));
    await answer(2, stored('c.png'));
    expect(states()).toEqual(['done https://pictures.test/0/c.png']);
  });

  test('an upload that ends while the user is in the album has its answer', async () => {
    await add('a.png');
    let bring = (_picked: {uri: string}[]) => {};
    jest.mocked(pictures.choose).mockReturnValueOnce(new Promise(resolve => (bring = resolve)));
    open('添加图片');
    open('从手机相册选择');
    await answer(0, stored('a.png'));
    await act(async () => bring([{uri: 'file:///album/b.png'}]));
    expect(states()).toEqual(['done https://pictures.test/0/a.png', 'ready file:///album/b.png']);
  });

  test('an empty file stays behind as failed, and the others go', async () => {
    await add('empty.png', 'a.png');
    expect(jest.mocked(PublicApi.uploadFile).mock.calls[0][1]).toHaveLength(1);
    await answer(0, stored('a.png'));
    expect(states()).toEqual(['error file:///album/empty.png?v=1', 'done https://pictures.test/0/a.png']);
  });

  test('a failed picture is sent again by a tap', async () => {
    await add('a.png');
    await answer(0, {code: 500, message: '文件过大'});
    expect(list[0].status).toBe('error');
    await act(async () => open('上传失败 点击重试'));
    await answer(1, stored('a.png'));
    expect(states()).toEqual(['done https://pictures.test/0/a.png']);
  });
});

test('an owner that lists nothing is told of each step all the same', async () => {
  const onUploadChange = jest.fn();
  render(<UploadImage fileList={[]} onUploadChange={onUploadChange} />);
  open('添加图片');
  await choose('face.png');
  await answer(0, stored('face.png'));
  expect(onUploadChange.mock.calls.map(([[item]]) => item.status)).toEqual(['ready', 'done']);
});

test('a picture that was on its way when its page was left goes up when the page opens again', async () => {
  const left: UploadItem = {_id: '1', status: 'ready', uri: 'file:///album/face.png', fileName: 'face.png'};
  const onUploadChange = jest.fn();
  render(<UploadImage fileList={[left]} onUploadChange={onUploadChange} />);
  await act(async () => {});
  await answer(0, stored('face.png'));
  expect(onUploadChange).toHaveBeenLastCalledWith([
    {...left, status: 'done', uri: 'https://pictures.test/0/face.png'},
  ]);
});

test('without a choice from the album nothing is sent', async () => {
  render(<UploadImage />);
  open('添加图片');
  await choose();
  expect(PublicApi.uploadFile).not.toHaveBeenCalled();
});

test('the camera that stays closed to the app is told, and the choice stays open', async () => {
  jest.mocked(pictures.take).mockResolvedValueOnce({refused: true, canAskAgain: true});
  render(<UploadImage />);
  open('添加图片');
  await act(async () => fireEvent.press(screen.getByRole('button', {name: '拍照'})));
  expect(screen.getByText('请先打开APP相机权限')).toBeOnTheScreen();
  expect(screen.getByRole('button', {name: '从手机相册选择'})).toBeOnTheScreen();
});

type Licence = {licence: string[]};

function AddressForm({onSubmit, licence = []}: {onSubmit: (values: Licence) => void} & Partial<Licence>) {
  const formActions = useForm({defaultValues: {licence}});
  return (
    <Form formActions={formActions}>
      <UploadCard name="licence">营业执照</UploadCard>
      <Button onPress={formActions.handleSubmit(onSubmit)}>提交</Button>
    </Form>
  );
}

test('a card in a form keeps its addresses under its name', async () => {
  const onSubmit = jest.fn();
  render(<AddressForm onSubmit={values => onSubmit(values)} />);
  open('营业执照');
  await choose('licence.png');
  await answer(0, stored('licence.png'));
  await act(async () => open('提交'));
  expect(onSubmit).toHaveBeenCalledWith({licence: ['https://pictures.test/0/licence.png']});
});

test('a form is not sent with the old picture while another one is to take its place', async () => {
  const onSubmit = jest.fn();
  render(<AddressForm onSubmit={values => onSubmit(values)} licence={['https://old.test/1.png']} />);
  open('更换图片');
  await choose('new.png');
  await act(async () => open('提交'));
  expect(screen.getByText('图片还在上传，请稍候再提交')).toBeOnTheScreen();
  await answer(0, {code: 500, message: '文件过大'});
  await act(async () => open('提交'));
  expect(screen.getByText('新图片上传失败，请重试或更换')).toBeOnTheScreen();
  open('上传失败');
  await act(async () => open('重试'));
  await answer(1, stored('new.png'));
  expect(screen.queryByText('新图片上传失败，请重试或更换')).toBeNull();
  await act(async () => open('提交'));
  expect(onSubmit.mock.calls).toEqual([[{licence: ['https://pictures.test/0/new.png']}]]);
});

test('a form is not sent without a picture that has failed, until the member takes it away', async () => {
  const onSubmit = jest.fn();
  render(<AddressForm onSubmit={values => onSubmit(values)} />);
  open('营业执照');
  await choose('licence.png');
  await answer(0, {code: 500, message: '文件过大'});
  await act(async () => open('提交'));
  expect(screen.getByText('新图片上传失败，请重试或更换')).toBeOnTheScreen();
  open('上传失败');
  await act(async () => open('删除'));
  await act(async () => open('提交'));
  expect(onSubmit.mock.calls).toEqual([[{licence: []}]]);
});

test('a stored picture comes back when the one in its place has failed and is taken away', async () => {
  const onSubmit = jest.fn();
  render(<AddressForm onSubmit={values => onSubmit(values)} licence={['https://old.test/1.png']} />);
  open('更换图片');
  await choose('new.png');
  await answer(0, {code: 500, message: '文件过大'});
  open('上传失败');
  await act(async () => open('删除'));
  await act(async () => open('提交'));
  expect(onSubmit.mock.calls).toEqual([[{licence: ['https://old.test/1.png']}]]);
});

test('an owner that keeps only address and state sees each picture once', async () => {
  render(<PlainOwner />);
  open('添加图片');
  await choose('a.png');
  await answer(0, stored('a.png'));
  expect(screen.getAllByRole('button', {name: '查看大图'})).toHaveLength(1);
  expect(screen.queryByRole('button', {busy: true})).toBeNull();
});

test('a card sends a failed picture again, or takes another one in its place', async () => {
  const onChange = jest.fn();
  render(<UploadCard onChange={onChange} />);
  open('添加图片');
  await choose('a.png');
  await answer(0, {code: 500, message: '文件过大'});
  open('上传失败');
  await act(async () => open('重试'));
  await answer(1, stored('a.png'));
  expect(onChange.mock.calls).toEqual([[['https://pictures.test/0/a.png']]]);
});

test('a card replaces the picture that was tapped, and reports the stored addresses', async () => {
  const onChange = jest.fn();
  render(
    <UploadCard value={['https://old.test/1.png', 'https://old.test/2.png']} max={2} onChange={onChange} />,
  );
  expect(screen.queryByRole('button', {name: '添加图片'})).toBeNull();
  open('更换图片');
  await choose('new.png');
  await answer(0, stored('new.png'));
  expect(onChange.mock.calls).toEqual([[['https://pictures.test/0/new.png', 'https://old.test/2.png']]]);
});
