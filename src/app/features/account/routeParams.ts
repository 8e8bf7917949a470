import type { SubMenuItem } from './store/subMenuItems';

declare module '@/navigation/routeParams' {
  interface RouteParams {
    /** `myAccount` tells the list of the visitor's own account from that of a menu entry. */
    SubMenu: { subItems?: SubMenuItem[]; myAccount?: boolean };
    /** True changes the e-mail, false the password. */
    UserChangeEmailPassword: { isEmail: boolean };
  }
}
