import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {ShopProfile} from '@/api/types/mall';
import type {BusinessDetail} from '@/api/types/member';
import {Icons} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {PreviewImage} from '@/components/PreviewImage';
import {SectionCard} from '@/components/SectionCard';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';

/** What the trade register says, and what the shop adds to it. */
export function CompanyCard({
  profile,
  company,
}: {
  profile: ShopProfile;
  company: LoadedAnswer<BusinessDetail>;
}) {
  const styles = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const {describe, honorPics} = profile;
  const {name, legalPersonName, registeredCapital, establishmentDate, unifiedCreditCode} = company.data ?? {};
  const facts = [name, legalPersonName, registeredCapital, establishmentDate, unifiedCreditCode];
  return (
    <SectionCard
      title={formatMessage({id: 'shopView.about.cardHeaderText'})}
      extra={
        <View style={styles.certified}>
          <Icons name="checkcircle" size={13} color={science.colors.primary} />
          <Text style={styles.certifiedText}>
            {formatMessage({id: 'shopView.about.cardHeaderRightText'})}
          </Text>
        </View>
      }
    >
      <Text accessibilityRole="header" style={styles.heading}>
        {formatMessage({id: 'shopView.about.cardTitleBox.1'})}
      </Text>
      {facts.map((fact, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: each fact has its place
        <View key={index} style={styles.fact}>
          <Text style={styles.label}>
            {formatMessage({id: `shopView.about.cardDescription.${(index + 1) as 1 | 2 | 3 | 4 | 5}`})}
          </Text>
          <Text style={styles.value}>{fact || '-'}</Text>
        </View>
      ))}
      {Boolean(describe) && (
        <Tappable onPress={() => setIsOpen(true)} style={styles.fact}>
          <Text style={styles.label}>{formatMessage({id: 'shopView.about.cardDescription.6'})}</Text>
          <Text numberOfLines={2} style={styles.value}>
            {describe}
          </Text>
          <Icons name="right" size={14} color={science.fonts.black4} />
        </Tappable>
      )}
      {Boolean(honorPics?.length) && (
        <View style={styles.honours}>
          <Text accessibilityRole="header" style={styles.heading}>
            {formatMessage({id: 'shopView.about.cardTitleBox.2'})}
          </Text>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.pictures}
          >
            {honorPics?.map((picture, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: one picture may stand twice
              <PreviewImage key={index} canPreview source={picture} width={104} height={68} />
            ))}
          </ScrollView>
        </View>
      )}
      <Popup
        useModal
        visible={isOpen}
        title={formatMessage({id: 'shopView.about.actionSheet.title'})}
        onClose={() => setIsOpen(false)}
      >
        <Text style={styles.introduction}>{describe}</Text>
      </Popup>
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    certified: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    certifiedText: {fontSize: 12, color: fonts.black2},
    heading: {marginBottom: margins['margin-xs'], fontSize: 14, fontWeight: '600', color: fonts.black1},
    fact: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs'], paddingVertical: 6},
    label: {width: 94, fontSize: 13, lineHeight: 20, color: fonts.black3},
    value: {flex: 1, fontSize: 13, lineHeight: 20, color: fonts.black1},
    honours: {
      marginTop: margins['margin-xs'],
      paddingTop: paddings['padding-s'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
    pictures: {gap: margins['margin-xs']},
    introduction: {padding: paddings['padding-m'], fontSize: 14, lineHeight: 24, color: fonts.black1},
  });
