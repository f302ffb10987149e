import {render, screen} from '@testing-library/react-native';
import {InfoList, type InfoRow} from '.';

const texts = () => screen.queryAllByText(/./).map(({children}) => children.join(''));

test.each<[string, InfoRow[], string[]]>([
  [
    'a text by its id, another as written, and no row without a value',
    [
      {label: 'common.qingxz', isTitle: true},
      {label: '单号', extra: 7001, isCopy: true},
      {label: '备注', extra: ''},
    ],
    ['请选择', '单号', '7001', '复制'],
  ],
  [
    'nothing, when no row has a value',
    [
      {label: '基本信息', isTitle: true},
      {label: '金额', extra: 0},
    ],
    [],
  ],
])('it shows %s', (_name, dataSource, shown) => {
  render(<InfoList dataSource={dataSource} />);
  expect(texts()).toEqual(shown);
});
