/**
 * Types the params that the SubMenu route takes for the shared navigation.
 */
declare module '@/navigation/routeParams' {
  interface RouteParams {
    SubMenu: { subItems?: object[]; myAccount?: boolean };
  }
}

export {};
