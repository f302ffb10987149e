import {app} from './app';
import {camera} from './camera';
import {commodityList} from './commodityList';
import {commodityMerge} from './commodityMerge';
import {common} from './common';
import {components} from './components';
import {confirmOrder} from './confirmOrder';
import {creditApplication} from './creditApplication';
import {discount} from './discount';
import {eAccount} from './eAccount';
import {electronic} from './electronic';
import {electronicSignature} from './electronicSignature';
import {evaluatingManage} from './evaluatingManage';
import {findShop} from './findShop';
import {formInfo} from './formInfo';
import {joinCode} from './joinCode';
import {kit} from './kit';
import {login} from './login';
import {logistics} from './logistics';
import {member} from './member';
import {mine} from './mine';
import {myCardBag} from './myCardBag';
import {myCollections} from './myCollections';
import {newInfo} from './newInfo';
import {news} from './news';
import {offlineTransfer} from './offlineTransfer';
import {oftenBuyList} from './oftenBuyList';
import {order} from './order';
import {other} from './other';
import {passwordrecovery} from './passwordrecovery';
import {pay} from './pay';
import {payOrder} from './payOrder';
import {pointsSourcing} from './pointsSourcing';
import {popularShop} from './popularShop';
import {privacy} from './privacy';
import {purchaseOrder} from './purchaseOrder';
import {recentDeal} from './recentDeal';
import {register} from './register';
import {role} from './role';
import {router} from './router';
import {search} from './search';
import {searchView} from './searchView';
import {selfMall} from './selfMall';
import {shop} from './shop';
import {shopSearch} from './shopSearch';
import {shopView} from './shopView';
import {showCase} from './showCase';
import {stockSellStorage} from './stockSellStorage';
import {stocksSourcing} from './stocksSourcing';
import {switchCity} from './switchCity';
import {userinfo} from './userinfo';
import {versionUpdateInfo} from './versionUpdateInfo';
import {workbench} from './workbench';
import {workbenchHome} from './workbenchHome';
import {workbenchPurchaseOrder} from './workbenchPurchaseOrder';

/** Every text that the pages show, by id. An id is one whole key: its dots build no tree. */
const zhCN = {
  ...common,
  ...components,
  ...search,
  ...formInfo,
  ...shop,
  ...discount,
  ...app,
  ...kit,
  ...camera,
  ...pay,
  ...eAccount,
  ...news,
  ...order,
  ...commodityList,
  ...login,
  ...creditApplication,
  ...electronicSignature,
  ...confirmOrder,
  ...electronic,
  ...offlineTransfer,
  ...payOrder,
  ...evaluatingManage,
  ...findShop,
  ...other,
  ...recentDeal,
  ...register,
  ...role,
  ...mine,
  ...myCardBag,
  ...myCollections,
  ...searchView,
  ...selfMall,
  ...shopView,
  ...joinCode,
  ...popularShop,
  ...pointsSourcing,
  ...passwordrecovery,
  ...oftenBuyList,
  ...logistics,
  ...member,
  ...newInfo,
  ...router,
  ...stocksSourcing,
  ...userinfo,
  ...workbench,
  ...workbenchPurchaseOrder,
  ...versionUpdateInfo,
  ...workbenchHome,
  ...stockSellStorage,
  ...shopSearch,
  ...purchaseOrder,
  ...privacy,
  ...commodityMerge,
  ...switchCity,
  ...showCase,
};

export default zhCN;
