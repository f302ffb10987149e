export {ApplyComponent} from './ApplyComponent';
export {Equity} from './Equity';
export {EquityCenter} from './EquityCenter';
export {MembershipBanner} from './MembershipBanner';
export {isMember, type Owner, STANDING, useStanding} from './standing';
export {useApplyForMembership} from './useApplyForMembership';
export {useShopOfOwner} from './useShopOfOwner';
