import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import type {ShopProfile} from '@/api/types/mall';
import type {ApplyCondition} from '@/api/types/member';
import {BottomBar} from '@/components/BottomBar';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useCollectShop} from '@/services/useCollectShop';
import {LAYOUT_TYPE, type SellerLayout} from '@/stores/shopTypes';
import {useVisitedShop} from '../visitedShop';
import {agentCaption, agentNote} from './agent';

type Props = {
  profile: ShopProfile;
  type: SellerLayout;
  /** For a channel: whether applying is offered, and how the application stands. */
  condition?: ApplyCondition | null;
  outerStatus?: number;
};

/** Where the profile leads: into the shop or the mall, or to an application as its agent. */
export function AboutFoot({profile, type, condition, outerStatus}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const enterMall = {
    label: formatMessage({id: 'shopView.about.registerBtnText'}),
    onPress: () => navigation.navigate('BottomNavigation', {screen: 'Home'}),
  };
  if (type === LAYOUT_TYPE.own) return <BottomBar buttons={[enterMall]} />;
  if (type !== LAYOUT_TYPE.channel && type !== LAYOUT_TYPE.ichannel) return <ShopFoot profile={profile} />;

  const apply = condition?.show && {
    label: agentCaption(outerStatus),
    disabled: condition.disabled,
    onPress: () => navigation.navigate('ShopMemberApply', {shopInfo: profile, type}),
  };
  const note = apply && agentNote(outerStatus);
  return (
    <View>
      <BottomBar
        buttons={[apply || enterMall]}
        mark={
          <Tappable accessibilityRole="link" onPress={enterMall.onPress} style={styles.small}>
            <Icons type="feather" name="home" size={20} color={science.fonts.black1} />
            <FrameText style={styles.smallText}>
              {formatMessage({id: 'shopView.about.iconBoxText.1'})}
            </FrameText>
          </Tappable>
        }
      />
      {note && (
        <Text style={[styles.note, {backgroundColor: note.color}]}>{formatMessage({id: note.text})}</Text>
      )}
    </View>
  );
}

const ShopFoot = observer(function ShopFoot({profile}: {profile: ShopProfile}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const isWithinHome = useVisitedShop() !== undefined;
  const {isCollected, toggle, isBusy} = useCollectShop(profile);
  const {id: shopId} = profile;

  function enter() {
    if (!shopId) return;
    if (isWithinHome) navigation.navigate('ShopIndex', {shopId});
    else navigation.navigate('ShopHome', {shopId});
  }

  return (
    <BottomBar
      buttons={[
        {label: formatMessage({id: 'shopView.about.btn.enterStore'}), disabled: !shopId, onPress: enter},
      ]}
      mark={
        <Tappable aria-selected={isCollected} aria-busy={isBusy} onPress={toggle} style={styles.small}>
          <Icons
            name={isCollected ? 'star' : 'staro'}
            size={20}
            color={isCollected ? science.colors.primary : science.fonts.black1}
          />
          <FrameText style={styles.smallText}>
            {formatMessage({
              id: isCollected ? 'shopView.about.collectStatus.1' : 'shopView.about.collectStatus.2',
            })}
          </FrameText>
        </Tappable>
      }
    />
  );
});

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    small: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
      minWidth: 56,
      minHeight: 44,
      paddingHorizontal: paddings['padding-xs'],
    },
    smallText: {fontSize: 11, color: fonts.black2},
    note: {
      position: 'absolute',
      top: -8,
      right: 16,
      paddingHorizontal: 6,
      borderRadius: 8,
      borderBottomLeftRadius: 0,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 16,
      color: '#FFFFFF',
    },
  });
