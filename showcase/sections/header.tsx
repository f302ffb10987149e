import {Text} from 'react-native';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {science} from '@/components/theme';
import {Example} from '../Example';

export const title = '页头';

export default function HeaderExamples() {
  return (
    <>
      <Example name="带操作" flush>
        <Header title="订单详情" extraText={<Text style={{color: science.colors.primary}}>编辑</Text>} />
      </Example>
      <Example name="状态栏下方，标题很长" flush>
        <Header
          statusBar
          title="一个非常非常长的页面标题不会碰到两边"
          extraText={<Icons name="ellipsis1" />}
        />
      </Example>
      <Example name="彩色" flush>
        <Header
          title="会员中心"
          backgroundColor={science.colors.primary}
          back={<Icons name="arrowleft" color="#FFF" />}
        />
      </Example>
      <Example name="自定标题，没有返回" flush>
        <Header hasLeft={false} title={<Text>企业商城 ▾</Text>} extraText={<Icons name="scan1" />} />
      </Example>
    </>
  );
}
