import {type StyleProp, Text, type TextStyle} from 'react-native';
import {markedRuns} from './markedRuns';

type Props = {
  /** May have `span` marks around the words that were searched for. */
  value: string | null | undefined;
  highColor?: string;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

/** A name that shows where it has the words that were searched for. */
export const HighlightText = ({value, highColor = '#D32F2F', numberOfLines = 2, style}: Props) => (
  <Text numberOfLines={numberOfLines} style={style}>
    {markedRuns(value ?? '').map(({text, isMarked}, place) =>
      isMarked ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: a run is known by its place.
        <Text key={place} style={{fontWeight: '500', color: highColor}}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
);
