import type {workbenchHome as model} from '../zh-CN/workbenchHome';

export const workbenchHome: Record<keyof typeof model, string> = {
  'workbenchHome.management-transaction': '트랜잭션 관리',
  'workbenchHome.management-pay': '결제 관리',
  'workbenchHome.management-want': '구매 관리',
  'workbenchHome.management-sale': '판매 후 관리',
  'workbenchHome.business-application': '비즈니스 애플리케이션',
  'workbenchHome.my-favorite': '내가 가장 좋아하는',
  'workbenchHome.loading': '로드 중, 잠시만 기다려 주십시오...',
  'workbenchHome.manage-modules': '내 모듈 관리',
  'workbenchHome.jump-home': '자주 사용하는 입구를 워크벤치 홈페이지에 추가할 수 있습니다.',
  'workbenchHome.all-entrance': '모든 입구',
  'workbenchHome.adjust-menu': '아이콘을 누른 상태에서 드래그하여 메뉴 순서를 조정할 수 있습니다',
  'workbenchHome.keep-config': '설정 저장',
  'workbenchHome.management-favorite': '내 즐겨찾기 관리',
  'workbenchHome.capital-account': '자금 계정',
  'workbenchHome.capital-balance': '계정 사용 가능한 총 잔액(위안)',
  'workbenchHome.workbench': '워크벤치',
  'workbenchHome.transaction-todo': '트랜잭션 할 일',
  'workbenchHome.after-sales': '할 애프터 서비스',
  'workbenchHome.addFavorite': '{{data}} 즐겨찾기에 추가',
  'workbenchHome.removeFavorite': '{{data}} 즐겨찾기에서 제거',
};
