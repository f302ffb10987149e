import {useState} from 'react';
import {useForm} from 'react-hook-form';
import {Dialog} from '@/components/Dialog';
import {Button, Form, Input} from '@/components/kit';
import {Switch} from '@/components/Switch';
import {useStyles} from '@/components/theme';
import {Upload} from '@/components/Upload';
import {mediaLibrary} from '@/platform/mediaLibrary';
import {push} from '@/platform/push';
import {product} from './sampleProduct';
import createStyles from './styles';

const failAtRandom = async () => {
  await new Promise(resolve => setTimeout(resolve, 1000));
  if (Math.random() < 0.5) throw new Error('Oops errors!');
};

/** A form with pictures, the dialog, the switch, and two services of the phone. */
export function WidgetTrial({onChooseSku}: {onChooseSku: () => void}) {
  const styles = useStyles(createStyles);
  const [isOn, setIsOn] = useState(false);
  const formActions = useForm({defaultValues: {username: 'hi', file: [product.mainPic]}});

  return (
    <>
      <Button block onPress={async () => console.log(await mediaLibrary.askAccess())}>
        相机权限
      </Button>
      <Form formActions={formActions}>
        <Input name="username" labelText="username" />
        <Upload.Card name="file" max={3} pickerMax={3} />
      </Form>
      <Button
        block
        onPress={() => Dialog.info({title: '', content: 'test', okBtnStyle: styles.ok, onOk: failAtRandom})}
      >
        123
      </Button>
      <Button block onPress={async () => console.log('registerID:', await push.registrationId())}>
        register
      </Button>
      <Switch accessibilityLabel="switch" checked={isOn} onChange={setIsOn} />
      <Button block onPress={onChooseSku}>
        显示/隐藏 SKU
      </Button>
    </>
  );
}
