import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {NamedMenuGroup} from '@/api/types/workbench';
import {BottomBar} from '@/components/BottomBar';
import {EntryIcon} from '@/components/EntryIcon';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {Switch} from '@/components/Switch';
import {type Theme, useStyles} from '@/components/theme';
import {sendEvent} from '@/services/events';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {isOffered, workbenchAppIcons} from '../apps';

/** Which applications the member's workbench shows. */
export default function WorkBenchSettings() {
  const menu = useLoaded(() => PublicApi.getReportMobileMenuGetMemberMenuList(), []);
  return (
    <Page title={formatMessage({id: 'workbenchHome.manage-modules'})}>
      <Loaded of={menu}>{loaded => <Modules loaded={loaded} />}</Loaded>
    </Page>
  );
}

function Modules({loaded}: {loaded: NamedMenuGroup[]}) {
  const styles = useStyles(createStyles);
  const {userStore} = useStores();
  const [shopType] = useState(userStore.shopAndSite?.shopType);
  // Also what this mall doesn't show: it goes back as it came.
  const [modules, setModules] = useState(() =>
    loaded.map(module => ({...module, appList: (module.appList ?? []).filter(Boolean)})),
  );

  const change = (moduleCode: number, appCode: number, isOn: boolean) =>
    setModules(old =>
      old.map(module =>
        module.code === moduleCode
          ? {
              ...module,
              appList: module.appList.map(app =>
                app.code === appCode ? {...app, isOpen: isOn ? (1 as const) : (0 as const)} : app,
              ),
            }
          : module,
      ),
    );

  const [save, isSaving] = useSave(
    () =>
      PublicApi.postReportMobileMenuUpdateMemberMenu(
        modules.map(({code, sort, appList}) => ({
          code,
          sort,
          appList: appList.map(app => ({code: app.code, sort: app.sort, isOpen: app.isOpen})),
        })),
      ),
    {tell: () => sendEvent('menuChange'), next: 'back'},
  );

  return (
    <>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.cards}>
        {modules.map(({code, name, appList}) => {
          const apps = appList.filter(app => isOffered(app.code, shopType));
          if (!apps.length) return null;
          return (
            <SectionCard key={code} title={name} bodyStyle={styles.apps}>
              {apps.map(app => {
                const icon = workbenchAppIcons[app.code];
                return (
                  <View key={app.code} style={styles.app}>
                    {icon && <EntryIcon name={icon} size={24} />}
                    <Text style={styles.name}>{app.name}</Text>
                    <View>
                      <Switch
                        accessibilityLabel={app.name}
                        checked={app.isOpen === 1}
                        onChange={isOn => change(code, app.code, isOn)}
                      />
                    </View>
                  </View>
                );
              })}
            </SectionCard>
          );
        })}
      </ScrollView>
      <BottomBar
        buttons={[
          {label: formatMessage({id: 'workbenchHome.keep-config'}), loading: isSaving, onPress: save},
        ]}
      />
    </>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    apps: {paddingVertical: 0},
    app: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s'], minHeight: 52},
    name: {flex: 1, fontSize: 14, color: fonts.black1},
  });
