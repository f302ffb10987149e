import type {ReactNode} from 'react';
import {Text, View} from 'react-native';
import {ScrollTabs} from '@/components/ScrollTabs';
import {useStyles} from '@/components/theme';
import createStyles from './styles';

type Props<Group> = {
  groups: Group[] | undefined;
  titleOf: (group: Group) => string;
  /** Draws what a group holds. */
  children: (group: Group) => ReactNode;
  onChoose?: (position: number) => void;
  /** The active title is underlined in red in place of coloured. */
  isUnderlined?: boolean;
};

/** The groups of an offer, one in view. */
export function GroupTabs<Group>({groups, titleOf, children, onChoose, isUnderlined = false}: Props<Group>) {
  const styles = useStyles(createStyles);
  if (!groups?.length) return null;
  return (
    <ScrollTabs
      page={0}
      underline={isUnderlined}
      tabBarUnderlineStyle={styles.underline}
      renderTabbarContent={({tab}, isActive) => (
        <Text style={[styles.groupTitle, isActive && !isUnderlined && styles.activeGroup]}>{tab}</Text>
      )}
      onChange={key => onChoose?.(Number(key) - 1)}
    >
      {groups.map((group, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a group is known by its position.
        <ScrollTabs.TabPane key={position + 1} tab={titleOf(group)}>
          <View style={styles.pane}>{children(group)}</View>
        </ScrollTabs.TabPane>
      ))}
    </ScrollTabs>
  );
}
