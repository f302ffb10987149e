import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {Area} from '@/api/types/area';
import {Indexes} from '@/components/Indexes';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {LoadMore} from '@/components/LoadMore';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import type {AreaLevel} from '@/services/deliveryTo';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {byLetter, MOST_LEVELS} from './areas';

/** Chooses an area level by level, from the province down to a street, or as far as the gateway knows areas. */
export function ShippingAreaIndexes({onChange}: {onChange: (levels: AreaLevel[]) => void}) {
  const styles = useStyles(createStyles);
  const [levels, setLevels] = useState<AreaLevel[]>([]);
  /** The level on screen; the one behind the last chosen is open. */
  const [shown, setShown] = useState(0);
  const hasOpen = levels.length < MOST_LEVELS;

  function choose({name, code}: Area) {
    const next = [...levels.slice(0, shown), {name, code}];
    setLevels(next);
    if (next.length === MOST_LEVELS) onChange(next);
    else setShown(next.length);
  }

  return (
    <View style={styles.areas}>
      <View accessibilityRole="tablist" style={styles.levels}>
        {[...levels.map(({name}) => name), ...(hasOpen ? [''] : [])].map((name, index) => (
          <Tappable
            // biome-ignore lint/suspicious/noArrayIndexKey: a level is known by its place
            key={index}
            accessibilityRole="tab"
            aria-selected={index === shown}
            hitSlop={8}
            onPress={() => setShown(index)}
          >
            <Text numberOfLines={1} style={[styles.level, index === shown && styles.shownLevel]}>
              {name ||
                formatMessage({id: 'commodityMerge.components.stockAddressPopup.areaIndexes.placeholder'})}
            </Text>
          </Tappable>
        ))}
      </View>
      <ShippingAreaIndexesItem
        key={shown ? levels[shown - 1].code : ''}
        pcode={shown ? levels[shown - 1].code : ''}
        checked={levels[shown]?.code}
        onChange={choose}
        onNone={() => levels.length > 0 && onChange(levels.slice(0, shown))}
      />
    </View>
  );
}

type ItemProps = {
  /** The area whose parts are shown; empty for the provinces. */
  pcode: string;
  checked?: string;
  onChange: (area: Area) => void;
  /** The area has no parts. */
  onNone: () => void;
};

function ShippingAreaIndexesItem({pcode, checked, onChange, onNone}: ItemProps) {
  const styles = useStyles(createStyles);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is asked once for each area
  const areas = useLoaded(async () => {
    const reply = await PublicApi.getManageMobileAreaFindByPCode({pcode});
    if (reply.code === CODE_SUCCESS && !reply.data?.length) onNone();
    return {...reply, data: byLetter(reply.data)};
  }, [pcode]);
  return (
    <Loaded isSection of={areas} empty={null} placeholder={<LoadMore loading />}>
      {sections => (
        <Indexes
          list={sections.map(section => ({...section, title: ''}))}
          customGroupStyle={styles.group}
          customRenderContent={({key, items}) =>
            items.map((area, index) => (
              <Tappable
                key={area.code}
                accessibilityRole="radio"
                aria-checked={area.code === checked}
                onPress={() => onChange(area)}
                style={styles.area}
              >
                <Text style={styles.letter}>{index === 0 && key}</Text>
                <Text style={styles.name}>{area.name}</Text>
                {area.code === checked && <Icons name="check" size={14} color={science.colors.primary} />}
              </Tappable>
            ))
          }
        />
      )}
    </Loaded>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    areas: {flex: 1},
    levels: {
      flexDirection: 'row',
      gap: margins['margin-m'],
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
    },
    level: {fontSize: 14, color: fonts.black1, flexShrink: 1},
    shownLevel: {fontWeight: '600', color: colors.primary},
    group: {paddingTop: 0, paddingHorizontal: paddings['padding-m']},
    area: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: paddings['padding-s'],
      paddingRight: 24,
    },
    letter: {width: 30, fontSize: 14, fontWeight: '500', color: fonts.black3},
    name: {flex: 1, fontSize: 14, color: fonts.black1},
  });
