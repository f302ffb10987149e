import {useState} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import type {AppChoice} from '@/api/types/workbench';
import {HeaderButton} from '@/components/Header';
import {Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';
import {sendEvent} from '@/services/events';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {type App, type Choice, inGroups, isOffered, move} from '../apps';
import {AppGrid} from './AppGrid';

/** The member's favourite applications, and all others to choose from. A tap on one opens its page. */
export default function MyUseSetting() {
  const choice = useLoaded(() => PublicApi.getReportMobileMenuGetMemberCommonlyUsedApp(), []);
  if (choice.data) return <Favourites loaded={choice.data} />;
  return (
    <Page title={formatMessage({id: 'workbenchHome.management-favorite'})}>
      <Loaded of={choice}>{() => null}</Loaded>
    </Page>
  );
}

function Favourites({loaded}: {loaded: AppChoice}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  const [shopType] = useState(userStore.shopAndSite?.shopType);
  const [choice, setChoice] = useState<Choice>({
    favourites: loaded.commonlyUsedAppList ?? [],
    others: loaded.otherUsedAppList ?? [],
  });

  const [save, isSaving] = useSave(
    // What this mall doesn't show keeps its place.
    () =>
      PublicApi.postReportMobileMenuSaveCommonlyUsedApp(
        choice.favourites.map(({code, sort}) => ({code, sort})),
      ),
    {tell: () => sendEvent('commonMenuChange'), next: 'back'},
  );
  const finish = () => (isSaving ? Toast.show(formatMessage({id: 'workbenchHome.loading'})) : save());

  const offered = (apps: App[]) => apps.filter(({code}) => isOffered(code, shopType));
  const favourites = offered(choice.favourites);
  const change = (app: App) => setChoice(move(app, choice));
  return (
    <Page
      title={formatMessage({id: 'workbenchHome.management-favorite'})}
      extraText={
        <HeaderButton label={formatMessage({id: 'workbench.wancheng'})} isBusy={isSaving} onPress={finish} />
      }
    >
      <ScrollView style={styles.scroller} contentContainerStyle={styles.cards}>
        <Text style={styles.hint}>
          {`${formatMessage({id: 'workbenchHome.jump-home'})} `}
          <Text
            accessibilityRole="link"
            onPress={() => navigation.navigate('workBenchSettings')}
            style={styles.link}
          >
            {formatMessage({id: 'workbenchHome.manage-modules'})}
          </Text>
        </Text>
        {favourites.length > 0 && (
          <AppGrid
            isFavourite
            title={formatMessage({id: 'workbenchHome.my-favorite'})}
            apps={favourites}
            onMove={change}
          />
        )}
        <Text style={styles.hint}>{formatMessage({id: 'workbenchHome.all-entrance'})}</Text>
        {inGroups(offered(choice.others)).map(([heading, apps]) => (
          <AppGrid
            key={heading}
            title={heading && formatMessage({id: heading})}
            apps={apps}
            onMove={change}
          />
        ))}
      </ScrollView>
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    hint: {
      flexShrink: 1,
      paddingHorizontal: paddings['padding-xxs'],
      paddingVertical: paddings['padding-xs'],
      fontSize: 12,
      lineHeight: 18,
      color: fonts.black3,
    },
    link: {color: colors.primary},
  });
