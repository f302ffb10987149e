import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Overlay} from '@/components/Overlay';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useCertification} from '@/services/useCertification';

const LINES = [
  'workbench.weiquebaohetong',
  'workbench.xiantijiaodianzi',
  'workbench.dianziwenjianyu',
] as const;

/** Asks a member who may not sign yet to apply for his certification. */
export function ApplyPrompt({visible, onClose}: {visible: boolean; onClose: () => void}) {
  const styles = useStyles(createStyles);
  const {certify} = useCertification();
  return (
    <Overlay useModal visible={visible} position="center" onBack={onClose}>
      <View style={styles.area}>
        <View accessibilityRole="alert" style={styles.box}>
          <Text accessibilityRole="header" style={styles.title}>
            {formatMessage({id: 'workbench.dianzihetongshen'})}
          </Text>
          <View>
            {LINES.map(id => (
              <Text key={id} style={styles.line}>
                {formatMessage({id})}
              </Text>
            ))}
          </View>
          <Tappable onPress={certify} style={styles.apply}>
            <View style={styles.mark}>
              <Icons name="edit" size={20} color="#FFFFFF" />
            </View>
            <View style={styles.texts}>
              <Text style={styles.name}>{formatMessage({id: 'workbench.dianziqianzizhang'})}</Text>
              <Text style={styles.hint}>{formatMessage({id: 'workbench.quanchengjilu，'})}</Text>
            </View>
            <Icons name="right" size={14} color={science.fonts.black4} />
          </Tappable>
        </View>
        <Icons
          name="closecircleo"
          size={32}
          color="#FFFFFF"
          accessibilityLabel={formatMessage({id: 'kit.close'})}
          onPress={onClose}
        />
      </View>
    </Overlay>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    area: {alignItems: 'center', gap: margins['margin-l']},
    box: {...card, width: 300, maxWidth: '100%', gap: margins['margin-m'], padding: paddings['padding-l']},
    title: {fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: fonts.black1},
    line: {fontSize: 12, lineHeight: 20, textAlign: 'center', color: fonts.black2},
    apply: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.primary_d,
    },
    mark: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: colors.primary,
    },
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, fontWeight: 'bold', color: fonts.black1},
    hint: {fontSize: 12, color: fonts.black2},
  });
