import type {components as model} from '../zh-CN/components';
import {dollars} from './dollars';

export const components: Record<keyof typeof model, string> = {
  // Area picker of the shop finder
  'components.addressPicker.button.1': 'Cancel',
  'components.addressPicker.button.2': 'OK',

  // Levels of an area
  'components.areaPicker.level.1': 'Province',
  'components.areaPicker.level.2': 'City',
  'components.areaPicker.level.3': 'District',
  'components.areaPicker.level.4': 'Street',

  // Business card of a shop
  'components.businessCard.show': 'This shop is closed',
  'components.businessCard.status': 'Closed',
  'components.businessCard.year': '{{data}}-year seller',

  // Chooser of a channel mall
  'components.channelActionSheet.modalTitleText': 'Please select a channel mall',
  'components.channelActionSheet.modalConfirmBtnText': 'Enter the mall',

  // Goods cards of promotion lists
  'components.commodity.price': '$',
  'components.commodity.soldText.1': 'Sold',
  'components.commodity.soldText.2': '{{goesBy:pc|pcs}}',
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
  'components.commodity.list.group': 'Package ',
  'components.commodity.list.full.1': 'Free gift from {{data}}',
  'components.commodity.list.full.2': `Orders from ${dollars('data')}`,
  'components.commodity.list.full.3': 'Free gift from {{data}}',
  'components.commodity.list.original': `Was ${dollars('data')}`,
  'components.commodity.btn.buttonText': 'Buy now',
  'components.commodity.mainProduct': 'Main',

  // Header of the mall pages
  'components.commonMallHeader.searchBtnText': 'Search',
  'components.commonMallHeader.categoryTextActive': 'Home',

  // Copy link
  'components.copy.show.1': 'No content to copy',
  'components.copy.show.2': 'Copy successful',
  'components.copy.failed': 'Copy failed. Please try again',
  'components.copy.text': 'Copy',

  // Coupon cards
  'components.coupon.button.1': 'Claim now',
  'components.coupon.button.2': 'Use now',
  'components.coupon.button.3': 'Claim',
  'components.coupon.button.4': 'Use',
  'components.coupon.useConditionMoney.1': `off orders from ${dollars('data')}`,
  'components.coupon.useConditionMoney.2': `Orders from ${dollars('data')}`,
  'components.coupon.belongType.1': 'Platform',
  'components.coupon.belongType.2': 'Merchant',
  'components.coupon.invalidDay': 'Expires {{data}} {{day|days}} after you claim it',
  'components.coupon.effectiveTimeEnd': 'Valid until',
  'components.coupon.willOver': 'Expiring soon',
  'components.coupon.newGet': 'New',
  'components.coupon.yuan': '$',
  'components.coupon.youxiaoqixian': 'Valid:',
  'components.coupon.youhuijuanma': 'Coupon code:',
  'components.coupon.shiyongshuoming': 'How to use:',

  // Filter drawer of the search
  'components.filterDrawerContent.drawerTitleText': 'Filter',
  'components.filterDrawerContent.bottomItemText': 'Reset',
  'components.filterDrawerContent.primaryText': 'OK',
  'components.filterDrawerContent.address.title': 'Ships from',
  'components.filterDrawerContent.address.moreText': 'More',
  'components.filterDrawerContent.address.modal.sortData.title': 'Province',
  'components.filterDrawerContent.address.modal.modalTitleText': 'Select where it ships from',
  'components.filterDrawerContent.address.modal.bottomItemText': 'Cancel',
  'components.filterDrawerContent.address.modal.primaryText': 'OK',
  'components.filterDrawerContent.brand.title': 'Brand',
  'components.filterDrawerContent.brand.moreText': 'More',
  'components.filterDrawerContent.brand.modal.modalTitleText': 'Select brand',
  'components.filterDrawerContent.brand.modal.setionTitle': 'All brands',
  'components.filterDrawerContent.brand.modal.bottomItemText': 'Cancel',
  'components.filterDrawerContent.brand.modal.primaryText': 'OK',
  'components.filterDrawerContent.category.title': 'Category',
  'components.filterDrawerContent.category.moreText': 'More',
  'components.filterDrawerContent.category.modal.modalTitleText': 'Select category',
  'components.filterDrawerContent.category.modal.setionTitle': 'All categories',
  'components.filterDrawerContent.category.modal.bottomItemText': 'Cancel',
  'components.filterDrawerContent.category.modal.primaryText': 'OK',
  'components.filterDrawerContent.commodityType.title': 'Product type',
  'components.filterDrawerContent.commodityType.button.1': 'In stock',
  'components.filterDrawerContent.commodityType.button.2': 'Price on request',
  'components.filterDrawerContent.price.title': 'Price',
  'components.filterDrawerContent.price.minPrice': 'Lowest price',
  'components.filterDrawerContent.price.maxPrice': 'Highest price',

  // Drop-down filter of the worklists
  'components.filterModal.statusFilterModal.status.1': 'External status',
  'components.filterModal.statusFilterModal.status.2': 'Internal status',
  'components.filterModal.statusFilterModal.button.1': 'Reset',
  'components.filterModal.statusFilterModal.button.2': 'OK',
  'components.filterModal.statusFilterModal.dataGroup.title': 'Time',
  'components.filterModal.statusFilterModal.dataGroup.last1month': 'Within 1 month',
  'components.filterModal.statusFilterModal.dataGroup.last3month': 'Within 3 months',
  'components.filterModal.statusFilterModal.dataGroup.last6month': 'Within 6 months',
  'components.filterModal.statusFilterModal.dataGroup.thisYear': 'This year',
  'components.filterModal.statusFilterModal.dataGroup.last1year': '1 year ago',
  'components.filterModal.statusFilterModal.dataGroup.last2year': '2 years ago',

  // Chooser of a specification
  'components.skuPopup.qingxuanze': 'Please select',
  'components.skuPopup.yugudaoshoujia': 'Estimated final price: not available yet',
  'components.skuPopup.yuanjia': 'Original price: ',
  'components.skuPopup.zheheyue': 'About',
  'components.skuPopup.goumaishuliang': 'Quantity',
  'components.skuPopup.kucun': 'Stock ',
  'components.skuPopup.queren': 'Confirm',
  'components.skuPopup.soldout': 'Sold out',

  // Shop card of shop lists
  'components.shopItem.currency': '$',
  'components.shopItem.askCommodityPriceText': 'Ask for a price',
  'components.shopItem.enterShopBtnText': 'Enter shop',

  // Picture upload
  'components.upload.wait': 'A picture is still uploading. Please submit in a moment',
  'components.upload.huanqixiangji': 'Open the camera',
  'components.upload.dakaitupianxuan': 'Choose a picture',
  'components.upload.quxiao': 'Cancel',
  'components.upload.qingxiandakaiAPP': 'Please allow the app to use your photos first',
  'components.upload.allowCamera': 'Please allow the app to use your camera first',
  'components.upload.congshoujixiangce': 'Choose from your album',
  'components.upload.paizhao': 'Take a photo',
  'components.upload.qingxianxuanzetu': 'Please select a picture first',

  // Pictures and files with upload
  'components.uploadImage.zhengzaishangchuan': 'Uploading',
  'components.uploadImage.remove': 'Delete this file?',
  'components.uploadImage.lijishengji': 'Upgrade now',

  // Dialog of a new version
  'components.versionTipsModal.lijishengji': 'Upgrade now',
  'components.versionTipsModal.zhengzaixiazaizhong': 'Downloading',
  'components.versionTipsModal.xiazaiwancheng': 'Download complete',
  'components.versionTipsModal.xiazaishibai': 'Download failed',
  'components.versionTipsModal.faxianxinbanben': 'New version found',
  'components.versionTipsModal.banben': 'Version',
  'components.versionTipsModal.faxianxinbanben_': 'A new version is available. Tap to try it',
  'components.versionTipsModal.yugudaoshoujia': 'Estimated final price',

  // News block of the home pages
  'components.information.title': 'News',

  // Loading cover
  'components.loading.fullscreenLoading': 'Loading...',

  // Activity cards of the mall pages; a "$" in the explanations is plain text
  'components.marketingCard.detailItem.currency': '$',
  'components.marketingCard.detailItem.collage.infoLeft': 'Ends in ',
  'components.marketingCard.detailItem.collage.infoLeftInner.1': 'hours',
  'components.marketingCard.detailItem.collage.infoLeftInner.2': 'minutes',
  'components.marketingCard.detailItem.package.infoLeft': 'Sold',
  'components.marketingCard.detailItem.package.infoLeftInner': '{{goesBy:pc|pcs}}',
  'components.marketingCard.detailItem.collage.infoRight': 'Needs ',
  'components.marketingCard.detailItem.collage.infoRightInner': ' more people',
  'components.marketingCard.detailItem.button': 'Buy now',
  'components.marketingCard.giveContainerItem.leftTag.1': 'Free gift',
  'components.marketingCard.giveContainerItem.leftTag.2': 'Free coupons',
  'components.marketingCard.giveContainerItem.returnTitle.1': 'Free gift from {{data}} {{piece|pieces}}',
  'components.marketingCard.giveContainerItem.returnTitle.2': `Free coupons from ${dollars('data')}`,
  'components.marketingCard.giveContainerItem.currency': '$',
  'components.marketingCard.giveContainerItem.tag': 'Main',
  'components.marketingCard.giveContainerItem.original': `Was ${dollars('data')}`,
  'components.marketingCard.giveContainerItem.button': 'Buy now',
  'components.marketingCard.giveContainerItemCoupon.currency': '$',
  'components.marketingCard.giveContainerItemCoupon.typeName': 'Merchant coupon',
  'components.marketingCard.giveContainerItemCoupon.useConditionMoney': `Orders from ${dollars('data')}`,
  'components.marketingCard.goodsItem.currency': '$',
  'components.marketingCard.header.title.1': 'Special offer',
  'components.marketingCard.header.title.2': 'Price cut',
  'components.marketingCard.header.title.3': 'Multi-buy savings',
  'components.marketingCard.header.title.4': 'Discount',
  'components.marketingCard.header.title.5': 'Multi-buy discount',
  'components.marketingCard.header.title.6': 'Spend and save',
  'components.marketingCard.header.title.7': 'Big-order discount',
  'components.marketingCard.header.title.8': 'Free gift',
  'components.marketingCard.header.title.9': 'Free coupons',
  'components.marketingCard.header.title.10': 'Multi-item deal',
  'components.marketingCard.header.title.11': 'Bundle deal',
  'components.marketingCard.header.title.12': 'Flash sale',
  'components.marketingCard.header.title.13': 'Group buys',
  'components.marketingCard.header.title.14': 'Add-on deal',
  'components.marketingCard.header.title.15': 'Add-on deal',
  'components.marketingCard.header.title.16': 'Pre-sale',
  'components.marketingCard.header.title.17': 'Free trial',
  'components.marketingCard.header.title.18': 'Packages',
  'components.marketingCard.header.title.19': 'Bargain',
  'components.marketingCard.header.explain.1': 'Bestsellers at special prices for a limited time',
  'components.marketingCard.header.explain.2': 'Lower prices on top brands',
  'components.marketingCard.header.explain.3': 'Buy more of the top brands and save',
  'components.marketingCard.header.explain.4': 'Top brands at a discount',
  'components.marketingCard.header.explain.5': 'Top brands: the more you buy, the lower the price',
  'components.marketingCard.header.explain.6': 'Spend more on top brands and save',
  'components.marketingCard.header.explain.7': 'Top brands: a discount on larger orders',
  'components.marketingCard.header.explain.8': 'Free gifts with larger orders',
  'components.marketingCard.header.explain.9': 'Get coupons for free',
  'components.marketingCard.header.explain.10': 'Pick several products at a discount',
  'components.marketingCard.header.explain.11': 'Pick several products for one price',
  'components.marketingCard.header.explain.12': "Today's flash sale on top brands",
  'components.marketingCard.header.explain.13': 'Lower prices when you buy as a group',
  'components.marketingCard.header.explain.14': 'Spend $99 to unlock the add-on deals below',
  'components.marketingCard.header.explain.15': 'Buy a qualifying product to unlock the add-on deals below',
  'components.marketingCard.header.explain.16': 'New products of top brands on pre-sale now',
  'components.marketingCard.header.explain.17': 'Be the first to try new products',
  'components.marketingCard.header.explain.18': 'Perfectly matched value packages',
  'components.marketingCard.header.explain.19': 'Bring the price down and get it for free',
  'components.marketingCard.packageContainer.currency': '$',
  'components.marketingCard.packageContainer.tag': 'Main',
  'components.marketingCard.packageContainer.bottomLeft': 'Package price: ',
  'components.marketingCard.packageContainer.buyButtonText': 'Buy now',

  // Area code picker
  'components.modemobile.title': 'Select country/region',

  // Foot of a list
  'components.loadMore.failed': 'Loading failed. Tap to retry',

  // Page of a failed connection
  'components.networkRetry.tips.1': 'Network error',
  'components.networkRetry.tips.2': 'Please check the network connection and try again',
  'components.networkRetry.retrying.1': 'Retry',
  'components.networkRetry.retrying.2': 'Loading...',

  // Pay password
  'components.pdf.noViewer': 'No app on this phone opens the document',
  'components.payInputPopup.tips': 'Please enter the payment password',
  'components.payInputPopup.errorText': 'Wrong password',

  // Goods card of goods lists
  'components.productList.item.currency': '$',
  'components.productList.item.askCommodityPriceText': 'Ask for a price',
  'components.productList.item.point': 'Points',
  'components.productList.item.priceType.1': 'redeemed',
  'components.productList.item.priceType.2': 'sold',

  // Chooser of a specification and a quantity
  'components.productSpecPopup.startBatch': 'Start batch',
  'components.productSpecPopup.start': 'Start',
  'components.productSpecPopup.show': 'Please select the number of products',
  'components.productSpecPopup.consulting': 'Ask for a price',
  'components.productSpecPopup.spec': 'Specification',
  'components.productSpecPopup.quantity': 'Purchase quantity',
  'components.productSpecPopup.stock': 'Stock',
  'components.productSpecPopup.currency': '$',
  'components.productSpecPopup.button': 'Confirm',

  // Search bar
  'components.search.placeholder': 'Enter a keyword',
  'components.search.returnKeyLabel': 'Search',
  'components.search.autoComplete.searchHeader': 'Cancel',

  // Chooser of a self-operated mall
  'components.selfMallActionSheet.modalTitleText': 'Please select a self-operated mall',
  'components.selfMallActionSheet.modalConfirmBtnText': 'Enter the mall',

  // Share sheet
  'components.shareButton.copy': 'Copy this whole message, then open the app',
  'components.shareButton.shareCommodityInfo.title': 'shared this with you',
  'components.shareButton.wechat': 'Open WeChat and paste it to a friend',
  'components.shareButton.wechatMoments': 'Open WeChat and post it to Moments',
  'components.shareButton.qq': 'Open QQ and paste it to a friend',
  'components.shareButton.show.1': 'WeChat is not detected, please download first',
  'components.shareButton.show.2': 'QQ is not detected, please download first',
  'components.shareButton.button.wechat': 'WeChat',
  'components.shareButton.button.wechatMoments': 'Moments',
  'components.shareButton.button.qq': 'QQ',
  'components.shareButton.shareModalTitleText': 'Share code copied',
  'components.shareButton.cancel': 'Cancel',

  // Credit line of a shop
  'components.shopCreditInfo.registerYears': '{{data}}-year seller',

  // Outside web page within the app
  'components.webContent.open': 'Nothing to see? Open it in a new window',

  // Confirm dialog of a page that gives it no title
  'components.confirm.title': 'Please enter the content',

  // Cell of a grid to which a page gives no title
  'components.grid.title': 'Title',

  // Controls that show a sign in place of a word, for people who listen to their phone
  'components.previewImage.view': 'View full size',
  'components.search.clear': 'Clear',
  'components.switchList.tiles': 'Show two columns',
  'components.switchList.rows': 'Show one column',
  'components.stepper.minus': 'Decrease',
  'components.stepper.plus': 'Increase',
  'components.stepper.amount': 'Quantity',
  'components.upload.add': 'Add a picture',
  'components.upload.replace': 'Replace the picture',
  'components.upload.failed': 'Upload failed',
  'components.upload.retry': 'Tap to try again',
  'components.upload.empty': 'This picture is empty. Please select another one',
  'components.upload.notReplaced': "The new picture wasn't uploaded. Please try again or select another one",
};
