import {observer} from 'mobx-react-lite';
import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Indexes} from '@/components/Indexes';
import {Icons} from '@/components/kit';
import {Loaded, Nothing} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {SearchBar} from '@/components/SearchBar';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {type CityEntry, findCities, loadCities} from './cities';

/** Where the buyer chooses the city that he shops in. */
export default function SwitchCity() {
  const styles = useStyles(createStyles);
  const cities = useLoaded(loadCities, []);
  const [text, setText] = useState('');
  return (
    <Page title={formatMessage({id: 'switchCity.title'})}>
      <SearchBar
        clearable
        placeholder={formatMessage({id: 'switchCity.search.placeholder'})}
        value={text}
        onChange={setText}
      />
      <Loaded of={cities}>
        {sections =>
          text.trim() ? (
            <Results cities={findCities(sections, text)} />
          ) : (
            <Indexes
              list={sections.map(section => ({...section, title: section.key}))}
              topKey="↑"
              renderHeader={() => <CurrentCity />}
              customGroupStyle={styles.group}
              customRenderContent={({items}) => <CityRows cities={items} />}
            />
          )
        }
      </Loaded>
    </Page>
  );
}

function Results({cities}: {cities: CityEntry[]}) {
  const styles = useStyles(createStyles);
  if (!cities.length) return <Nothing fills />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.results}>
      <CityRows cities={cities} />
    </ScrollView>
  );
}

function CityRows({cities}: {cities: CityEntry[]}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {locationStore} = useStores();
  function choose({provinceCode, provinceName, cityCode, cityName}: CityEntry) {
    locationStore.updateCurrentCity({provinceCode, provinceName, cityCode, cityName});
    navigation.goBack();
  }
  return (
    <View style={styles.card}>
      {cities.map((city, place) => (
        <Tappable
          key={city.cityCode}
          onPress={() => choose(city)}
          style={[styles.row, place > 0 && styles.divided]}
        >
          <Text numberOfLines={1} style={styles.name}>
            {city.cityName}
          </Text>
        </Tappable>
      ))}
    </View>
  );
}

const CurrentCity = observer(function CurrentCity() {
  const styles = useStyles(createStyles);
  const {currentCity} = useStores().locationStore;
  if (!currentCity) return null;
  return (
    <TitledCard title={formatMessage({id: 'switchCity.current.position'})}>
      <Icons name="enviromento" size={18} color={science.colors.primary} />
      <Text style={styles.name}>{currentCity.cityName}</Text>
    </TitledCard>
  );
});

function TitledCard({title, children}: {title: string; children: ReactNode}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.group}>
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.card, styles.row, styles.current]}>{children}</View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    results: {padding: paddings['padding-s']},
    // The rail of letters stands at the right.
    group: {paddingTop: paddings['padding-s'], paddingHorizontal: paddings['padding-s'], paddingRight: 28},
    title: {marginBottom: margins['margin-xs'], fontSize: 12, color: fonts.black3},
    card: {paddingHorizontal: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.background},
    row: {minHeight: 48, justifyContent: 'center'},
    current: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 6},
    divided: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line},
    name: {fontSize: 14, color: fonts.black1},
  });
