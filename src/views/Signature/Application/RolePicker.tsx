import {StyleSheet, Text, View} from 'react-native';
import {designColors} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import {TitledSection} from '../TitledSection';

/** Who applies for a company: its legal representative, or a person whom he has authorized. */
export const roleEnum = {representative: 0, manager: 1} as const;
export type Role = (typeof roleEnum)[keyof typeof roleEnum];

/** The name of each role, and its one-letter mark. */
export const ROLES: Record<Role, {name: TextId; mark: TextId}> = {
  [roleEnum.representative]: {name: 'electronicSignature.person.legal', mark: 'electronicSignature.person.f'},
  [roleEnum.manager]: {name: 'electronicSignature.person.Manager', mark: 'electronicSignature.person.j'},
};

export function RolePicker({active, onChange}: {active: Role; onChange: (role: Role) => void}) {
  const styles = useStyles(createStyles);
  return (
    <TitledSection title={formatMessage({id: 'electronicSignature.person.identity'})}>
      <View accessibilityRole="radiogroup" style={styles.row}>
        {Object.values(roleEnum).map(role => {
          const isChosen = role === active;
          return (
            <Tappable
              key={role}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChange(role)}
              style={[styles.card, isChosen && styles.chosen]}
            >
              <View style={styles.badge}>
                <Text allowFontScaling={false} style={styles.mark}>
                  {formatMessage({id: ROLES[role].mark})}
                </Text>
              </View>
              <Text style={[styles.name, isChosen && styles.chosenName]}>
                {formatMessage({id: ROLES[role].name})}
              </Text>
            </Tappable>
          );
        })}
      </View>
    </TitledSection>
  );
}

const {DESIGN_BLUE} = designColors;
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: margins['margin-s']},
    card: {
      flex: 1,
      alignItems: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-m'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.border,
    },
    chosen: {borderColor: DESIGN_BLUE},
    badge: {
      width: 44,
      height: 44,
      borderRadius: 22,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: DESIGN_BLUE,
    },
    mark: {fontSize: 20, fontWeight: '600', color: '#FFFFFF'},
    name: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: fonts.black2},
    chosenName: {color: DESIGN_BLUE},
  });
