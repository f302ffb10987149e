import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';

/** A titled card among others on a step's page. */
export function TitledSection({title, children}: {title: string; children: ReactNode}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.place}>
      <SectionCard ribbon title={title}>
        {children}
      </SectionCard>
    </View>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({place: {paddingHorizontal: paddings['padding-xs'], paddingTop: paddings['padding-xs']}});
