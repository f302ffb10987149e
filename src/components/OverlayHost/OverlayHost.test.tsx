import {act, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {Popup} from '@/components/Popup';
import {addOverlay, Root} from '.';

function Broken(): never {
  throw new Error('an odd record');
}
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('what fails above all pages is taken down, and the app stands', () => {
  render(
    <Root>
      <Text>页面</Text>
    </Root>,
  );
  act(() => {
    addOverlay(<Text>提示</Text>);
    addOverlay(<Broken />);
  });
  expect(screen.getByText('页面')).toBeOnTheScreen();
  expect(screen.getByText('提示')).toBeOnTheScreen();
});

function Page() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Text>{isOpen ? '打开' : '关闭着'}</Text>
      <Popup visible={isOpen} onClose={() => setIsOpen(false)}>
        <Broken />
      </Popup>
    </>
  );
}

test('a popup whose content fails closes, and its page stands', () => {
  render(<Page />);
  expect(screen.getByText('关闭着')).toBeOnTheScreen();
});
