/*
 * Wraps the text field with an eye button that switches one local flag, which drives the masking,
 * the icon and its spoken label together. The caller's properties come last, so a given afterIcon
 * replaces the eye.
 */
import {useState} from 'react';
import {formatMessage} from '@/services/text';
import {Icons} from '../Icons';
import {type InputProps, TextField} from './TextField';

/** A text field that hides what is typed until the eye is tapped. */
export function Password(props: InputProps) {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <TextField
      autoCapitalize="none"
      autoCorrect={false}
      secureTextEntry={isHidden}
      afterIcon={
        <Icons
          name={isHidden ? 'eye' : 'eyeo'}
          size={18}
          accessibilityLabel={formatMessage({id: isHidden ? 'kit.password.show' : 'kit.password.hide'})}
          onPress={() => setIsHidden(!isHidden)}
        />
      }
      {...props}
    />
  );
}
