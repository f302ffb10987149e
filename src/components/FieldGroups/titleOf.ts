import type {FormField} from '@/api/types/member';

/** What a field is called. One that nobody has translated keeps its Chinese name. */
export const titleOf = ({fieldLocalName, fieldCNName}: FormField) => fieldLocalName || fieldCNName || '';
