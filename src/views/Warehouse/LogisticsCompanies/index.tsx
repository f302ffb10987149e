import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import {Cell} from '@/components/Cell';
import {Indexes} from '@/components/Indexes';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {science} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {LogisticsCompany, WarehouseParams} from '../routes';
import {groupsOf} from './groups';

type Props = PageProps<WarehouseParams, 'ChooseLogisticsCompany'>;

/** The company that carries a parcel, by its initial letter. */
export default function LogisticsCompanies({route: {params}}: Props) {
  const {defaultValue, onCallback} = params;
  const navigation = usePageNavigation();
  const otherName = formatMessage({id: 'shop.logistics.other'});
  const companies = useLoaded(() => PublicApi.getLogisticsMobileCompanyList(), []);

  function choose(company: LogisticsCompany) {
    onCallback?.(company);
    navigation.goBack();
  }

  return (
    <Page title={formatMessage({id: 'shop.way.selLogistics'})}>
      <Loaded of={companies} isEmpty={() => false}>
        {found => {
          const groups = groupsOf(found, otherName);
          const isChosen = ({name}: LogisticsCompany) => name === defaultValue;
          return (
            <Indexes
              list={groups}
              active={groups.find(({items}) => items.some(isChosen))?.key}
              customRenderContent={({items}) => (
                <SectionCard bodyStyle={styles.rows}>
                  <Cell>
                    {items.map((company, index) => (
                      <Cell.Item
                        // biome-ignore lint/suspicious/noArrayIndexKey: two companies may have one name.
                        key={index}
                        clickable
                        title={company.key ? otherName : company.name}
                        value={
                          isChosen(company) && <Icons name="check" size={18} color={science.colors.primary} />
                        }
                        onPress={() => choose(company)}
                      />
                    ))}
                  </Cell>
                </SectionCard>
              )}
            />
          );
        }}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: {padding: 0},
});
