/*
 * Checks `areaText` with missing, single, several and city-less entries.
 */
import {areaText} from './areaText';

test.each([
  [undefined, ''],
  ['浙江省/宁波市', '宁波市'],
  ['浙江省/所有', '浙江省'],
  ['浙江省/宁波市,上海市/所有', '宁波市'],
  ['浙江省/宁波市,广东省/深圳市', '宁波市,深圳市'],
  ['浙江省', ''],
])('%s is shown as "%s"', (areas, text) => expect(areaText(areas)).toBe(text));
