export const components = {
  // Area picker of the shop finder
  'components.addressPicker.button.1': '取消',
  'components.addressPicker.button.2': '确定',

  // Levels of an area
  'components.areaPicker.level.1': '省份',
  'components.areaPicker.level.2': '城市',
  'components.areaPicker.level.3': '区县',
  'components.areaPicker.level.4': '街道',

  // Business card of a shop
  'components.businessCard.show': '店铺已关闭',
  'components.businessCard.status': '已关闭',
  'components.businessCard.year': '入驻{{data}}年',

  // Chooser of a channel mall
  'components.channelActionSheet.modalTitleText': '请选择进入的渠道商城',
  'components.channelActionSheet.modalConfirmBtnText': '进入商城',

  // Goods cards of promotion lists
  'components.commodity.price': '￥',
  'components.commodity.soldText.1': '已售出',
  'components.commodity.soldText.2': '件',
  'components.commodity.list.groupnoToText.0': '一',
  'components.commodity.list.groupnoToText.1': '二',
  'components.commodity.list.groupnoToText.2': '三',
  'components.commodity.list.groupnoToText.3': '四',
  'components.commodity.list.groupnoToText.4': '五',
  'components.commodity.list.groupnoToText.5': '六',
  'components.commodity.list.groupnoToText.6': '七',
  'components.commodity.list.groupnoToText.7': '八',
  'components.commodity.list.groupnoToText.8': '九',
  'components.commodity.list.groupnoToText.9': '十',
  'components.commodity.list.group': '套餐',
  'components.commodity.list.full.1': '满{{data}}{{unit}}获赠',
  'components.commodity.list.full.2': '满{{data}}可用',
  'components.commodity.list.full.3': '满{{data}}{{unit}}送',
  'components.commodity.list.original': '原价{{data}}元',
  'components.commodity.btn.buttonText': '立即购买',
  'components.commodity.mainProduct': '主要商品',

  // Header of the mall pages
  'components.commonMallHeader.searchBtnText': '搜索',
  'components.commonMallHeader.categoryTextActive': '首页',

  // Copy link
  'components.copy.show.1': '没有可复制的内容',
  'components.copy.show.2': '复制成功',
  'components.copy.failed': '复制失败，请重试',
  'components.copy.text': '复制',

  // Coupon cards
  'components.coupon.button.1': '立即领取',
  'components.coupon.button.2': '立即使用',
  'components.coupon.button.3': '领取',
  'components.coupon.button.4': '使用',
  'components.coupon.useConditionMoney.1': '满{{data}}立减',
  'components.coupon.useConditionMoney.2': '满{{data}}可用',
  'components.coupon.belongType.1': '平台通用',
  'components.coupon.belongType.2': '商家优惠券',
  'components.coupon.invalidDay': '至领取{{data}}天后失效',
  'components.coupon.effectiveTimeEnd': '有效期至',
  'components.coupon.willOver': '将到期',
  'components.coupon.newGet': '新获得',
  'components.coupon.yuan': '¥',
  'components.coupon.youxiaoqixian': '有效期限：',
  'components.coupon.youhuijuanma': '优惠劵码：',
  'components.coupon.shiyongshuoming': '使用说明：',

  // Filter drawer of the search
  'components.filterDrawerContent.drawerTitleText': '筛选',
  'components.filterDrawerContent.bottomItemText': '重置',
  'components.filterDrawerContent.primaryText': '确定',
  'components.filterDrawerContent.address.title': '发货地',
  'components.filterDrawerContent.address.moreText': '更多',
  'components.filterDrawerContent.address.modal.sortData.title': '省',
  'components.filterDrawerContent.address.modal.modalTitleText': '选择发货地',
  'components.filterDrawerContent.address.modal.bottomItemText': '取消',
  'components.filterDrawerContent.address.modal.primaryText': '确定',
  'components.filterDrawerContent.brand.title': '品牌',
  'components.filterDrawerContent.brand.moreText': '更多',
  'components.filterDrawerContent.brand.modal.modalTitleText': '选择品牌',
  'components.filterDrawerContent.brand.modal.setionTitle': '全部品牌',
  'components.filterDrawerContent.brand.modal.bottomItemText': '取消',
  'components.filterDrawerContent.brand.modal.primaryText': '确定',
  'components.filterDrawerContent.category.title': '品类',
  'components.filterDrawerContent.category.moreText': '更多',
  'components.filterDrawerContent.category.modal.modalTitleText': '选择品类',
  'components.filterDrawerContent.category.modal.setionTitle': '全部品类',
  'components.filterDrawerContent.category.modal.bottomItemText': '取消',
  'components.filterDrawerContent.category.modal.primaryText': '确定',
  'components.filterDrawerContent.commodityType.title': '商品类型',
  'components.filterDrawerContent.commodityType.button.1': '现货商品',
  'components.filterDrawerContent.commodityType.button.2': '询价商品',
  'components.filterDrawerContent.price.title': '价格',
  'components.filterDrawerContent.price.minPrice': '最低价',
  'components.filterDrawerContent.price.maxPrice': '最高价',

  // Drop-down filter of the worklists
  'components.filterModal.statusFilterModal.status.1': '外部状态',
  'components.filterModal.statusFilterModal.status.2': '内部状态',
  'components.filterModal.statusFilterModal.button.1': '重置',
  'components.filterModal.statusFilterModal.button.2': '确定',
  'components.filterModal.statusFilterModal.dataGroup.title': '时间',
  'components.filterModal.statusFilterModal.dataGroup.last1month': '1个月内',
  'components.filterModal.statusFilterModal.dataGroup.last3month': '3个月内',
  'components.filterModal.statusFilterModal.dataGroup.last6month': '6个月内',
  'components.filterModal.statusFilterModal.dataGroup.thisYear': '今年',
  'components.filterModal.statusFilterModal.dataGroup.last1year': '1年前',
  'components.filterModal.statusFilterModal.dataGroup.last2year': '2年前',

  // Chooser of a specification
  'components.skuPopup.qingxuanze': '请选择',
  'components.skuPopup.yugudaoshoujia': '预估到手价 ¥ 暂无',
  'components.skuPopup.yuanjia': '原价：',
  'components.skuPopup.zheheyue': '折合约',
  'components.skuPopup.goumaishuliang': '购买数量',
  'components.skuPopup.kucun': '库存',
  'components.skuPopup.queren': '确认',
  'components.skuPopup.soldout': '商品已售罄',

  // Shop card of shop lists
  'components.shopItem.currency': '￥',
  'components.shopItem.askCommodityPriceText': '在线询价',
  'components.shopItem.enterShopBtnText': '进店',

  // Picture upload
  'components.upload.wait': '图片还在上传，请稍候再提交',
  'components.upload.huanqixiangji': '唤起相机',
  'components.upload.dakaitupianxuan': '打开图片选择',
  'components.upload.quxiao': '取消',
  'components.upload.qingxiandakaiAPP': '请先打开APP图片权限',
  'components.upload.allowCamera': '请先打开APP相机权限',
  'components.upload.congshoujixiangce': '从手机相册选择',
  'components.upload.paizhao': '拍照',
  'components.upload.qingxianxuanzetu': '请先选择图片',

  // Pictures and files with upload
  'components.uploadImage.zhengzaishangchuan': '正在上传',
  'components.uploadImage.remove': '是否删除该文件？',
  'components.uploadImage.lijishengji': '立即升级',

  // Dialog of a new version
  'components.versionTipsModal.lijishengji': '立即升级',
  'components.versionTipsModal.zhengzaixiazaizhong': '正在下载中',
  'components.versionTipsModal.xiazaiwancheng': '下载完成',
  'components.versionTipsModal.xiazaishibai': '下载失败',
  'components.versionTipsModal.faxianxinbanben': '发现新版本',
  'components.versionTipsModal.banben': '版本',
  'components.versionTipsModal.faxianxinbanben_': '发现新版本，点击快速体验',
  'components.versionTipsModal.yugudaoshoujia': '预估到手价',

  // News block of the home pages
  'components.information.title': '资讯',

  // Loading cover
  'components.loading.fullscreenLoading': '正在加载...',

  // Activity cards of the mall pages; a "$" in the explanations is plain text
  'components.marketingCard.detailItem.currency': '¥',
  'components.marketingCard.detailItem.collage.infoLeft': '仅剩',
  'components.marketingCard.detailItem.collage.infoLeftInner.1': '时',
  'components.marketingCard.detailItem.collage.infoLeftInner.2': '分',
  'components.marketingCard.detailItem.package.infoLeft': '已抢',
  'components.marketingCard.detailItem.package.infoLeftInner': '件',
  'components.marketingCard.detailItem.collage.infoRight': '还差',
  'components.marketingCard.detailItem.collage.infoRightInner': '人',
  'components.marketingCard.detailItem.button': '立即购买',
  'components.marketingCard.giveContainerItem.leftTag.1': '赠送商品',
  'components.marketingCard.giveContainerItem.leftTag.2': '赠送优惠券',
  'components.marketingCard.giveContainerItem.returnTitle.1': '满{{data}}件赠送',
  'components.marketingCard.giveContainerItem.returnTitle.2': '满{{data}}元获赠',
  'components.marketingCard.giveContainerItem.currency': '¥',
  'components.marketingCard.giveContainerItem.tag': '主要商品',
  'components.marketingCard.giveContainerItem.original': '原价{{data}}元',
  'components.marketingCard.giveContainerItem.button': '立即购买',
  'components.marketingCard.giveContainerItemCoupon.currency': '¥',
  'components.marketingCard.giveContainerItemCoupon.typeName': '商家优惠券',
  'components.marketingCard.giveContainerItemCoupon.useConditionMoney': '满{{data}}可使用',
  'components.marketingCard.goodsItem.currency': '¥',
  'components.marketingCard.header.title.1': '特价促销',
  'components.marketingCard.header.title.2': '直降促销',
  'components.marketingCard.header.title.3': '满量减',
  'components.marketingCard.header.title.4': '折扣促销',
  'components.marketingCard.header.title.5': '满量折',
  'components.marketingCard.header.title.6': '满额减',
  'components.marketingCard.header.title.7': '满额折',
  'components.marketingCard.header.title.8': '赠商品',
  'components.marketingCard.header.title.9': '赠优惠券',
  'components.marketingCard.header.title.10': '多件促销',
  'components.marketingCard.header.title.11': '组合促销',
  'components.marketingCard.header.title.12': '秒杀',
  'components.marketingCard.header.title.13': '拼团专场',
  'components.marketingCard.header.title.14': '满额换购',
  'components.marketingCard.header.title.15': '买商品换购',
  'components.marketingCard.header.title.16': '预售',
  'components.marketingCard.header.title.17': '0元试用',
  'components.marketingCard.header.title.18': '套餐',
  'components.marketingCard.header.title.19': '砍价',
  'components.marketingCard.header.explain.1': '爆款限时特价',
  'components.marketingCard.header.explain.2': '大牌商品最高直降$元',
  'components.marketingCard.header.explain.3': '大牌商品最高减$元',
  'components.marketingCard.header.explain.4': '大牌商品低至$折',
  'components.marketingCard.header.explain.5': '大牌商品低至$折',
  'components.marketingCard.header.explain.6': '大牌商品最高减$元',
  'components.marketingCard.header.explain.7': '大牌商品低至$折',
  'components.marketingCard.header.explain.8': '满$元即有机会获赠商品',
  'components.marketingCard.header.explain.9': '价值$元优惠券免费领取',
  'components.marketingCard.header.explain.10': '任选$件商品，$折起！',
  'components.marketingCard.header.explain.11': '任选$件商品，仅需$元！',
  'components.marketingCard.header.explain.12': '今日大牌秒杀',
  'components.marketingCard.header.explain.13': '大牌拼团直降$元',
  'components.marketingCard.header.explain.14': '满99元即可换购以下商品',
  'components.marketingCard.header.explain.15': '购买指定商品即可换购以下商品',
  'components.marketingCard.header.explain.16': '大牌新品火爆预售',
  'components.marketingCard.header.explain.17': '新品抢先试用',
  'components.marketingCard.header.explain.18': '超级搭配套餐',
  'components.marketingCard.header.explain.19': '砍一砍，免费拿',
  'components.marketingCard.packageContainer.currency': '¥',
  'components.marketingCard.packageContainer.tag': '购买商品',
  'components.marketingCard.packageContainer.bottomLeft': '套餐价：',
  'components.marketingCard.packageContainer.buyButtonText': '点击购买',

  // Area code picker
  'components.modemobile.title': '选择国家/地区',

  // Foot of a list
  'components.loadMore.failed': '加载失败，点击重试',

  // Page of a failed connection
  'components.networkRetry.tips.1': '网络错误',
  'components.networkRetry.tips.2': '请检查网络连接后重试',
  'components.networkRetry.retrying.1': '重试',
  'components.networkRetry.retrying.2': '正在努力加载中...',

  // Pay password
  'components.pdf.noViewer': '没有可以打开此文件的应用',
  'components.payInputPopup.tips': '请输入支付密码',
  'components.payInputPopup.errorText': '输入密码错误',

  // Goods card of goods lists
  'components.productList.item.currency': '¥',
  'components.productList.item.askCommodityPriceText': '在线询价',
  'components.productList.item.point': '积分',
  'components.productList.item.priceType.1': '已兑换',
  'components.productList.item.priceType.2': '已售',

  // Chooser of a specification and a quantity
  'components.productSpecPopup.startBatch': '起批',
  'components.productSpecPopup.start': '起',
  'components.productSpecPopup.show': '请选择商品数量',
  'components.productSpecPopup.consulting': '在线询价',
  'components.productSpecPopup.spec': '规格',
  'components.productSpecPopup.quantity': '购买数量',
  'components.productSpecPopup.stock': '库存',
  'components.productSpecPopup.currency': '¥',
  'components.productSpecPopup.button': '确认',

  // Search bar
  'components.search.placeholder': '请输入搜索关键词',
  'components.search.returnKeyLabel': '搜索',
  'components.search.autoComplete.searchHeader': '取消',

  // Chooser of a self-operated mall
  'components.selfMallActionSheet.modalTitleText': '请选择进入的自营商城',
  'components.selfMallActionSheet.modalConfirmBtnText': '进入商城',

  // Share sheet
  'components.shareButton.copy': '復制整句话后咑閞APP',
  'components.shareButton.shareCommodityInfo.title': '给你分享了',
  'components.shareButton.wechat': '去微信粘贴给好友',
  'components.shareButton.wechatMoments': '去微信发送到朋友圈',
  'components.shareButton.qq': '去QQ粘贴给好友',
  'components.shareButton.show.1': '未检测到微信，请先下载',
  'components.shareButton.show.2': '未检测到QQ，请先下载',
  'components.shareButton.button.wechat': '微信好友',
  'components.shareButton.button.wechatMoments': '朋友圈',
  'components.shareButton.button.qq': 'QQ好友',
  'components.shareButton.shareModalTitleText': '口令已复制',
  'components.shareButton.cancel': '取消',

  // Credit line of a shop
  'components.shopCreditInfo.registerYears': '入驻{{data}}年',

  // Outside web page within the app
  'components.webContent.open': '页面没有显示？在新窗口打开',

  // Confirm dialog of a page that gives it no title
  'components.confirm.title': '请输入内容',

  // Cell of a grid to which a page gives no title
  'components.grid.title': '标题',

  // Controls that show a sign in place of a word, for people who listen to their phone
  'components.previewImage.view': '查看大图',
  'components.search.clear': '清空',
  'components.switchList.tiles': '双列显示',
  'components.switchList.rows': '单列显示',
  'components.stepper.minus': '减少',
  'components.stepper.plus': '增加',
  'components.stepper.amount': '数量',
  'components.upload.add': '添加图片',
  'components.upload.replace': '更换图片',
  'components.upload.failed': '上传失败',
  'components.upload.retry': '点击重试',
  'components.upload.empty': '图片是空的，请重新选择',
  'components.upload.notReplaced': '新图片上传失败，请重试或更换',
};
