import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Tabs} from '@/components/kit';
import {Page} from '@/components/Page';
import {SearchBar} from '@/components/SearchBar';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, useIsMainTab, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {SearchParams} from '../routes';
import {BrandTab} from './BrandTab';
import {CategoryTab} from './CategoryTab';

/** The mall's categories and brands. Each leads to a search for its goods. */
export default function Classify({route}: PageProps<SearchParams, 'Classify'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const isMainTab = useIsMainTab();
  const [tab, setTab] = useState(0);
  return (
    <Page
      hasLeft={!isMainTab}
      search={
        <SearchBar
          editable={false}
          placeholder={formatMessage({id: 'search.btn.text'})}
          onClick={() => navigation.navigate('SearchPage', {type: 1})}
        />
      }
    >
      <Tabs
        index={tab}
        onChange={setTab}
        style={styles.tabs}
        tabBarProps={{activeColor: science.colors.primary}}
        indicatorStyle={styles.underline}
      >
        <Tabs.TabItem activeKey="1" title={formatMessage({id: 'search.tabs.classification'})}>
          <CategoryTab startId={route.params.categoryId} />
        </Tabs.TabItem>
        <Tabs.TabItem activeKey="2" title={formatMessage({id: 'search.tabs.brand'})}>
          <BrandTab />
        </Tabs.TabItem>
      </Tabs>
    </Page>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    tabs: {flex: 1},
    underline: {backgroundColor: colors.primary},
  });
