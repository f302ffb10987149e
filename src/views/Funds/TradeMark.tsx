import {View} from 'react-native';
import {HostPicture} from '@/components/HostPicture';
import {type IconName, Icons} from '@/components/kit';
import {tradeTypeOf} from './tradeKinds';

type MarkProps = {icon: IconName; color: string; size?: number};

/** The mark of an operation: its glyph on a pale ground of its colour. */
export const TradeMark = ({icon, color, size = 40}: MarkProps) => (
  <View
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: `${color}1F`,
    }}
  >
    <Icons name={icon} size={Math.round(size / 2)} color={color} />
  </View>
);

/** The same for a trade of an e-account. */
export function TradeTypeMark({type, size = 40}: {type: string; size?: number}) {
  const {picture, icon, color} = tradeTypeOf(type);
  return (
    <HostPicture path={`/Images/${picture}`} style={{width: size, height: size}}>
      <TradeMark icon={icon} color={color} size={size} />
    </HostPicture>
  );
}
