/*
 * Declares the reads that fetch a page template for the app. Two are keyed by site and answer a
 * DesignTemplate; the third is keyed by templateId and answers a CategoryTemplate, so the results
 * aren't interchangeable.
 */
import {get} from '../endpoint';
import type {Digits} from '../types/common';
import type {CategoryTemplate, DesignTemplate} from '../types/mall';

export const getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateB = get<
  {siteId: Digits; shopId?: Digits},
  DesignTemplate
>('/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateB');
export const getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateC = get<
  {siteId: Digits; shopId?: Digits},
  DesignTemplate
>('/template/mobile/pageTemplateMobile/findAppEnterpriseTemplateC');
/**
 * The member, role and shop fields are optional additions; templateId is the one required field.
 */
export const getTemplateMobilePageTemplateMobileFindAppSelfTemplate = get<
  {templateId: Digits; memberId?: Digits; roleId?: Digits; shopId?: Digits},
  CategoryTemplate
>('/template/mobile/pageTemplateMobile/findAppSelfTemplate');
