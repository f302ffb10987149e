import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {AgreementLine} from '@/components/AgreementLinks/AgreementLine';
import {Toast} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {LogOffPage} from '../LogOffPage';

const CONDITIONS = [
  '1. 账号当前为有效状态',
  '2. 账号内无未完成状态订单',
  '3. 账号内无未完成状态售后记录',
  '4. 账号无供应商/商家角色',
  '5. 账号无任何纠纷',
  '6. 账号的平台账号余额和商家店铺账号余额均为0',
  '7. 账号内无未完成的应收应付结算记录，无未还款的授信记录',
  '8. 账号没有待平台审核处理的投诉',
  '9. 账号内无用户子账号或者用户子账号均已停用',
];

/** First step to a closed account: what it asks of the account. */
export default function LogOff() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [isAgreed, setIsAgreed] = useState(true);
  return (
    <LogOffPage
      step={1}
      title="申请注销账号"
      buttons={[
        {
          label: '下一步',
          onPress: () => (isAgreed ? navigation.navigate('LogOffReason') : Toast.show('请先阅读并勾选协议')),
        },
      ]}
    >
      <Text style={styles.notice}>
        很遗憾无法继续为您提供服务，感谢您一路陪伴支持。注销账户前，需要对以下信息进行验证，以确保您的账户安全：
      </Text>
      {CONDITIONS.map(condition => (
        <Text key={condition} style={styles.condition}>
          {condition}
        </Text>
      ))}
      <View style={styles.agreement}>
        <AgreementLine text="我已阅读" isAgreed={isAgreed} onChange={setIsAgreed} />
      </View>
    </LogOffPage>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    notice: {marginBottom: margins['margin-xs'], fontSize: 14, lineHeight: 22, color: fonts.black2},
    condition: {
      paddingVertical: paddings['padding-s'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
      fontSize: 14,
      lineHeight: 22,
      color: fonts.black1,
    },
    agreement: {marginTop: margins['margin-m']},
  });
