import type {offlineTransfer as model} from '../zh-CN/offlineTransfer';

export const offlineTransfer: Record<keyof typeof model, string> = {
  'offlineTransfer.payee-name': '수취인 계정 이름',
  'offlineTransfer.payee-number': '수취인 카드 번호',
  'offlineTransfer.payee-bank': '계좌 개설 은행',
  'offlineTransfer.loading': '로드 중',
  'offlineTransfer.erroy': '이체 바우처를 업로드하세요',
  'offlineTransfer.pay-order': '주문 결제',
  'offlineTransfer.other-money': '송금 금액',
  'offlineTransfer.ramarks':
    '참고: 오프라인 송금 시 주문 금액을 아래 은행 계좌로 송금하고 송금 증빙을 업로드하면 플랫폼이 검토합니다',
  'offlineTransfer.examine': '검토를 위해 제출',
  'offlineTransfer.dianjishangchuan': '업로드하려면 클릭',
  'offlineTransfer.xianxiazhuanzhangpingzheng': '오프라인 송금 바우처',
};
