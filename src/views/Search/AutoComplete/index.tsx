import {type ReactNode, useRef, useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {useGoBack} from '@/components/Header/useGoBack';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {Page} from '@/components/Page';
import {SearchBar, type SearchBarRef} from '@/components/SearchBar';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useSuggestions} from './useSuggestions';

type Props = {
  placeholder: string;
  /** The text in the field, which the page holds. */
  value: string;
  onChange: (text: string) => void;
  /** The search key, a suggestion, or with `searchOnClearAction` an emptied field. */
  onSearch: (text: string) => void;
  searchOnClearAction?: boolean;
  /** "Cancel" at the right in place of the back arrow. */
  showCancel?: boolean;
  /** The keyboard opens with the page. */
  startsTyping?: boolean;
  /** The page below the field. */
  children: ReactNode;
};

/** The head of a search page. While one types, suggestions lie over the page. */
export function AutoComplete(props: Props) {
  const {value, onChange, onSearch, searchOnClearAction = false, showCancel, startsTyping, children} = props;
  const styles = useStyles(createStyles);
  const {height} = useWindowDimensions();
  const goBack = useGoBack();
  const field = useRef<SearchBarRef>(null);
  const [isTyping, setIsTyping] = useState(false);
  const {suggestions, ask, drop} = useSuggestions();
  // Without suggestions the page below can be used while the keyboard is up. A field that loses the focus doesn't close
  // them: in a browser it does so before the tap on a suggestion counts. It only keeps away those that come later.
  const isOpen = isTyping && suggestions.length > 0;
  useBackKey(isOpen ? close : undefined, 'above');

  function close() {
    field.current?.blur();
    setIsTyping(false);
  }

  function search(text: string) {
    close();
    onSearch(text);
  }

  return (
    <Page
      isWhite
      hasLeft={!showCancel}
      search={
        <SearchBar
          ref={field}
          clearable
          focus={startsTyping}
          placeholder={props.placeholder}
          value={value}
          searchOnClearAction={searchOnClearAction}
          onFocus={() => setIsTyping(true)}
          onBlur={() => !isOpen && setIsTyping(false)}
          onChange={text => {
            setIsTyping(true);
            onChange(text);
            ask(text);
          }}
          onClear={() => !searchOnClearAction && field.current?.focus()}
          onSearch={search}
          background="transparent"
        />
      }
      extraText={
        showCancel && (
          <Tappable hitSlop={12} onPress={goBack}>
            <FrameText style={styles.cancelText}>
              {formatMessage({id: 'components.search.autoComplete.searchHeader'})}
            </FrameText>
          </Tappable>
        )
      }
    >
      <View style={styles.body}>
        {children}
        {isOpen && (
          <View style={styles.layer}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={formatMessage({id: 'kit.close'})}
              onPress={close}
              style={styles.mask}
            />
            <ScrollView
              keyboardShouldPersistTaps="always"
              style={[styles.suggestions, {maxHeight: height / 2}]}
            >
              {suggestions.map(text => (
                <Tappable
                  key={text}
                  onPress={() => {
                    drop();
                    onChange(text);
                    search(text);
                  }}
                  style={styles.suggestion}
                >
                  <Text numberOfLines={1} style={styles.text}>
                    {text}
                  </Text>
                </Tappable>
              ))}
            </ScrollView>
          </View>
        )}
      </View>
    </Page>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    cancelText: {fontSize: 14, color: fonts.black1},
    body: {flex: 1},
    layer: {position: 'absolute', inset: 0, zIndex: 9},
    mask: {position: 'absolute', inset: 0, cursor: 'auto', backgroundColor: 'rgba(0, 0, 0, 0.7)'},
    suggestions: {flexGrow: 0, backgroundColor: colors.background},
    suggestion: {
      height: 52,
      justifyContent: 'center',
      marginHorizontal: paddings['padding-m'],
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.line,
    },
    text: {fontSize: 14, color: fonts.black1},
  });
