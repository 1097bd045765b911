/*
 * Describes the stack of the home tab: which routes it has, what header each gets, and which
 * components it hands to `AppStack` itself. `AppStack` looks up the remaining names with
 * `screenOf`. A route therefore needs an entry in the table, and one in `screens` only if the
 * lookup can't serve it.
 */
import { AppHeader } from '../components/headers/AppHeader';
import { Home } from '../features/home/Home';
import type { HomeRoutes, ScreenProps } from '../types/navigation';
import { AppStack, noHeader, type RouteTable, standard } from './AppStack';
import { fetchNearScreens } from './fetchNearScreens';
import { screen } from './lazyScreen';
import { SpecialProducts } from './SpecialProducts';
import { userMenuRoutes } from './userMenuRoutes';

/**
 * `Home` has to stay first, because the stack opens with its first route. `RefundStack` and
 * `SpecialProducts` are stacks with headers of their own, so `noHeader` keeps a second one from
 * showing above them. An entry below the `userMenuRoutes` spread replaces one of the same name in
 * it; an entry above is replaced by it.
 */
export const homeRoutes: RouteTable<keyof HomeRoutes> = {
  Home: noHeader,
  TimeoutErrorScreen: noHeader,
  SaluClubMain: standard,
  SaluClubDetail: standard,
  SaluClubTerms: standard,
  SaluClubForm: standard,
  Appointments: standard,
  EspecialityChoose: standard,
  Exams: standard,
  ExamDetails: standard,
  ExamAppointments: standard,
  Vaccines: standard,
  VaccineDetails: standard,
  VaccineAppointments: standard,
  Feeds: { title: 'Página da web' },
  Telemedicine: standard,
  MySearch: standard,
  MyFavorites: standard,
  Coupons: { title: 'Cupons' },
  PharmacyEvaluation: standard,
  Collaborator: standard,
  MyDependents: standard,
  AddDependent: standard,
  MyTreatments: standard,
  NewTreatment: standard,
  MyTreatment: standard,
  MyCards: noHeader,
  ScheduledPurchases: standard,
  Invitation: standard,
  SearchTreatment: noHeader,
  UserGenericDrugsItems: standard,
  SubsidyMain: { header: () => <AppHeader back customText="Minha Carteira" /> },
  SubsidyDetails: standard,
  SubsidyHowItWorks: standard,
  HowPayrollDiscountWorks: standard,
  SubsidyRequestHistory: standard,
  AnvisaInfo: standard,
  BuyOnStoreInfo: standard,
  BuyOnStoreSelectUser: standard,
  BuyOnStoreSendPrescription: standard,
  BuyOnStoreReadPixQRCode: standard,
  BuyOnStoreConfirmPixTransaction: standard,
  BuyOnStoreSendReceipt: standard,
  RefundStack: noHeader,
  Wallet: standard,
  SubsDrgustore: standard,
  HowItWorks: standard,
  Benefits: standard,
  Signature: standard,
  ...userMenuRoutes,
  Scanner: standard,
  Description: standard,
  GenericMedicines: standard,
  Manufacturer: standard,
  MedicineBottle: standard,
  SubsidyRefund: standard,
  MyManipulatedPurchases: { header: () => <AppHeader back customText="Pedidos manipulados" /> },
  SpecialProducts: noHeader,
  UserDrugstorsStatus: standard,
};

/**
 * Built once, outside any component: a wrapper such as `Home` made anew at each render would be a
 * new component type to React, which would remount the screen and lose its state.
 */
const screens = {
  // The home comes with the tabs, in one file.
  Home: (props: ScreenProps<'Home'>) => <Home {...props} onShown={fetchNearScreens} />,
  RefundStack: screen(() => import('./RefundStack'), 'RefundStack'),
  SpecialProducts,
};

export const HomeStack = () => <AppStack routes={homeRoutes} screens={screens} />;
