import {StyleSheet, Text, View} from 'react-native';
import {science, spacing} from '@/components/theme';
import {Example} from '../Example';

export const title = '颜色与文字';

const COLORS = {
  主色: science.colors.primary,
  浅主色: science.colors.primary_d,
  辅助色: science.colors.secondary,
  提醒: science.colors.notification,
};

export default function ThemeSection() {
  return (
    <>
      <Example name="颜色">
        <View style={styles.row}>
          {Object.entries(COLORS).map(([name, color]) => (
            <View key={name} style={styles.swatch}>
              <View style={[styles.color, {backgroundColor: color}]} />
              <Text style={styles.caption}>{name}</Text>
            </View>
          ))}
        </View>
      </Example>
      <Example name="文字">
        <Text style={{color: science.fonts.black1}}>正文：这是主要文字</Text>
        <Text style={{color: science.fonts.black2}}>次要：这是次要文字</Text>
        <Text style={{color: science.fonts.black3}}>说明：这是提示文字</Text>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between'},
  swatch: {alignItems: 'center', gap: spacing['margin-xs']},
  color: {width: 56, height: 56, borderRadius: 8},
  caption: {fontSize: 12, color: science.fonts.black2},
});
