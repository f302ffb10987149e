import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {Button} from '@/components/kit';

type Props = {name: string; children: (visible: boolean, close: () => void) => ReactNode};

/** A panel behind a button with its name. */
export function Opened({name, children}: Props) {
  const [visible, setVisible] = useState(false);
  return (
    // Some panels cover the page that they stand in; here that is their example.
    <View style={{marginBottom: 12, height: visible ? 480 : undefined}}>
      <Button block onPress={() => setVisible(true)}>
        {name}
      </Button>
      {children(visible, () => setVisible(false))}
    </View>
  );
}
