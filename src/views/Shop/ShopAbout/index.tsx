import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import {Header} from '@/components/Header';
import {Nothing} from '@/components/Loaded';
import {useStanding} from '@/components/Membership';
import {NetworkRetry} from '@/components/NetworkRetry';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {LAYOUT_TYPE} from '@/stores/shopTypes';
import type {ShopParams} from '../routes';
import {AboutFoot} from './AboutFoot';
import {CategoryCard} from './CategoryCard';
import {CompanyCard} from './CompanyCard';
import {InfoCard} from './InfoCard';
import {useShopProfile} from './useShopProfile';

/** A shop, a channel or a self-operated mall as a company. */
export default observer(function ShopAbout({route}: PageProps<ShopParams, 'ShopAbout'>) {
  const styles = useStyles(createStyles);
  const {shopInfo, type} = route.params;
  const {profile, missing} = useShopProfile(shopInfo, type);
  const {memberId, roleId} = profile ?? {};
  const isChannel = type === LAYOUT_TYPE.channel || type === LAYOUT_TYPE.ichannel;
  const company = useLoaded(
    () => (memberId && roleId ? PublicApi.getMemberMobileBusinessDetailTag({memberId, roleId}) : undefined),
    [memberId, roleId],
    {refreshOnReturn: isChannel},
  );
  // Only a channel offers to apply here.
  const standing = useStanding(isChannel ? (profile ?? {}) : {});

  return (
    <View style={styles.page}>
      <Header
        statusBar
        title={formatMessage({id: isChannel ? 'shopView.about.us' : 'shopView.about.title'})}
      />
      {missing?.phase === 'failed' ? (
        <NetworkRetry isTimeout why={missing.why} onRetry={missing.reload} />
      ) : !profile ? (
        <Nothing fills />
      ) : (
        <>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
            {Boolean(profile.workshopPics?.length) && (
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={styles.workshops}
              >
                {profile.workshopPics?.map((picture, index) => (
                  <PreviewImage
                    // biome-ignore lint/suspicious/noArrayIndexKey: one picture may stand twice
                    key={index}
                    canPreview
                    source={picture}
                    width={256}
                    height={170}
                    borderRadius={8}
                  />
                ))}
              </ScrollView>
            )}
            <View style={styles.cards}>
              <InfoCard profile={profile} type={type} />
              <CategoryCard profile={profile} type={type} />
              <CompanyCard profile={profile} company={company} />
            </View>
          </ScrollView>
          <AboutFoot
            profile={profile}
            type={type}
            condition={standing.data}
            outerStatus={company.data?.outerStatus}
          />
        </>
      )}
    </View>
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    workshops: {
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      paddingBottom: paddings['padding-xxs'],
    },
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
