import {get} from '../endpoint';

export const getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateB = get(
  '/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateB',
);
export const getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateC = get(
  '/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateC',
);
export const getTemplateMobilePageTemplateMobileFindAppSelfTemplate = get(
  '/template/mobile/pageTemplateMobile/findAppSelfTemplate',
);
