import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import type {NewsRecord} from '@/api/types/content';
import {Header} from '@/components/Header';
import {Nothing} from '@/components/Loaded';
import {PagedList} from '@/components/PagedList';
import {SearchBar} from '@/components/SearchBar';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {useNews} from '@/services/newsSource';
import {formatMessage} from '@/services/text';
import {NewInfoItem} from '../NewInfoItem';
import type {NewsParams} from '../routes';

const PAGE_SIZE = 8;
/** The gateway's order for what is searched for. */
const AS_FOUND = 2;

/** News by keyword, within one category or among all. */
export default function SearchList({route}: PageProps<NewsParams, 'SearchList'>) {
  const {thirdlyCategoryId} = route.params;
  // Another category is another search.
  return <Search key={thirdlyCategoryId} categoryId={thirdlyCategoryId} />;
}

function Search({categoryId}: {categoryId: Digits | undefined}) {
  const styles = useStyles(createStyles);
  const [text, setText] = useState('');
  // All news of a category show at once; without one there is nothing to ask before a keyword is sent.
  const [search, setSearch] = useState(categoryId ? {keyword: ''} : undefined);
  return (
    <View style={styles.page}>
      <Header
        statusBar
        search={
          <SearchBar
            clearable
            background="transparent"
            focus={!search}
            placeholder={formatMessage({id: 'newInfo.sousuo'})}
            value={text}
            onChange={setText}
            onSearch={sent => setSearch({keyword: sent.trim()})}
            searchOnClearAction={false}
          />
        }
      />
      {search ? (
        <Results search={search} categoryId={categoryId} />
      ) : (
        <Nothing fills>{formatMessage({id: 'newInfo.searchHint'})}</Nothing>
      )}
    </View>
  );
}

/** The same keyword sent anew is another `search`, and asks anew. */
function Results({search, categoryId}: {search: {keyword: string}; categoryId: Digits | undefined}) {
  const news = useNews();
  const {keyword} = search;
  const row = useCallback((item: NewsRecord) => <NewInfoItem Item={item} keyword={keyword} />, [keyword]);
  return (
    <PagedList
      ask={current =>
        news.list({
          current,
          pageSize: PAGE_SIZE,
          keyword,
          thirdlyCategoryId: categoryId,
          sortType: AS_FOUND,
        })
      }
      question={[search]}
      pageSize={PAGE_SIZE}
      row={row}
      separator={1}
      canPull={false}
    />
  );
}

const createStyles = ({colors}: Theme) => StyleSheet.create({page: {flex: 1, backgroundColor: colors.field}});
