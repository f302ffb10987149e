import type {Route} from '../route';
import {accountRoutes} from './account';
import {activityRoutes} from './activities';
import {addressBookRoutes} from './addressBook';
import {afterSaleRoutes} from './afterSale';
import {afterSaleRecordsRoutes} from './afterSaleRecords';
import {areaRoutes} from './areas';
import {checkoutRoutes} from './checkout';
import {commentRoutes} from './comments';
import {couponRoutes} from './coupons';
import {developerRoutes} from './developer';
import {eAccountRoutes} from './eAccount';
import {fundsRoutes} from './funds';
import {goodsRoutes} from './goods';
import {homeRoutes} from './homes';
import {loginRoutes} from './login';
import {membershipRoutes} from './membership';
import {messagesRoutes} from './messages';
import {mineRoutes} from './mine';
import {newsRoutes} from './news';
import {oftenBoughtRoutes} from './oftenBought';
import {ordersRoutes} from './orders';
import {paymentRoutes} from './payment';
import {pointsRoutes} from './points';
import {productPageRoutes} from './productPage';
import {promotionRoutes} from './promotions';
import {purchaseListRoutes} from './purchaseList';
import {purchaseOrdersRoutes} from './purchaseOrders';
import {quotationsRoutes} from './quotations';
import {recoveryRoutes} from './recovery';
import {registerRoutes} from './register';
import {rfqRoutes} from './rfq';
import {searchRoutes} from './search';
import {securityRoutes} from './security';
import {shareRoutes} from './share';
import {shopRoutes} from './shop';
import {shopFinderRoutes} from './shopFinder';
import {signatureRoutes} from './signature';
import {startRoutes} from './start';
import {warehouseRoutes} from './warehouse';
import {workbenchRoutes} from './workbench';

/** Every endpoint that the gateway knows. A feature lists its own in a file beside this one. */
export const routes: Route[] = [
  ...startRoutes,
  ...areaRoutes,
  ...loginRoutes,
  ...recoveryRoutes,
  ...accountRoutes,
  ...shareRoutes,
  ...homeRoutes,
  ...goodsRoutes,
  ...activityRoutes,
  ...newsRoutes,
  ...developerRoutes,
  ...searchRoutes,
  ...shopRoutes,
  ...shopFinderRoutes,
  ...productPageRoutes,
  ...promotionRoutes,
  ...pointsRoutes,
  ...purchaseListRoutes,
  ...checkoutRoutes,
  ...paymentRoutes,
  ...addressBookRoutes,
  ...ordersRoutes,
  ...registerRoutes,
  ...securityRoutes,
  ...mineRoutes,
  ...commentRoutes,
  ...couponRoutes,
  ...oftenBoughtRoutes,
  ...messagesRoutes,
  ...membershipRoutes,
  ...fundsRoutes,
  ...eAccountRoutes,
  ...signatureRoutes,
  ...workbenchRoutes,
  ...purchaseOrdersRoutes,
  ...rfqRoutes,
  ...quotationsRoutes,
  ...warehouseRoutes,
  ...afterSaleRoutes,
  ...afterSaleRecordsRoutes,
];
