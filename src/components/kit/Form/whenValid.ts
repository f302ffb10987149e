import type {FieldErrors, FieldValues, UseFormReturn} from 'react-hook-form';
import {Toast} from '../Toast';

/** The first message in the order of the fields, which may lie in each other. */
function firstMessage(errors: FieldErrors | undefined): string | undefined {
  for (const error of Object.values(errors ?? {})) {
    if (typeof error?.message === 'string') return error.message;
    const inner = firstMessage(error as FieldErrors);
    if (inner !== undefined) return inner;
  }
}

/**
 * For the button that sends a form: `onPress={whenValid(form, save)}`. While an entry breaks a rule nothing is sent;
 * each field then says what is wrong, and a toast the first of it, as its field may be out of sight.
 */
export const whenValid =
  <Values extends FieldValues>(form: UseFormReturn<Values>, send: (values: Values) => unknown) =>
  () =>
    form.handleSubmit(
      async values => {
        await send(values);
      },
      errors => {
        const message = firstMessage(errors);
        if (message) Toast.show(message);
      },
    )();
