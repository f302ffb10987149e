import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {SuggestedTab} from '@/api/types/template';
import {NearScreen} from '@/components/NearScreen';
import {NetworkRetry} from '@/components/NetworkRetry';
import {TitleTabs} from '@/components/TitleTabs';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {HOMES, type SuggestingHome} from './homes';
import {GridSkeleton, SuggestedGrid} from './SuggestedGrid';
import {useSuggestedGoods} from './useSuggestedGoods';

export type SuggestedGoodsProps = {
  home: SuggestingHome;
  /** The tabs. Without any there is no block. */
  details?: SuggestedTab[];
  /** The home is being pulled down to reload. */
  refreshing?: boolean;
};

/** Goods that the operator suggests at the end of a home, in tabs. All of them load when the page comes near. */
export const SuggestedGoods = ({details, ...props}: SuggestedGoodsProps) =>
  details?.length ? (
    <NearScreen height={600}>
      <Tabs {...props} details={details} />
    </NearScreen>
  ) : null;

function Tabs({home, details, refreshing = false}: SuggestedGoodsProps & {details: SuggestedTab[]}) {
  const [chosen, setChosen] = useState(0);
  const active = Math.min(chosen, details.length - 1);
  return (
    <View>
      <TitleTabs
        tabs={details}
        isActive={(_tab, position) => position === active}
        onChoose={(_tab, position) => setChosen(position)}
      />
      {details.map((tab, position) => (
        <TabGoods
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its position.
          key={position}
          home={home}
          tab={tab}
          isActive={position === active}
          refreshing={refreshing}
        />
      ))}
    </View>
  );
}

type TabGoodsProps = {home: SuggestingHome; tab: SuggestedTab; isActive: boolean; refreshing: boolean};

const TabGoods = observer(function TabGoods({home, tab, isActive, refreshing}: TabGoodsProps) {
  const styles = useStyles(createStyles);
  const {goods, hasFailed, reload} = useSuggestedGoods(home, tab, refreshing);
  if (!isActive) return null;
  if (!goods) return hasFailed ? <NetworkRetry isTimeout onRetry={reload} /> : <GridSkeleton />;
  const {endText, emptyText} = HOMES[home];
  return (
    <>
      <SuggestedGrid goods={goods} />
      <Text style={styles.end}>{formatMessage({id: goods.length ? endText : emptyText})}</Text>
    </>
  );
});

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    end: {padding: paddings['padding-s'], fontSize: 12, textAlign: 'center', color: fonts.black3},
  });
