import {useState} from 'react';

/** What is wrong in a form, told at the field where it can be mended, until that field is edited. */
export function useFault<Field extends string>() {
  const [fault, setFault] = useState<{field: Field; text: string}>();
  return {
    faultOf: (field: Field) => (fault?.field === field ? fault.text : undefined),
    blame: (field: Field, text: string) => setFault({field, text}),
    /** The field has been edited; without a field, the whole form is being sent anew. */
    mend: (field?: Field) => setFault(old => (!field || old?.field === field ? undefined : old)),
  };
}
