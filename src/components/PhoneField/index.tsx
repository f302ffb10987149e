import {useEffect, useRef, useState} from 'react';
import {Pressable, StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import type {DiallingCode} from '@/api/types/member';
import {EntryLine, type EntryLineProps} from '@/components/EntryLine';
import {Icons} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {CODE_SUCCESS} from '@/services/request';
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
  const [areas, setAreas] = useState<DiallingCode[]>([]);
  const [chosen, setChosen] = useState<DiallingCode>();
  const [isOpen, setIsOpen] = useState(false);
  const isThere = useRef(true);

  async function load(): Promise<boolean> {
    const reply = await PublicApi.getMemberMobileRegisterCountryList().catch(() => undefined);
    const list = (reply?.code === CODE_SUCCESS && reply.data) || [];
    if (isThere.current) setAreas(list);
    return list.length > 0;
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the field first shows
  useEffect(() => {
    isThere.current = true;
    load();
    return () => {
      isThere.current = false;
    };
  }, []);

  // A list that has failed to load is asked for again by whoever needs it.
  const open = async () => setIsOpen(areas.length > 0 || (await load()));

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
          <Pressable accessibilityRole="button" hitSlop={12} onPress={open} style={styles.area}>
            <Text style={styles.code}>{value.countryCode}</Text>
            <Icons name="caretdown" size={10} color={styles.caret.color} />
          </Pressable>
        }
      />
      <AreaCodePicker
        visible={isOpen}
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
