import {fireEvent, render, screen} from '@testing-library/react-native';
import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';
import {PreviewImage} from '@/components/PreviewImage';
import {RichText} from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));

beforeEach(() => mockNavigate.mockClear());

const draw = (html: string) => render(<RichText html={html} width={351} />);

test('paragraphs, lists and inline marks become texts; faulty HTML is read as it is meant', () => {
  draw(
    '<p>\n  新增 <b style="color:#f00">扫码</b>登录 &amp; 更多<br>第二行</p>零散<constructor>文字</constructor><ol><li>甲<li>乙</ol>',
  );
  expect(screen.getByText('新增 扫码登录 & 更多\n第二行')).toBeOnTheScreen();
  expect(StyleSheet.flatten(screen.getByText('扫码').props.style)).toMatchObject({
    color: '#f00',
    fontWeight: 'bold',
  });
  for (const text of ['零散文字', '1.', '甲', '2.', '乙']) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('what could run or ask for something is left out', () => {
  draw(
    '<div onclick="x()">留下<script>alert(1)</script><iframe src="https://a.example">框</iframe><input value="密码"></div>',
  );
  expect(screen.toJSON()).toMatchObject({children: [{children: [{children: ['留下']}]}]});
});

test('a picture takes its own proportions, and within a link a tap follows the link', () => {
  draw('<a href="https://a.example/x"><p><img src="https://a.example/1.png" alt="海报"></p></a>');
  const picture = screen.UNSAFE_getByType(Image);
  fireEvent(picture, 'load', {source: {width: 800, height: 400}});
  expect(screen.UNSAFE_getByType(PreviewImage).props).toMatchObject({width: 351, height: 175.5});
  fireEvent.press(picture);
  expect(mockNavigate).toHaveBeenCalledTimes(1);
});

test('a picture opens large, a web link opens in the app, another address does not', () => {
  draw(
    '<p><a href="https://a.example/x">详情</a> <a href="javascript:alert(1)">坏</a></p><p><img src="https://a.example/1.png" alt="截图"></p>',
  );
  fireEvent.press(screen.getByRole('link', {name: '详情'}));
  fireEvent.press(screen.getByText('坏'));
  expect(mockNavigate).toHaveBeenCalledTimes(1);
  expect(mockNavigate).toHaveBeenCalledWith(
    'WebViewInfo',
    expect.objectContaining({url: 'https://a.example/x'}),
  );
  expect(screen.getByRole('button', {name: '截图'})).toHaveStyle({width: 351, height: 200});
});
