import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {UpperChannel} from '@/api/types/mall';
import {Icons} from '@/components/kit';
import {Overlay} from '@/components/Overlay';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The buyer stands in the chosen channel now. */
  onConfirm: () => void;
};

/** The channels that the buyer's member belongs to, to enter another one. */
export const ChannelChoice = observer(function ChannelChoice({visible, onClose, onConfirm}: Props) {
  const styles = useStyles(createStyles);
  const {userStore, templateStore} = useStores();
  const [chosen, setChosen] = useState<UpperChannel>();

  function enter() {
    if (!chosen) return;
    templateStore.resetChannelMallDesignConfig();
    userStore.updateCurrMemberSuperiorChannel(chosen);
    onConfirm();
  }

  return (
    <Overlay visible={visible} position="center" opacity={0.5} useModal onClick={onClose}>
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: 'components.channelActionSheet.modalTitleText'})}
        </Text>
        <ScrollView accessibilityRole="radiogroup" style={styles.list}>
          {userStore.memberSuperiorChannelList.map(channel => {
            const isChosen = channel.memberId === chosen?.memberId;
            return (
              <Tappable
                key={channel.memberId}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => setChosen(channel)}
                style={styles.channel}
              >
                <PreviewImage source={channel.logo} width={32} height={32} borderRadius={16} />
                <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
                  {channel.memberName}
                </Text>
                {isChosen && <Icons name="check" size={18} color={science.colors.primary} />}
              </Tappable>
            );
          })}
        </ScrollView>
        <Tappable onPress={enter} style={[styles.confirm, !chosen && styles.waiting]}>
          <Text style={styles.confirmText}>
            {formatMessage({id: 'components.channelActionSheet.modalConfirmBtnText'})}
          </Text>
        </Tappable>
      </View>
    </Overlay>
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    // A tap on the card beside its controls falls through to the mask, and closes.
    card: {
      width: 295,
      maxHeight: '70%',
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: colors.background,
      pointerEvents: 'box-none',
    },
    title: {
      padding: paddings['padding-m'],
      fontSize: 16,
      fontWeight: '500',
      textAlign: 'center',
      color: fonts.black1,
      pointerEvents: 'none',
    },
    list: {flexGrow: 0},
    channel: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
    },
    name: {flex: 1, marginHorizontal: margins['margin-xs'], fontSize: 14, color: fonts.black1},
    chosen: {fontWeight: '500'},
    confirm: {height: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary},
    waiting: {opacity: 0.5},
    confirmText: {fontSize: 16, color: '#FFFFFF'},
  });
