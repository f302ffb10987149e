export const privacy = {
  'privacy.title': '隐私协议',
  'privacy.agree': '同意',
  'privacy.disagree': '不同意',
  'privacy.exit': '退出应用',
  'privacy.longTips':
    '欢迎使用Velmora！我们非常重视您的个人信息和隐私保护。在您使用Velmora服务之前，请您务必谨慎阅读、充分理解',
  'privacy.longTipsFooter': '各条款.',
  'privacy.youcanread': '你可阅读',
  'privacy.moreDetail':
    '了解详细信息。如您同意，请点击同意开始接受我们的产品和服务，我们尽全力保护您的个人信息安全。',
  'privacy.needAgree': '您需要同意本隐私政策才能继续使用',
  'privacy.readAgain': '您可以再次查看',
  'privacy.full': '全文',
};
