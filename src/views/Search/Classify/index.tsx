import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {Tabs} from '@/components/kit';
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
    <View style={styles.page}>
      <Header
        statusBar
        hasLeft={!isMainTab}
        search={
          <SearchBar
            editable={false}
            placeholder={formatMessage({id: 'search.btn.text'})}
            onClick={() => navigation.navigate('SearchPage', {type: 1})}
          />
        }
      />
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
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    tabs: {flex: 1},
    underline: {backgroundColor: colors.primary},
  });
