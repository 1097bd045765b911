/*
 * Defines the entries of the user's menu and picks those that fit a user. Each entry carries its
 * own `isFor` rule, and the filter at the end applies it while keeping the order of the list. The
 * list is built anew on each call because the order count goes into the first entry.
 */
import type { HomeRoutes } from '../../../types/navigation';

/**
 * Metro resolves `require` while bundling, so each path has to be a literal; a path put together
 * at run time would not be found.
 */
const icons = {
  pedidos: require('../../../assets/icons-user-menus/pedidos.png'),
  card: require('../../../assets/icons-user-menus/card.png'),
  coupon_menu: require('../../../assets/icons-user-menus/coupon_menu.png'),
  bag: require('../../../assets/icons-user-menus/bag.png'),
  my_benefit: require('../../../assets/icons-user-menus/my_benefit.png'),
  favorites: require('../../../assets/icons-user-menus/favorites.png'),
  hearth: require('../../../assets/icons-user-menus/hearth.png'),
  help: require('../../../assets/icons-user-menus/help.png'),
  ignition: require('../../../assets/icons-user-menus/ignition.png'),
};

export type MenuUser = { hasCompany: boolean; isFamilyHolder: boolean; isDependent: boolean };

/**
 * The list is checked with `satisfies` and then widened to this type, so that the filter and the
 * callers see the optional fields on every entry.
 */
export type MenuOption = {
  /**
   * In React Native, `require` of an image yields a number that stands for the asset.
   */
  icon: number;
  label: string;
  description?: string;
  /**
   * `Orders` and `FAQ` are named apart from the home routes because the navigation treats them as
   * tabs.
   */
  route: keyof HomeRoutes | 'Orders' | 'FAQ';
  params?: object;
  /** Shown as a badge on the icon if it is more than 0. */
  count?: number;
  isFor: (user: MenuUser) => boolean;
};

/**
 * Despite its name it tests nothing but the company flag.
 */
const employees = ({ hasCompany }: MenuUser) => hasCompany;
const everybody = () => true;

/** The entries that this user sees, in their order. */
export const menuOptions = (user: MenuUser, orders: number) =>
  (
    [
      {
        icon: icons.pedidos,
        label: 'Meus pedidos',
        description: 'Veja seus pedidos aqui',
        route: 'Orders',
        params: { screen: 'UserMyPurchases' },
        count: orders,
        isFor: employees,
      },
      {
        icon: icons.card,
        label: 'Pagamento',
        description: 'Minhas formas de pagamento',
        route: 'MyCards',
        params: { at_menu: true },
        isFor: employees,
      },
      {
        icon: icons.coupon_menu,
        label: 'Cupons',
        description: 'Meus cupons',
        route: 'Coupons',
        params: { at_menu: true },
        isFor: employees,
      },
      {
        icon: icons.bag,
        label: 'Meus alertas',
        description: 'Seja lembrado de tomar seus remédios',
        route: 'MyTreatments',
        isFor: employees,
      },
      {
        icon: icons.my_benefit,
        label: 'Visualizar familiares',
        route: 'MyDependents',
        params: { at_menu: true },
        // All three must hold. With a company, a family benefit and `isDependent` set, the result
        // is true && true && false, so the entry is hidden: being a dependent outweighs being a
        // holder.
        isFor: ({ hasCompany, isFamilyHolder, isDependent }) => hasCompany && isFamilyHolder && !isDependent,
      },
      { icon: icons.favorites, label: 'Meus favoritos', route: 'MyFavorites', isFor: employees },
      {
        icon: icons.hearth,
        label: 'Informações de Saúde',
        route: 'HealthInfoB2B',
        params: { create_account: false },
        isFor: everybody,
      },
      { icon: icons.help, label: 'Ajuda', route: 'FAQ', isFor: employees },
      { icon: icons.ignition, label: 'Configurações', route: 'MySettings', isFor: everybody },
    ] satisfies MenuOption[] as MenuOption[]
  ).filter(({ isFor }) => isFor(user));
