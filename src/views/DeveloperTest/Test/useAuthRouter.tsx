import {useRoute} from '@react-navigation/native';
import {createContext, type ReactNode, useContext, useEffect, useState} from 'react';
import {getAsyncStorage, setAsyncStorage} from '@/services/storage';

export const AUTH_ROUTER_KEY = 'AUTH_ROUTER_KEYS';

/** Whether a page stands on the stored list of permitted pages. Without a name the page that asks is meant. */
export function useAuthRouter(name?: string) {
  const {name: ownName} = useRoute();
  const [permitted, setPermitted] = useState<string[]>([]);

  useEffect(() => {
    getAsyncStorage<string[]>(AUTH_ROUTER_KEY)
      .then(names => setPermitted(names ?? []))
      .catch(error => console.warn(error));
  }, []);

  return {
    isAuth: permitted.includes(name ?? ownName),
    setAuthRouter: setPermitted,
    /** Holds from the next opening of the page. */
    writeAuthStorage: (names: string[]) => setAsyncStorage(AUTH_ROUTER_KEY, names),
  };
}

type AuthRouter = Pick<ReturnType<typeof useAuthRouter>, 'isAuth'> & {
  setAuthRouter(names: string[]): void;
  writeAuthStorage(names: string[]): unknown;
};

const AuthContext = createContext<AuthRouter>({
  isAuth: false,
  setAuthRouter: () => {},
  writeAuthStorage: () => {},
});

/** One answer for all that is drawn inside it. */
export function AuthProvider({name, children}: {name?: string; children: ReactNode}) {
  return <AuthContext.Provider value={useAuthRouter(name)}>{children}</AuthContext.Provider>;
}

export const useAuth = () => useContext(AuthContext);
