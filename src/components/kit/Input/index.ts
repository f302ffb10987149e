/*
 * Attaches the password field to the text field component itself.
 */
import {Password} from './Password';
import {TextField} from './TextField';

export type {InputProps} from './TextField';

export const Input = Object.assign(TextField, {Password});
