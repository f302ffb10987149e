/*
 * Hands a form's control and label layout to the fields inside; undefined means there is no form
 * around.
 */
import {createContext} from 'react';
import type {Control} from 'react-hook-form';

export type LabelLayout = 'inlineLabel' | 'fixedLabel';

type FormContent = {
  control: Control;
  labelLayout: LabelLayout;
};

export const FormContext = createContext<FormContent | undefined>(undefined);
