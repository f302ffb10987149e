import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {FilterItem} from '../filters';
import {SidePanel} from './SidePanel';

type Props = {
  name: 'category' | 'brand';
  visible: boolean;
  onClose: () => void;
  filters: FilterItem[];
  onChange: (filters: FilterItem[]) => void;
  /** Draws all there is to choose from. */
  children: (chosen: FilterItem[], change: (filters: FilterItem[]) => void) => ReactNode;
};

/** All categories or brands, above the drawer. The drawer takes over what is chosen with "OK". */
export function FullList({name, visible, onClose, filters, onChange, children}: Props) {
  const styles = useStyles(createStyles);
  const [chosen, setChosen] = useState(filters);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setChosen(filters);
  }
  const text = (id: 'modalTitleText' | 'setionTitle' | 'bottomItemText' | 'primaryText') =>
    formatMessage({id: `components.filterDrawerContent.${name}.modal.${id}`});
  return (
    <SidePanel isSecond visible={visible} onClose={onClose}>
      <View style={styles.head}>
        <Icons
          name="arrowleft"
          color={science.fonts.black1}
          accessibilityLabel={formatMessage({id: 'common.fanhui'})}
          onPress={onClose}
          style={styles.back}
        />
        <FrameText accessibilityRole="header" style={styles.title}>
          {text('modalTitleText')}
        </FrameText>
      </View>
      <Text style={styles.all}>{text('setionTitle')}</Text>
      <ScrollView style={styles.body} contentContainerStyle={styles.end}>
        {children(chosen, setChosen)}
      </ScrollView>
      <BottomBar
        buttons={[
          {label: text('bottomItemText'), plain: true, onPress: onClose},
          {
            label: text('primaryText'),
            onPress: () => {
              onChange(chosen);
              onClose();
            },
          },
        ]}
      />
    </SidePanel>
  );
}

const createStyles = ({fonts, paddings}: Theme) =>
  StyleSheet.create({
    head: {minHeight: 44, justifyContent: 'center'},
    back: {position: 'absolute', left: paddings['padding-s'], zIndex: 1},
    title: {textAlign: 'center', fontSize: 16, fontWeight: '600', color: fonts.black1},
    all: {paddingTop: paddings['padding-s'], paddingHorizontal: 16, fontSize: 14, color: fonts.black1},
    body: {flex: 1, paddingHorizontal: paddings['padding-s']},
    end: {paddingBottom: paddings['padding-l']},
  });
