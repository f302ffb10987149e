import {useState} from 'react';
import {PublicApi} from '@/api';
import {Dialog} from '@/components/Dialog';
import {EntryLine} from '@/components/EntryLine';
import {FormPage} from '@/components/FormPage';
import {Toast} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {science} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import type {MallChoiceParams} from '../routes';
import {useEnterChannel} from '../useEnterChannel';

/** Finds a channel by the name of its supplier, and enters its mall. */
export default function SearchChannelMall({route}: PageProps<MallChoiceParams, 'SearchChannelMall'>) {
  const enter = useEnterChannel(route.params.siteInfo);
  const [memberName, setMemberName] = useState('');
  const [search, isSearching] = useSubmit(async () => {
    if (!memberName.trim()) {
      Toast.show(formatMessage({id: 'shop.channel.name'}));
      return;
    }
    const {code, data} = await PublicApi.getTemplateMobileMemberChannelMobileFindCurrMemberSuperiorChannel({
      memberName,
    });
    // The request layer has told why the gateway refused.
    if (code !== CODE_SUCCESS) return;
    return () => (data?.length ? enter(data[0]) : tellNotFound());
  });
  return (
    <FormPage title={formatMessage({id: 'shop.channel.ple'})} isBusy={isSearching}>
      <EntryLine
        value={memberName}
        onChange={setMemberName}
        placeholder={formatMessage({id: 'shop.channel.name'})}
        onSubmitEditing={search}
      />
      <MainButton onPress={search}>{formatMessage({id: 'shop.into.shop'})}</MainButton>
    </FormPage>
  );
}

const tellNotFound = () =>
  Dialog.info({
    title: formatMessage({id: 'shop.other.hint'}),
    content: formatMessage({id: 'shop.other.noFind'}),
    cancelText: '',
    okText: formatMessage({id: 'shop.other.know'}),
    contentTextStyle: {color: science.fonts.black3},
    okBtnStyle: {backgroundColor: science.colors.background},
    okBtnTextStyle: {fontWeight: '500', color: science.colors.primary},
  });
