import {categories} from '../goods';
import {owners} from '../owners';
import {clientTemplate, outletTemplate} from './client';
import {enterpriseTemplate, industryTemplate} from './enterprise';

export const enterpriseTemplates = [enterpriseTemplate, industryTemplate];
export const clientTemplates = [clientTemplate, outletTemplate];

/** The departments of a template's mall. Templates of a mall with an owner have the owner's number. */
export function departmentsOf(templateId: number): number[] | undefined {
  const isOpenToAll = [...enterpriseTemplates, ...clientTemplates].some(
    template => template.templateId === templateId,
  );
  return isOpenToAll
    ? categories.map(({id}) => id)
    : owners.find(({memberId}) => memberId === templateId)?.departments;
}
