import {type CallOptions, failAsUnconnected} from '@/services/request';

type AsyncFunction = (...call: unknown[]) => Promise<unknown>;
type Functions = Record<string, AsyncFunction | undefined>;

/**
 * Stands in for a service's module and loads it when the first of its functions is called.
 * Every read of a name gives the same function. Names that can't be endpoints, as `then`, give undefined.
 */
export function lazyService<Service extends object>(title: string, load: () => Promise<Service>): Service {
  const functions: Functions = {};

  function standIn(name: string): AsyncFunction {
    return async (...call) => {
      // In the browser the service's code comes over the network, too.
      const service = (await load().catch(() => failAsUnconnected(call[1] as CallOptions))) as Functions;
      const endpoint = service[name];
      if (!endpoint) throw new Error(`${title} has no function ${name}`);
      return endpoint(...call);
    };
  }

  return new Proxy(functions, {
    get(_, name) {
      if (typeof name === 'string' && /^(get|post)[A-Z]/.test(name)) functions[name] ??= standIn(name);
      return Reflect.get(functions, name);
    },
  }) as Service;
}
