import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {Cell} from '@/components/Cell';
import {FrameText} from '@/components/FrameText';
import {Icons, Tabs} from '@/components/kit';
import {Page} from '@/components/Page';
import {Radio} from '@/components/Radio';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {WorkbenchParams} from '../routes';
import {kindsOf, type Segment} from './menu';

/** What waits for the member, counted by kind, and the way to each list. */
export default function ListBox({route: {params}}: PageProps<WorkbenchParams, 'ListBox'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  const [shopType] = useState(userStore.shopAndSite?.shopType);
  const [segment, setSegment] = useState<Segment>(params.active ?? 'transaction');
  // The lists can be opened before their documents are counted, and also when that fails.
  const {data: counts} = useLoaded(() => PublicApi.getReportMobileTodoGetMemberTodo(), [], {
    refreshOnReturn: true,
  });

  return (
    <Page
      backgroundColor={science.colors.primary}
      title={
        <Radio.Group<Segment>
          type="radio.button"
          theme="light"
          buttonSize="middle"
          value={segment}
          onChange={setSegment}
        >
          <Radio.Button value="transaction">
            {formatMessage({id: 'workbench.radioGroup.transaction'})}
          </Radio.Button>
          <Radio.Button value="afterService">
            {formatMessage({id: 'workbench.radioGroup.afterService'})}
          </Radio.Button>
        </Radio.Group>
      }
      extraText={
        <Icons
          name="appstore-o"
          size={22}
          color="#FFFFFF"
          accessibilityLabel={formatMessage({id: 'workbenchHome.management-favorite'})}
          onPress={() => navigation.navigate('MyUseSetting')}
        />
      }
    >
      {/* Each segment starts with its first tab. */}
      <Tabs key={segment} indicatorStyle={styles.indicator} style={styles.tabs}>
        {kindsOf(segment, shopType).map(({title, count, lists}) => (
          <Tabs.TabItem
            key={title}
            activeKey={title}
            title={
              <View style={styles.kind}>
                <FrameText style={styles.count}>{counts?.[count] ?? 0}</FrameText>
                <FrameText numberOfLines={1} style={styles.name}>
                  {formatMessage({id: title})}
                </FrameText>
              </View>
            }
          >
            <ScrollView style={styles.scroller} contentContainerStyle={styles.lists}>
              {lists.map(code => (
                <Cell key={code} customStyle={styles.list}>
                  <Cell.Item
                    clickable
                    hasArrow
                    title={formatMessage({id: `workbench.${code}`})}
                    onPress={() => navigation.navigate(code as 'AddRfq')}
                  />
                </Cell>
              ))}
            </ScrollView>
          </Tabs.TabItem>
        ))}
      </Tabs>
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    tabs: {flex: 1},
    indicator: {height: 3, backgroundColor: colors.primary},
    kind: {alignItems: 'center', gap: margins['margin-xxs'], paddingVertical: paddings['padding-s']},
    count: {fontSize: 18, fontWeight: 'bold', color: fonts.black1},
    name: {fontSize: 12, color: fonts.black2},
    scroller: {flex: 1},
    lists: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    list: {borderRadius: 8},
  });
