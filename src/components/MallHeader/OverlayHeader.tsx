/*
 * Puts search box, city and marks side by side in a single bar. The template block `config` drives
 * it: its `style` picks the colours, and its details pass through `useHeaderItems`, which splits
 * them into marks and the search placeholder. The search box opens the search page from here.
 */
import {StyleSheet, View} from 'react-native';
import type {TopBlock} from '@/api/types/template';
import {useStatusBarHeight} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {CityBar} from './CityBar';
import {HeaderMarks} from './HeaderMarks';
import {createLooks, lookOf, markColor} from './looks';
import {SearchBox} from './SearchBox';
import {useHeaderItems} from './useHeaderItems';

/**
 * All are optional, so the bar can be drawn before the template has come.
 */
type Props = {config?: TopBlock; templateId?: number; isClient?: boolean; unreadMsg?: number};

/** The mall header in one row, for the time that the full one has scrolled away. */
export function OverlayHeader({config, templateId, isClient = false, unreadMsg}: Props) {
  const styles = useStyles(createStyles);
  // A style of 1 gives the science look; 0, 2 or a missing config gives the default one.
  const look = useStyles(createLooks)[lookOf(config?.style)];
  const {statusBarHeight} = useStatusBarHeight();
  const navigation = usePageNavigation();
  // The items last seen for this template stay while it reloads without details, so the marks do
  // not vanish in between.
  const {marks, placeholder} = useHeaderItems(config, templateId);
  // An empty placeholder counts as missing: the client then gets a general hint, other homes an
  // empty field.
  return (
    <View style={[styles.header, {paddingTop: statusBarHeight, backgroundColor: look.ground}]}>
      <SearchBox
        placeholder={placeholder || (isClient ? formatMessage({id: 'other.search.ple_Key_words'}) : '')}
        label={formatMessage({id: isClient ? 'other.btn.sourch' : 'search.btn.text'})}
        look={look}
        onPress={() => navigation.navigate('SearchPage')}
      />
      <CityBar type={config?.style} />
      <HeaderMarks items={marks} color={markColor(config?.style)} isClient={isClient} unreadMsg={unreadMsg} />
    </View>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: paddings['padding-s'],
      paddingBottom: paddings['padding-xs'],
    },
  });
