import {useState} from 'react';
import {StyleSheet, Text, TextInput, type TextInputProps} from 'react-native';
import type {FormField} from '@/api/types/member';
import {AreaWheels, MEMBER_AREAS} from '@/components/AreaPicker';
import {Icons, Wheel} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {SheetHead} from '@/components/SheetHead';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {actionOn, joinTexts} from '@/services/text';
import type {HeldArea} from './answers';
import {useAreaNames} from './useAreaNames';

export type Control<Value> = {
  field: FormField;
  label: string;
  value: Value | null | undefined;
  onChange: (value: Value) => void;
};

export function TextControl({field, label, value, onChange, ...input}: Control<string> & TextProps) {
  const styles = useStyles(createStyles);
  return (
    <TextInput
      accessibilityLabel={label}
      inputMode={field.fieldType === 'long' ? 'numeric' : 'text'}
      maxLength={field.fieldLength || undefined}
      placeholder={field.fieldRemark}
      placeholderTextColor={science.fonts.black4}
      value={String(value ?? '')}
      onChangeText={onChange}
      {...input}
      style={[styles.box, styles.text]}
    />
  );
}
type TextProps = Pick<TextInputProps, 'placeholder'>;

/** A box that shows what was chosen and opens the choice. */
function ChoiceBox({label, text, onPress}: {label: string; text: string | undefined; onPress: () => void}) {
  const styles = useStyles(createStyles);
  const shown = text || actionOn('member.ple.sel', label);
  return (
    <Tappable accessibilityLabel={joinTexts(`${label}:`, shown)} onPress={onPress} style={styles.box}>
      <Text numberOfLines={2} style={[styles.choice, !text && styles.placeholder]}>
        {shown}
      </Text>
      <Icons name="right" size={12} color={science.fonts.black4} />
    </Tappable>
  );
}

export function SelectControl({field, label, value, onChange}: Control<string | number>) {
  const options = field.fieldEnum ?? [];
  const [isOpen, setIsOpen] = useState(false);
  const [turned, setTurned] = useState(0);
  const close = () => setIsOpen(false);

  /** The wheel begins at what is chosen, so that confirming it changes nothing. */
  function open() {
    setTurned(
      Math.max(
        0,
        options.findIndex(option => option.value === value),
      ),
    );
    setIsOpen(true);
  }
  function confirm() {
    const option = options[turned];
    if (option) onChange(option.value);
    close();
  }
  return (
    <>
      <ChoiceBox label={label} text={options.find(option => option.value === value)?.label} onPress={open} />
      <Popup
        useModal
        scrolls={false}
        visible={isOpen}
        onClose={close}
        head={<SheetHead title={label} onCancel={close} onConfirm={confirm} />}
      >
        <Wheel
          columns={[{label, options: options.map(option => option.label), chosen: turned}]}
          onTurn={(_, option) => setTurned(option)}
        />
      </Popup>
    </>
  );
}

export function AreaControl({label, value, onChange}: Control<HeldArea>) {
  const [isOpen, setIsOpen] = useState(false);
  const stored = useAreaNames(value && !value.names ? value : undefined);
  const codes = [value?.provinceCode, value?.cityCode, value?.districtCode];
  return (
    <>
      <ChoiceBox label={label} text={value?.names || stored} onPress={() => setIsOpen(true)} />
      <AreaWheels
        visible={isOpen}
        levels={MEMBER_AREAS}
        value={codes.map(code => ({code: String(code ?? ''), name: ''}))}
        onChoose={([province, city, district]) =>
          onChange({
            provinceCode: province?.code ?? '',
            cityCode: city?.code ?? '',
            districtCode: district?.code ?? '',
            names: joinTexts(province?.name, city?.name, district?.name),
          })
        }
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    box: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
      borderRadius: 8,
      backgroundColor: colors.field,
    },
    text: {fontSize: 14, color: fonts.black1},
    choice: {flex: 1, fontSize: 14, lineHeight: 20, color: fonts.black1},
    placeholder: {color: fonts.black4},
  });
