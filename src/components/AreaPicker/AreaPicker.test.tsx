/*
 * Tests both area pickers against a fake gateway, and the conversion between an address and its
 * levels. The fake uses each area's name as its code as well. Answers for two provinces are held
 * back until a test gives them, so the tests decide in which order replies arrive and which of
 * them fail.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {areaFields, areaLevels} from '@/services/deliveryTo';
import {AreaSteps, AreaWheels} from '.';

const INSIDE: Record<string, string[] | undefined> = {
  '': ['浙江省', '台湾省', '上海市'],
  浙江省: ['杭州市', '宁波市'],
  上海市: ['浦东新区'],
  杭州市: ['西湖区'],
  西湖区: [],
};
const asked = jest.fn();
/** Answers that the test gives itself, by the parent's name. */
let held: Record<string, (code?: number) => void>;
const isHeld = (parent: string) => ['浙江省', '上海市'].includes(parent);

const ask = (parent: string) => {
  asked(parent);
  // A parent without an entry in `INSIDE` gets an empty list, which ends the choice there: 浦东新区 is
  // complete after two levels.
  const reply = (code = 1000) =>
    ({code, message: '', data: (INSIDE[parent] ?? []).map(name => ({code: name, name}))}) as never;
  if (!isHeld(parent)) return Promise.resolve(reply());
  return new Promise<never>(resolve => {
    // Asking again for the same parent replaces the held answer, so `answer` settles the newest
    // request.
    held[parent] = code => resolve(reply(code));
  });
};
const levels = [ask, ask, ask, ask];
const onChoose = jest.fn();

function Owner() {
  const [area, setArea] = useState<{code: string; name: string}[]>([]);
  return (
    <AreaSteps
      levels={levels}
      value={area}
      onChoose={next => {
        onChoose(next.map(({name}) => name));
        setArea(next);
      }}
    />
  );
}

/**
 * The async `act` also lets the answers that are not held arrive before the next step.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('radio', {name}));
  });
const answer = (parent: string, code?: number) => act(async () => held[parent](code));

beforeEach(() => {
  jest.clearAllMocks();
  held = {};
});

test('the newest press counts, a level that failed is asked for again, and the last level ends it', async () => {
  render(<Owner />);
  await act(async () => {});
  await press('浙江省');
  await press('上海市');
  // This answer comes after 上海市 was pressed, so it must not open the cities of 浙江省.
  await answer('浙江省');
  expect(screen.queryByText('杭州市')).toBeNull();
  await answer('上海市', 500);
  expect(screen.getByRole('radio', {name: '上海市'})).toBeChecked();

  // The late answer was still kept as a success, so this press needs no new one and moves straight
  // on to the cities.
  await press('浙江省');
  await press('杭州市');
  await press('西湖区');
  expect(onChoose.mock.calls).toEqual([[['浙江省', '杭州市', '西湖区']]]);

  fireEvent.press(screen.getByRole('tab', {name: '浙江省'}));
  await act(async () => {});
  expect(screen.getByRole('radio', {name: '浙江省'})).toBeChecked();
  // The failed answer was forgotten, so this press asks a second time. That makes the two requests
  // counted at the end.
  await press('上海市');
  await answer('上海市');
  await press('浦东新区');
  expect(onChoose.mock.lastCall).toEqual([['上海市', '浦东新区']]);
  expect(asked.mock.calls.flat().filter(parent => parent === '上海市')).toHaveLength(2);
});

test('an address that ends at its district gives three levels, and empty fields for the street', () => {
  const address = {
    provinceCode: '1',
    provinceName: '浙江省',
    cityCode: '2',
    cityName: '杭州市',
    districtCode: '3',
  };
  // A street without code and name gives no fourth level, and comes back as empty strings.
  const levelsOfAddress = areaLevels({...address, districtName: '西湖区', streetCode: null, streetName: ''});
  expect(levelsOfAddress.map(({name}) => name)).toEqual(['浙江省', '杭州市', '西湖区']);
  expect(areaFields(levelsOfAddress)).toMatchObject({...address, streetCode: '', streetName: ''});
});

test('wheels start at the owner’s area; a turned one refills those below it before it can be confirmed', async () => {
  const value = [
    {code: '上海市', name: '上海市'},
    {code: '浦东新区', name: '浦东新区'},
  ];
  render(<AreaWheels visible levels={[ask, ask]} value={value} onChoose={onChoose} onClose={() => {}} />);
  await act(async () => {});
  await answer('上海市');
  const wheel = (level: string) => screen.getByLabelText(level).props['aria-valuetext'];
  const confirm = () => fireEvent.press(screen.getByRole('button', {name: '确定'}));
  expect([wheel('省份'), wheel('城市')]).toEqual(['上海市', '浦东新区']);

  const turn = (actionName: string) =>
    act(async () => {
      fireEvent(screen.getByLabelText('省份'), 'accessibilityAction', {nativeEvent: {actionName}});
    });
  // From 上海市 at position 2, the first turn reaches 台湾省 and the second 浙江省, whose cities are held
  // back.
  await turn('decrement');
  await turn('decrement');
  await answer('浙江省', 500);
  confirm();
  expect(onChoose).not.toHaveBeenCalled();
  await act(async () => {
    fireEvent.press(screen.getByText(/重试/));
  });
  // The owner's 浦东新区 is not among these cities, so the column falls back to its first, 杭州市.
  await answer('浙江省');
  confirm();
  expect(onChoose.mock.calls[0][0].map(({name}: {name: string}) => name)).toEqual(['浙江省', '杭州市']);
});
