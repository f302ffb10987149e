import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {AppButton} from '@/components/AppButton';
import {Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {ProgressiveImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useCertification} from '@/services/useCertification';
import {useLoaded} from '@/services/useLoaded';

/** The advert of these pages. */
const COLUMN = '7';

/** What an electronic signature is good for, and the way to one. */
export default function Promotion() {
  const styles = useStyles(createStyles);
  const {certify, isBusy} = useCertification();
  const {data: adverts} = useLoaded(
    () => PublicApi.getManageContentAdvertFindAllByColumnType({columnType: COLUMN}),
    [],
  );
  const picture = adverts?.[0]?.imageUrl;
  return (
    <Page isWhite title={formatMessage({id: 'electronicSignature.Electronic_signature.Application'})}>
      <View style={styles.picture}>
        {picture && <ProgressiveImage fullSource={{uri: picture}} style={StyleSheet.absoluteFill} />}
      </View>
      <View style={styles.foot}>
        <AppButton block type="primary" loading={isBusy} onPress={certify}>
          <View style={styles.label}>
            <Icons name="edit" size={16} color="#FFFFFF" />
            <Text style={styles.text}>
              {formatMessage({id: 'electronicSignature.Application.Electronic_signature'})}
            </Text>
          </View>
        </AppButton>
      </View>
    </Page>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    picture: {flex: 1},
    foot: {padding: paddings['padding-s'], backgroundColor: colors.background},
    label: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    text: {fontSize: 16, color: '#FFFFFF'},
  });
