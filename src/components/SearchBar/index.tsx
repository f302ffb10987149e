import {type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {Pressable, TextInput, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons, type IconsProps} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {FRAME_GROWTH, science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import createStyles from './styles';

export type SearchBarRef = {focus(): void; blur(): void; isFocused(): boolean};

type Props = {
  /** A caption at the left inside the field. */
  label?: string;
  shape?: 'round' | 'square';
  /** The text in the field, which the page holds. */
  value?: string;
  showAction?: boolean;
  actionText?: string;
  customAction?: ReactNode;
  /** The colour behind the whole bar. */
  background?: string;
  /** The field takes the focus when the bar first shows. */
  focus?: boolean;
  /** False makes the bar a button that calls `onClick`. */
  editable?: boolean;
  clearable?: boolean;
  placeholder?: string;
  leftIcon?: Extract<IconsProps, {type: 'feather'}>['name'];
  customLeftIcon?: ReactNode;
  /** Clearing also searches for the empty text. */
  searchOnClearAction?: boolean;
  onChange?: (text: string) => void;
  onSearch?: (text: string) => void;
  onCancel?: (text: string) => void;
  onClear?: (text: string) => void;
  onClick?: () => void;
  onFocus?: () => void;
  onBlur?: () => void;
  ref?: Ref<SearchBarRef>;
};

/** A field to search with, and the button that begins the search. */
export function SearchBar({
  label = '',
  shape = 'round',
  value = '',
  showAction = false,
  actionText = formatMessage({id: 'components.search.autoComplete.searchHeader'}),
  customAction,
  background = '#FFFFFF',
  focus = false,
  editable = true,
  clearable = false,
  placeholder = formatMessage({id: 'components.search.placeholder'}),
  leftIcon = 'search',
  customLeftIcon,
  searchOnClearAction = true,
  onChange,
  onSearch,
  onCancel,
  onClear,
  onClick,
  onFocus,
  onBlur,
  ref,
}: Props) {
  const styles = useStyles(createStyles);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
  }));

  function clear() {
    onChange?.('');
    onClear?.('');
    if (searchOnClearAction) onSearch?.('');
  }
  function cancel() {
    onChange?.('');
    onCancel?.('');
  }

  const start = (
    <>
      {label !== '' && <FrameText style={styles.label}>{label}</FrameText>}
      {customLeftIcon ?? <Icons type="feather" name={leftIcon} size={18} color={science.fonts.black4} />}
    </>
  );
  const fieldLook = [styles.field, shape !== 'round' && styles.square];

  return (
    <Pressable
      // With a field inside, the bar itself is no button for people who listen to their phone.
      accessible={false}
      tabIndex={-1}
      onPress={onClick && (() => onClick())}
      style={[styles.bar, {backgroundColor: background}]}
    >
      {editable ? (
        <View style={fieldLook}>
          {start}
          <TextInput
            ref={input}
            maxFontSizeMultiplier={FRAME_GROWTH}
            accessibilityLabel={label || placeholder}
            autoFocus={focus}
            autoCapitalize="none"
            autoCorrect={false}
            enterKeyHint="search"
            returnKeyType="search"
            returnKeyLabel={formatMessage({id: 'components.search.returnKeyLabel'})}
            placeholder={placeholder}
            placeholderTextColor={science.fonts.black3}
            value={value}
            onChangeText={onChange}
            onSubmitEditing={() => onSearch?.(value)}
            onFocus={() => onFocus?.()}
            onBlur={() => onBlur?.()}
            // A hint has the room of the cross, too.
            style={[styles.input, clearable && value !== '' && styles.clearableInput]}
          />
          {clearable && value !== '' && (
            <Icons
              name="closecircle"
              size={18}
              color={science.fonts.black4}
              accessibilityLabel={formatMessage({id: 'components.search.clear'})}
              onPress={clear}
              style={styles.clear}
            />
          )}
        </View>
      ) : (
        <Tappable accessibilityLabel={value || placeholder} onPress={() => onClick?.()} style={fieldLook}>
          {start}
          <FrameText numberOfLines={1} style={[styles.input, value === '' && styles.placeholder]}>
            {value || placeholder}
          </FrameText>
        </Tappable>
      )}
      {showAction && (
        <Tappable hitSlop={{top: 14, bottom: 14, left: 8, right: 8}} onPress={cancel} style={styles.action}>
          {customAction ?? <FrameText style={styles.actionText}>{actionText}</FrameText>}
        </Tappable>
      )}
    </Pressable>
  );
}
