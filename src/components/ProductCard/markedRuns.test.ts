import {markedRuns} from './markedRuns';

test.each([
  ['海岚 电水壶', '海岚 电水壶'],
  ['海岚 <span style="color:red">电水壶</span> 1.7升', '海岚 [电水壶] 1.7升'],
  ['<em>A&amp;B</em> 5<6 <SPAN>茶</SPAN></span>杯', 'A&B 5<6 [茶]杯'],
])('%s reads as %s', (name, read) => {
  const texts = markedRuns(name).map(({text, isMarked}) => (isMarked ? `[${text}]` : text));
  expect(texts.join('')).toBe(read);
});
