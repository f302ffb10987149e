import {useState} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {Button} from '@/components/kit';
import {SkuPopup, type SkuRecord} from '@/components/SkuPopup';
import {groups, product, skuList} from '@/views/DeveloperTest/Test/sampleProduct';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'Choice of a specification';

const productInfo = {
  ...product,
  mainPic: picture('#8FB8A8'),
  activePrive: 2899,
  originalPrice: 3299,
  teamNum: 3,
  finalPrive: 2799,
};

/** As the product pages use it: they hold the chosen SKU. */
export default function SkuPopupExamples() {
  const {height} = useWindowDimensions();
  const [visible, setVisible] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const [sku, setSku] = useState<SkuRecord>(skuList[0]);
  const open = (first: SkuRecord) => () => {
    setSku(first);
    setVisible(true);
  };
  function send() {
    setIsSending(true);
    setTimeout(() => setIsSending(false), 1500);
  }

  return (
    <View style={{height}}>
      <Example name="In stock, sold out">
        <Button block onPress={open(skuList[0])}>
          In stock
        </Button>
        <View style={{height: 12}} />
        <Button block onPress={open(skuList[3])}>
          Sold out
        </Button>
      </Example>
      <SkuPopup
        visible={visible}
        onClose={() => setVisible(false)}
        productInfo={productInfo}
        groups={groups}
        skuList={skuList}
        value={sku}
        onChange={setSku}
        onStepperChange={quantity => setSku({...sku, quantity})}
        confirmLoading={isSending}
        onConfirm={send}
      />
    </View>
  );
}
