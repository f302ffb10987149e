import type {components as model} from '../zh-CN/components';

export const components: Record<keyof typeof model, string> = {
  // Area picker of the shop finder
  'components.addressPicker.button.1': '취소',
  'components.addressPicker.button.2': '확인',

  // Levels of an area
  'components.areaPicker.level.1': '성',
  'components.areaPicker.level.2': '시',
  'components.areaPicker.level.3': '구',
  'components.areaPicker.level.4': '가도',

  // Business card of a shop
  'components.businessCard.show': '문을 닫은 상점입니다',
  'components.businessCard.status': '닫힘',
  'components.businessCard.year': '입점 {{data}}년',

  // Chooser of a channel mall
  'components.channelActionSheet.modalTitleText': '채널 몰을 선택하세요',
  'components.channelActionSheet.modalConfirmBtnText': '쇼핑몰 입장',

  // Goods cards of promotion lists
  'components.commodity.price': '₩',
  'components.commodity.soldText.1': '판매',
  'components.commodity.soldText.2': '개',
  'components.commodity.list.groupnoToText.0': '1',
  'components.commodity.list.groupnoToText.1': '2',
  'components.commodity.list.groupnoToText.2': '3',
  'components.commodity.list.groupnoToText.3': '4',
  'components.commodity.list.groupnoToText.4': '5',
  'components.commodity.list.groupnoToText.5': '6',
  'components.commodity.list.groupnoToText.6': '7',
  'components.commodity.list.groupnoToText.7': '8',
  'components.commodity.list.groupnoToText.8': '9',
  'components.commodity.list.groupnoToText.9': '10',
  'components.commodity.list.group': '패키지 ',
  'components.commodity.list.full.1': '{{data}} 이상 구매 시 증정',
  'components.commodity.list.full.2': '₩{{data}} 이상 사용 가능',
  'components.commodity.list.full.3': '{{data}} 이상 구매 시 증정',
  'components.commodity.list.original': '정가 ₩{{data}}',
  'components.commodity.btn.buttonText': '지금 구매',
  'components.commodity.mainProduct': '주요 상품',

  // Header of the mall pages
  'components.commonMallHeader.searchBtnText': '검색',
  'components.commonMallHeader.categoryTextActive': '홈',

  // Copy link
  'components.copy.show.1': '복사할 콘텐츠 없음',
  'components.copy.show.2': '복사 성공',
  'components.copy.failed': '복사하지 못했습니다. 다시 시도하세요',
  'components.copy.text': '복사',

  // Coupon cards
  'components.coupon.button.1': '지금 받기',
  'components.coupon.button.2': '지금 사용',
  'components.coupon.button.3': '받기',
  'components.coupon.button.4': '사용',
  'components.coupon.useConditionMoney.1': '₩{{data}} 이상',
  'components.coupon.useConditionMoney.2': '₩{{data}} 이상 사용 가능',
  'components.coupon.belongType.1': '플랫폼 쿠폰',
  'components.coupon.belongType.2': '판매자 쿠폰',
  'components.coupon.invalidDay': '받은 날부터 {{data}}일 후 만료',
  'components.coupon.effectiveTimeEnd': '유효기간',
  'components.coupon.willOver': '곧 만료',
  'components.coupon.newGet': '새 쿠폰',
  'components.coupon.yuan': '₩',
  'components.coupon.youxiaoqixian': '유효기간:',
  'components.coupon.youhuijuanma': '쿠폰 코드:',
  'components.coupon.shiyongshuoming': '사용 방법:',

  // Filter drawer of the search
  'components.filterDrawerContent.drawerTitleText': '필터',
  'components.filterDrawerContent.bottomItemText': '초기화',
  'components.filterDrawerContent.primaryText': '확인',
  'components.filterDrawerContent.address.title': '발송지',
  'components.filterDrawerContent.address.moreText': '더보기',
  'components.filterDrawerContent.address.modal.sortData.title': '성',
  'components.filterDrawerContent.address.modal.modalTitleText': '발송지 선택',
  'components.filterDrawerContent.address.modal.bottomItemText': '취소',
  'components.filterDrawerContent.address.modal.primaryText': '확인',
  'components.filterDrawerContent.brand.title': '브랜드',
  'components.filterDrawerContent.brand.moreText': '더보기',
  'components.filterDrawerContent.brand.modal.modalTitleText': '브랜드 선택',
  'components.filterDrawerContent.brand.modal.setionTitle': '모든 브랜드',
  'components.filterDrawerContent.brand.modal.bottomItemText': '취소',
  'components.filterDrawerContent.brand.modal.primaryText': '확인',
  'components.filterDrawerContent.category.title': '카테고리',
  'components.filterDrawerContent.category.moreText': '더보기',
  'components.filterDrawerContent.category.modal.modalTitleText': '카테고리 선택',
  'components.filterDrawerContent.category.modal.setionTitle': '모든 카테고리',
  'components.filterDrawerContent.category.modal.bottomItemText': '취소',
  'components.filterDrawerContent.category.modal.primaryText': '확인',
  'components.filterDrawerContent.commodityType.title': '상품 유형',
  'components.filterDrawerContent.commodityType.button.1': '바로 구매',
  'components.filterDrawerContent.commodityType.button.2': '견적 문의',
  'components.filterDrawerContent.price.title': '가격',
  'components.filterDrawerContent.price.minPrice': '최저 가격',
  'components.filterDrawerContent.price.maxPrice': '최고 가격',

  // Drop-down filter of the worklists
  'components.filterModal.statusFilterModal.status.1': '외부 상태',
  'components.filterModal.statusFilterModal.status.2': '내부 상태',
  'components.filterModal.statusFilterModal.button.1': '초기화',
  'components.filterModal.statusFilterModal.button.2': '확인',
  'components.filterModal.statusFilterModal.dataGroup.title': '시간',
  'components.filterModal.statusFilterModal.dataGroup.last1month': '1개월 이내',
  'components.filterModal.statusFilterModal.dataGroup.last3month': '3개월 이내',
  'components.filterModal.statusFilterModal.dataGroup.last6month': '6개월 이내',
  'components.filterModal.statusFilterModal.dataGroup.thisYear': '올해',
  'components.filterModal.statusFilterModal.dataGroup.last1year': '1년 전',
  'components.filterModal.statusFilterModal.dataGroup.last2year': '2년 전',

  // Chooser of a specification
  'components.skuPopup.qingxuanze': '선택하세요',
  'components.skuPopup.yugudaoshoujia': '예상 결제가: 아직 없음',
  'components.skuPopup.yuanjia': '정가: ',
  'components.skuPopup.zheheyue': '약',
  'components.skuPopup.goumaishuliang': '구매 수량',
  'components.skuPopup.kucun': '재고 ',
  'components.skuPopup.queren': '확인',
  'components.skuPopup.soldout': '매진',

  // Shop card of shop lists
  'components.shopItem.currency': '₩',
  'components.shopItem.askCommodityPriceText': '온라인 견적 문의',
  'components.shopItem.enterShopBtnText': '상점 가기',

  // Picture upload
  'components.upload.wait': '사진을 업로드하는 중입니다. 잠시 후 제출해 주세요',
  'components.upload.huanqixiangji': '카메라 열기',
  'components.upload.dakaitupianxuan': '사진 선택',
  'components.upload.quxiao': '취소',
  'components.upload.qingxiandakaiAPP': '먼저 앱의 사진 접근을 허용하세요',
  'components.upload.allowCamera': '먼저 앱의 카메라 접근을 허용하세요',
  'components.upload.congshoujixiangce': '앨범에서 선택',
  'components.upload.paizhao': '사진 촬영',
  'components.upload.qingxianxuanzetu': '먼저 사진을 선택하세요',

  // Pictures and files with upload
  'components.uploadImage.zhengzaishangchuan': '업로드 중',
  'components.uploadImage.remove': '이 파일을 삭제할까요?',
  'components.uploadImage.lijishengji': '지금 업그레이드',

  // Dialog of a new version
  'components.versionTipsModal.lijishengji': '지금 업그레이드',
  'components.versionTipsModal.zhengzaixiazaizhong': '다운로드 중',
  'components.versionTipsModal.xiazaiwancheng': '다운로드 완료',
  'components.versionTipsModal.xiazaishibai': '다운로드 실패',
  'components.versionTipsModal.faxianxinbanben': '새 버전 발견',
  'components.versionTipsModal.banben': '버전',
  'components.versionTipsModal.faxianxinbanben_': '새 버전이 나왔습니다. 눌러서 사용해 보세요',
  'components.versionTipsModal.yugudaoshoujia': '예상 결제가',

  // News block of the home pages
  'components.information.title': '뉴스',

  // Loading cover
  'components.loading.fullscreenLoading': '로드 중...',

  // Activity cards of the mall pages; a "$" in the explanations is plain text
  'components.marketingCard.detailItem.currency': '₩',
  'components.marketingCard.detailItem.collage.infoLeft': '남은 시간 ',
  'components.marketingCard.detailItem.collage.infoLeftInner.1': '시간',
  'components.marketingCard.detailItem.collage.infoLeftInner.2': '분',
  'components.marketingCard.detailItem.package.infoLeft': '판매',
  'components.marketingCard.detailItem.package.infoLeftInner': '개',
  'components.marketingCard.detailItem.collage.infoRight': '앞으로 ',
  'components.marketingCard.detailItem.collage.infoRightInner': '명',
  'components.marketingCard.detailItem.button': '지금 구매',
  'components.marketingCard.giveContainerItem.leftTag.1': '사은품 증정',
  'components.marketingCard.giveContainerItem.leftTag.2': '쿠폰 증정',
  'components.marketingCard.giveContainerItem.returnTitle.1': '{{data}}개 이상 구매 시 증정',
  'components.marketingCard.giveContainerItem.returnTitle.2': '₩{{data}} 이상 구매 시 증정',
  'components.marketingCard.giveContainerItem.currency': '₩',
  'components.marketingCard.giveContainerItem.tag': '주요 상품',
  'components.marketingCard.giveContainerItem.original': '정가 ₩{{data}}',
  'components.marketingCard.giveContainerItem.button': '지금 구매',
  'components.marketingCard.giveContainerItemCoupon.currency': '₩',
  'components.marketingCard.giveContainerItemCoupon.typeName': '판매자 쿠폰',
  'components.marketingCard.giveContainerItemCoupon.useConditionMoney': '₩{{data}} 이상 사용 가능',
  'components.marketingCard.goodsItem.currency': '₩',
  'components.marketingCard.header.title.1': '특가',
  'components.marketingCard.header.title.2': '가격 인하',
  'components.marketingCard.header.title.3': '수량별 금액 할인',
  'components.marketingCard.header.title.4': '할인',
  'components.marketingCard.header.title.5': '수량별 할인',
  'components.marketingCard.header.title.6': '구매 금액별 금액 할인',
  'components.marketingCard.header.title.7': '구매 금액별 할인',
  'components.marketingCard.header.title.8': '사은품 증정',
  'components.marketingCard.header.title.9': '쿠폰 증정',
  'components.marketingCard.header.title.10': '여러 개 구매 할인',
  'components.marketingCard.header.title.11': '묶음 특가',
  'components.marketingCard.header.title.12': '타임 특가',
  'components.marketingCard.header.title.13': '공동구매 특별전',
  'components.marketingCard.header.title.14': '추가 구매 할인',
  'components.marketingCard.header.title.15': '추가 구매 할인',
  'components.marketingCard.header.title.16': '사전 판매',
  'components.marketingCard.header.title.17': '무료 체험',
  'components.marketingCard.header.title.18': '패키지',
  'components.marketingCard.header.title.19': '가격 깎기',
  'components.marketingCard.header.explain.1': '인기 상품 한정 특가',
  'components.marketingCard.header.explain.2': '유명 브랜드 가격 인하',
  'components.marketingCard.header.explain.3': '유명 브랜드, 많이 살수록 할인',
  'components.marketingCard.header.explain.4': '유명 브랜드 할인',
  'components.marketingCard.header.explain.5': '유명 브랜드, 많이 살수록 더 저렴하게',
  'components.marketingCard.header.explain.6': '유명 브랜드, 구매 금액이 클수록 할인',
  'components.marketingCard.header.explain.7': '유명 브랜드 대량 주문 할인',
  'components.marketingCard.header.explain.8': '일정 금액 이상 구매 시 사은품 증정',
  'components.marketingCard.header.explain.9': '쿠폰을 무료로 받으세요',
  'components.marketingCard.header.explain.10': '여러 상품을 골라 할인받으세요',
  'components.marketingCard.header.explain.11': '여러 상품을 한 가격에 골라 담으세요',
  'components.marketingCard.header.explain.12': '오늘의 유명 브랜드 타임 특가',
  'components.marketingCard.header.explain.13': '함께 사면 더 저렴한 공동구매',
  'components.marketingCard.header.explain.14':
    '₩99 이상 구매 시 다음 상품을 할인된 가격에 추가 구매할 수 있습니다',
  'components.marketingCard.header.explain.15':
    '지정 상품 구매 시 다음 상품을 할인된 가격에 추가 구매할 수 있습니다',
  'components.marketingCard.header.explain.16': '유명 브랜드 신상품 사전 판매',
  'components.marketingCard.header.explain.17': '신상품 먼저 체험하기',
  'components.marketingCard.header.explain.18': '알뜰 패키지',
  'components.marketingCard.header.explain.19': '가격을 깎고 무료로 받으세요',
  'components.marketingCard.packageContainer.currency': '₩',
  'components.marketingCard.packageContainer.tag': '주요 상품',
  'components.marketingCard.packageContainer.bottomLeft': '패키지 가격: ',
  'components.marketingCard.packageContainer.buyButtonText': '구매하기',

  // Area code picker
  'components.modemobile.title': '국가/지역 선택',

  // Foot of a list
  'components.loadMore.failed': '불러오지 못했습니다. 눌러서 다시 시도하세요',

  // Page of a failed connection
  'components.networkRetry.tips.1': '네트워크 오류',
  'components.networkRetry.tips.2': '네트워크 연결을 확인하고 다시 시도하세요',
  'components.networkRetry.retrying.1': '재시도',
  'components.networkRetry.retrying.2': '로드 중...',

  // Pay password
  'components.pdf.noViewer': '이 문서를 열 수 있는 앱이 없습니다',
  'components.payInputPopup.tips': '결제 비밀번호를 입력하세요',
  'components.payInputPopup.errorText': '비밀번호가 올바르지 않습니다',

  // Goods card of goods lists
  'components.productList.item.currency': '₩',
  'components.productList.item.askCommodityPriceText': '온라인 견적 문의',
  'components.productList.item.point': '포인트',
  'components.productList.item.priceType.1': '개 교환',
  'components.productList.item.priceType.2': '개 판매',

  // Chooser of a specification and a quantity
  'components.productSpecPopup.startBatch': '배치 시작',
  'components.productSpecPopup.start': '시작',
  'components.productSpecPopup.show': '제품 수를 선택하세요',
  'components.productSpecPopup.consulting': '온라인 견적 문의',
  'components.productSpecPopup.spec': '사양',
  'components.productSpecPopup.quantity': '구매 수량',
  'components.productSpecPopup.stock': '재고',
  'components.productSpecPopup.currency': '₩',
  'components.productSpecPopup.button': '확인',

  // Search bar
  'components.search.placeholder': '검색어를 입력하세요',
  'components.search.returnKeyLabel': '검색',
  'components.search.autoComplete.searchHeader': '취소',

  // Chooser of a self-operated mall
  'components.selfMallActionSheet.modalTitleText': '직영 쇼핑몰을 선택하세요',
  'components.selfMallActionSheet.modalConfirmBtnText': '쇼핑몰 입장',

  // Share sheet
  'components.shareButton.copy': '이 메시지 전체를 복사한 후 앱을 여세요',
  'components.shareButton.shareCommodityInfo.title': '님이 공유했습니다',
  'components.shareButton.wechat': '위챗에서 친구에게 붙여넣기',
  'components.shareButton.wechatMoments': '위챗 모멘트에 올리기',
  'components.shareButton.qq': 'QQ에서 친구에게 붙여넣기',
  'components.shareButton.show.1': '위챗이 설치되어 있지 않습니다. 먼저 다운로드하세요',
  'components.shareButton.show.2': 'QQ가 설치되어 있지 않습니다. 먼저 다운로드하세요',
  'components.shareButton.button.wechat': '위챗 친구',
  'components.shareButton.button.wechatMoments': '모멘트',
  'components.shareButton.button.qq': 'QQ 친구',
  'components.shareButton.shareModalTitleText': '공유 코드가 복사되었습니다',
  'components.shareButton.cancel': '취소',

  // Credit line of a shop
  'components.shopCreditInfo.registerYears': '입점 {{data}}년',

  // Outside web page within the app
  'components.webContent.open': '페이지가 보이지 않나요? 새 창에서 열기',

  // Confirm dialog of a page that gives it no title
  'components.confirm.title': '내용을 입력하세요',

  // Cell of a grid to which a page gives no title
  'components.grid.title': '제목',

  // Controls that show a sign in place of a word, for people who listen to their phone
  'components.previewImage.view': '크게 보기',
  'components.search.clear': '지우기',
  'components.switchList.tiles': '두 열로 보기',
  'components.switchList.rows': '한 열로 보기',
  'components.stepper.minus': '줄이기',
  'components.stepper.plus': '늘리기',
  'components.stepper.amount': '수량',
  'components.upload.add': '사진 추가',
  'components.upload.replace': '사진 교체',
  'components.upload.failed': '업로드 실패',
  'components.upload.retry': '눌러서 다시 시도',
  'components.upload.empty': '빈 사진입니다. 다른 사진을 선택하세요',
  'components.upload.notReplaced': '새 사진을 업로드하지 못했습니다. 다시 시도하거나 다른 사진을 선택하세요',
};
