import {type ComponentType, lazy} from 'react';

/** A page in the root stack. `Params` holds each code of its feature with the parameters that the page takes. */
export type RouteEntry<Params = Record<string, object | undefined>> = {
  [Code in keyof Params & string]: {
    code: Code;
    component: ComponentType<{route: {key: string; name: Code; params: Params[Code]}}>;
    navigateOptions?: object;
    initialParams?: Partial<Params[Code]>;
    /** Takes the place of the code as the page's name. */
    title?: string;
  };
}[keyof Params & string];

/** A page whose code loads when it first opens; in the browser from a file of its own. */
export function page<Props>(load: () => Promise<{default: ComponentType<Props>}>): ComponentType<Props> {
  return lazy(load) as unknown as ComponentType<Props>;
}
