import {science, type Theme} from './themes';

const built = new WeakMap<(theme: Theme) => unknown, unknown>();

/** The named styles of a page or widget. Its factory runs once, not at every drawing. */
export function useStyles<Styles>(factory: (theme: Theme) => Styles): Styles {
  if (!built.has(factory)) built.set(factory, factory(science));
  return built.get(factory) as Styles;
}
