import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {Category} from '@/api/types/commodity';
import {FilterGroup} from '@/components/FilterModal/FilterGroup';
import {Loaded} from '@/components/Loaded';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';

/** What shops sell, to find those of one trade. */
export function ShopCategory({onChoose}: {onChoose: (category: Category) => void}) {
  const categories = useLoaded(() => PublicApi.getSearchMobileShopEnterpriseGetFirstCategory(), []);
  return (
    <Loaded of={categories} isSection empty={null} placeholder={null}>
      {rows => (
        <View style={styles.block}>
          <FilterGroup
            title={formatMessage({id: 'searchView.shopCategory.title'})}
            dataSource={rows.map(({id, name}) => ({name, value: id}))}
            onClick={id => {
              const category = rows.find(row => row.id === id);
              if (category) onChoose(category);
            }}
          />
        </View>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({block: {paddingHorizontal: 12}});
