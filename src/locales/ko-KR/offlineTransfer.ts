import type {offlineTransfer as model} from '../zh-CN/offlineTransfer';

export const offlineTransfer: Record<keyof typeof model, string> = {
  'offlineTransfer.payee-name': '예금주명',
  'offlineTransfer.payee-number': '계좌번호',
  'offlineTransfer.payee-bank': '개설 은행',
  'offlineTransfer.loading': '로드 중',
  'offlineTransfer.erroy': '송금 증빙을 업로드하세요',
  'offlineTransfer.pay-order': '주문 결제',
  'offlineTransfer.other-money': '송금 금액',
  'offlineTransfer.ramarks':
    '참고: 오프라인 송금 시 주문 금액을 아래 은행 계좌로 송금하고 송금 증빙을 업로드하면 플랫폼이 검토합니다',
  'offlineTransfer.examine': '검토 요청',
  'offlineTransfer.dianjishangchuan': '눌러서 업로드',
  'offlineTransfer.xianxiazhuanzhangpingzheng': '오프라인 송금 증빙',
};
