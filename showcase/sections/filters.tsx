import {useState} from 'react';
import {Text, View} from 'react-native';
import {type DateRange, FilterModal} from '@/components/FilterModal';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {Example} from '../Example';

export const title = '筛选';

const outer = ['全部', '待提交', '待确认', '已接受', '不接受'].map((name, status) => ({name, status}));
const inner = ['全部', '待审核', '审核通过', '审核不通过'].map((name, status) => ({name, status}));

function StatusPage() {
  const [isOpen, setIsOpen] = useState(true);
  const [chosen, setChosen] = useState('');
  return (
    <View style={{height: 560}}>
      <FilterModal.Status
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        outerStatus={outer}
        innerStatus={inner}
        onConfirm={(outerStatus, innerStatus, range: DateRange | []) => {
          setChosen(JSON.stringify([outerStatus, innerStatus, range]));
          setIsOpen(false);
        }}
        renderHeaderComponent={
          <Header
            title="报价单查询"
            extraText={<Icons name="filter" accessibilityLabel="筛选" onPress={() => setIsOpen(!isOpen)} />}
          />
        }
      />
      <Text style={{padding: 16}}>{chosen || '列表'}</Text>
    </View>
  );
}

const LISTS = [
  'WaitAddedOrder',
  'WaitAuditOrderOne',
  'WaitAuditOrderTwo',
  'WaitFiledOrder',
  'WaitConfirmElectronicContracts',
  'WaitPayOrder',
  'WaitAddedPurchaseOrder',
  'WaitComfirmCollectOrder',
  'WaitArchiveOrder',
] as const;

function ShortcutPage() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View style={{height: 300}}>
      <FilterModal.Shortcut
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        current="WaitAddedOrder"
        dataSource={LISTS.map(path => ({path, name: `workbench.${path}` as const}))}
        renderHeaderComponent={
          <Text style={{padding: 16}} onPress={() => setIsOpen(!isOpen)}>
            待新增订单 ▾
          </Text>
        }
      />
    </View>
  );
}

export default function Filters() {
  return (
    <>
      <Example name="时间与状态" flush>
        <StatusPage />
      </Example>
      <Example name="兄弟列表" flush>
        <ShortcutPage />
      </Example>
    </>
  );
}
