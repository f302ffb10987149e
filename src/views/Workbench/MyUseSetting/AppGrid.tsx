import {StyleSheet, View} from 'react-native';
import {EntryIcon} from '@/components/EntryIcon';
import {FrameText} from '@/components/FrameText';
import {Icons, Toast} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {type App, workbenchAppIcons, workbenchAppRoutes} from '../apps';

type Props = {
  title: string;
  apps: App[];
  /** Their badge takes them away; that of the others makes them favourites. */
  isFavourite?: boolean;
  onMove: (app: App) => void;
};

/** Applications side by side, each with a badge that moves it to the other side. */
export function AppGrid({title, apps, isFavourite = false, onMove}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <SectionCard title={title} bodyStyle={styles.grid}>
      {apps.map(app => {
        const icon = workbenchAppIcons[app.code];
        const page = workbenchAppRoutes[app.code as keyof typeof workbenchAppRoutes];
        return (
          <View key={app.code} style={styles.cell}>
            <Tappable
              accessibilityRole="link"
              onPress={() =>
                page ? navigation.navigate(page) : Toast.show(formatMessage({id: 'workbenchHome.notOpenYet'}))
              }
              style={styles.app}
            >
              {icon && <EntryIcon name={icon} size={28} />}
              <FrameText numberOfLines={2} style={styles.name}>
                {app.name}
              </FrameText>
            </Tappable>
            <Tappable
              accessibilityLabel={formatMessage({
                id: isFavourite ? 'workbenchHome.removeFavorite' : 'workbenchHome.addFavorite',
                data: app.name,
              })}
              hitSlop={12}
              onPress={() => onMove(app)}
              style={[styles.badge, !isFavourite && styles.plus]}
            >
              <Icons name={isFavourite ? 'minus' : 'plus'} size={12} color={science.colors.background} />
            </Tappable>
          </View>
        );
      })}
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    grid: {flexDirection: 'row', flexWrap: 'wrap', padding: paddings['padding-xxs']},
    cell: {width: '33.33%'},
    app: {
      minHeight: 84,
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-xxs'],
      paddingVertical: paddings['padding-s'],
    },
    name: {fontSize: 12, lineHeight: 16, textAlign: 'center', color: fonts.black2},
    badge: {
      position: 'absolute',
      top: 6,
      right: 14,
      width: 16,
      height: 16,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      backgroundColor: fonts.black4,
    },
    plus: {backgroundColor: colors.primary},
  });
