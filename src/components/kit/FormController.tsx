import type {ReactNode} from 'react';
import {FormRow, type FormRowProps} from './Input/FormRow';

/** The row of an `Input` around any other field. */
export const FormController = (props: FormRowProps & {children?: ReactNode}) => <FormRow {...props} />;
