/*
 * Centres a picture across the full width, with a text below it if one is given.
 */
import {Image, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

/**
 * Leaving description out is the same as '': no text is drawn, so its top margin takes no room.
 * customStyle is applied last and can override the block's padding.
 */
type Props = {description?: string; customStyle?: StyleProp<ViewStyle>};

/** Stands in place of a list that has nothing in it. */
export function Empty({description = '', customStyle}: Props) {
  const styles = useStyles(createStyles);
  // The picture is kept from screen readers, so the description is what they can read.
  return (
    <View style={[styles.block, customStyle]}>
      <Image accessible={false} source={require('@assets/images/empty.png')} style={styles.picture} />
      {description !== '' && <Text style={styles.description}>{description}</Text>}
    </View>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    block: {
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: paddings['padding-m'],
    },
    picture: {width: 160, height: 120},
    description: {
      marginTop: margins['margin-xs'],
      paddingHorizontal: paddings['padding-m'],
      fontSize: 12,
      textAlign: 'center',
      color: fonts.black2,
    },
  });
