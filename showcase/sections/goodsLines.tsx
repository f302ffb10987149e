import {StyleSheet, Text, View} from 'react-native';
import {attributesText, GoodsLine} from '@/components/GoodsLine';
import {Stepper} from '@/components/Stepper';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'Lines of an order';

const shirt = {
  picture: picture('#D8E7E0'),
  name: '重磅纯棉T恤 260克 圆领短袖 男女同款 可印字',
  attributes: attributesText([
    {name: '颜色', value: '米白'},
    {name: '尺码', value: 'XL'},
  ]),
  unit: '件',
};

export default function GoodsLineExamples() {
  return (
    <Example name="Counted, changeable, gone">
      <View style={styles.lines}>
        <GoodsLine {...shirt} price={79} count={3} gifts={[{label: '赠品: 速干运动毛巾', amount: 'X1'}]} />
        <GoodsLine
          {...shirt}
          tag="换购"
          price="1234.50"
          count={<Stepper value={2} inputWidth={40} buttonSize={24} />}
          onPress={() => {}}
        />
        <GoodsLine {...shirt} cover="已售罄" isFaded priceText={<Text>暂不满足换购条件</Text>} />
      </View>
    </Example>
  );
}

const styles = StyleSheet.create({lines: {gap: 16}});
