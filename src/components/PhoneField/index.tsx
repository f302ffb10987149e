import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {DiallingCode} from '@/api/types/member';
import {EntryLine, type EntryLineProps} from '@/components/EntryLine';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {AreaCodePicker} from './AreaCodePicker';
import {digitsOf, type TypedNumber} from './phoneNumbers';

export {NO_NUMBER, phoneFault, type TypedNumber} from './phoneNumbers';
export {SmsCodeField} from './SmsCodeField';

type Props = Omit<EntryLineProps, 'value' | 'onChange' | 'onChangeText' | 'prefix'> & {
  value: TypedNumber;
  onChange: (value: TypedNumber) => void;
};

/** A phone number with the code of its country, which a picker changes. */
export function PhoneField({value, onChange, ...line}: Props) {
  const styles = useStyles(createStyles);
  const {data, reload} = useLoaded(() => PublicApi.getMemberMobileRegisterCountryList(), []);
  const areas = data ?? [];
  const [chosen, setChosen] = useState<DiallingCode>();
  const [isOpen, setIsOpen] = useState(false);

  // A list that has failed to load is asked for again by whoever needs it; the picker opens when it is there.
  function open() {
    setIsOpen(true);
    if (!areas.length) reload();
  }

  function choose(area: DiallingCode) {
    setChosen(area);
    setIsOpen(false);
    onChange({...value, countryCode: area.code, phoneLength: Number(area.phoneLength) || value.phoneLength});
  }

  return (
    <>
      <EntryLine
        inputMode="tel"
        autoComplete="tel-national"
        textContentType="telephoneNumber"
        {...line}
        value={value.phone}
        onChange={text => onChange({...value, phone: digitsOf(text, value)})}
        prefix={
          <Tappable
            accessibilityLabel={`${value.countryCode} ${formatMessage({id: 'components.modemobile.title'})}`}
            hitSlop={12}
            onPress={open}
            style={styles.area}
          >
            <FrameText style={styles.code}>{value.countryCode}</FrameText>
            <Icons name="caretdown" size={10} color={styles.caret.color} />
          </Tappable>
        }
      />
      <AreaCodePicker
        visible={isOpen && areas.length > 0}
        areas={areas}
        chosen={chosen ?? areas[0]}
        onChoose={choose}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    area: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xxs'],
      paddingRight: paddings['padding-s'],
      borderRightWidth: 1,
      borderRightColor: '#E4E7ED',
    },
    code: {fontSize: 16, color: fonts.black1},
    caret: {color: fonts.black3},
  });
