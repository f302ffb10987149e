import type {ReactNode} from 'react';
import type {FieldValues, UseFormReturn} from 'react-hook-form';
import type {Digits} from '@/api/types/common';
import {BottomBar} from '@/components/BottomBar';
import {InputScrollView, whenValid} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Page} from '@/components/Page';
import {type FormCard, RowForm} from '@/components/RowForm';
import type {ApiReply} from '@/services/request';
import {actionOn, formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';

type PageProps<Entry> = {
  /** What an entry is called. */
  noun: TextId;
  /** The entry to edit. Without it a new one is made. */
  id: Digits | undefined;
  get: (query: {id: Digits}) => Promise<ApiReply<Entry>>;
  /** The form; it begins with the entry as it is stored. */
  children: (entry: Entry | undefined) => ReactNode;
};

/** Adds an entry to a list that the member keeps, or edits one. */
export function EntryFormPage<Entry>({noun, id, get, children}: PageProps<Entry>) {
  const stored = useLoaded(() => (id ? get({id}) : undefined), [id, get]);
  const action = id ? 'formInfo.btn.edit' : 'formInfo.btn.add';
  return (
    <Page title={actionOn(action, formatMessage({id: noun}))}>
      {/* A form that has not got its entry would overwrite it with nothing. */}
      {id ? <Loaded of={stored}>{children}</Loaded> : children(undefined)}
    </Page>
  );
}

type FormProps<Values extends FieldValues> = {
  form: UseFormReturn<Values>;
  cards: (FormCard<Values> | false)[];
  save: (values: Values) => Promise<void>;
};

export function EntryForm<Values extends FieldValues>({form, cards, save}: FormProps<Values>) {
  const saveCovered = (values: Values) => LoadingOverlay.during(save(values));
  return (
    <>
      <InputScrollView>
        <RowForm form={form} cards={cards} />
      </InputScrollView>
      <BottomBar
        buttons={[{label: formatMessage({id: 'formInfo.btn.save'}), onPress: whenValid(form, saveCovered)}]}
      />
      <LoadingOverlay />
    </>
  );
}
