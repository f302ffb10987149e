// Of all texts the first page needs one: those of the other pages load behind it.
function loadTexts(): Record<string, string> {
  if (process.env.LANGUAGE === 'en-US') return require('@/locales/en-US/common').common;
  if (process.env.LANGUAGE === 'ko-KR') return require('@/locales/ko-KR/common').common;
  return require('@/locales/zh-CN/common').common;
}

/** What the badge says that ends a start page. */
export const SKIP = loadTexts()['common.tiaoguo'];
