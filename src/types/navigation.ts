import {
  type NavigationProp,
  type RouteProp,
  useNavigation as useLibraryNavigation,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { CompanyActivationType, CompanyOffer } from './company';

/** Parameters whose fields the screen's own module hasn't described yet. */
// biome-ignore lint/suspicious/noExplicitAny: sharpened by whoever writes the screen
type Open = Record<string, any> | undefined;

/** A navigator's own parameters: which of its screens to show, with `initial` false above its first one. */
type Inner<Names extends RouteName> =
  { [Name in Names]: { screen: Name; params?: RouteParams[Name]; initial?: boolean } }[Names] | undefined;

export type LoginRoutes = {
  Login: undefined;
  CpfOrCode: CreateAccountParams;
  CreateAccount: CreateAccountParams;
  SignIn: undefined;
  ForgotPassword: undefined;
  Terms: Open;
  MedicineBottle: DocumentParams;
  ActivateBenefit: { preB2B?: CompanyOffer } | undefined;
  ChangePassword: { currentPass?: boolean } | undefined;
  SelectCompany: SelectCompanyParams;
};

/** `nm` and `em`: name and e-mail of an account that another provider's sign-in has just created. */
export type SelectCompanyParams =
  { social?: 'business' | 'google' | 'apple'; nm?: string; em?: string; type_id?: number } | undefined;

/** `em` says that the account exists already, made by another provider's sign-in, and only lacks its data. */
export type CreateAccountParams =
  (NonNullable<SelectCompanyParams> & { company?: CompanyActivationType }) | undefined;

/** `medicine.bl` is the address of the PDF, `medicine.nm` its title; `term` shows no product picture. */
export type DocumentParams = {
  // biome-ignore lint/suspicious/noExplicitAny: product pages hand over their whole record
  medicine: { nm?: string; bl?: string; [field: string]: any };
  term?: boolean;
  share?: string;
  text?: string;
};

export type UserMenuRoutes = {
  UserMenus: undefined;
  MyProfile: { notCpf?: boolean } | undefined;
  ChangePassword: { currentPass?: boolean } | undefined;
  Sorry: undefined;
  Success: Open;
  MySettings: undefined;
  HealthInfoB2B: { create_account?: boolean } | undefined;
};

export type OnboardingRoutes = UserMenuRoutes & { B2C: undefined; MedicineBottle: DocumentParams };

export type AddressRoutes = { ChooseLocation: undefined };
export type AlarmRoutes = { AlarmScreen: undefined };

export type HomeRoutes = UserMenuRoutes & {
  Home: undefined;
  TimeoutErrorScreen: undefined;
  SaluClubMain: Open;
  SaluClubDetail: Open;
  SaluClubTerms: Open;
  SaluClubForm: Open;
  Appointments: Open;
  EspecialityChoose: undefined;
  Exams: undefined;
  ExamDetails: { exam_id: number };
  ExamAppointments: undefined;
  Vaccines: undefined;
  VaccineDetails: { vaccine_id: number };
  VaccineAppointments: undefined;
  Feeds: Open;
  Telemedicine: undefined;
  MySearch: undefined;
  MyFavorites: undefined;
  Coupons: undefined;
  PharmacyEvaluation: Open;
  Collaborator: undefined;
  MyDependents: undefined;
  AddDependent: Open;
  MyTreatments: undefined;
  NewTreatment: Open;
  MyTreatment: Open;
  MyCards: Open;
  ScheduledPurchases: undefined;
  Invitation: Open;
  SearchTreatment: Open;
  SubsidyMain: Open;
  SubsidyDetails: Open;
  SubsidyHowItWorks: undefined;
  HowPayrollDiscountWorks: undefined;
  SubsidyRequestHistory: Open;
  AnvisaInfo: undefined;
  BuyOnStoreInfo: undefined;
  BuyOnStoreSelectUser: undefined;
  BuyOnStoreSendPrescription: Open;
  BuyOnStoreReadPixQRCode: Open;
  BuyOnStoreConfirmPixTransaction: Open;
  BuyOnStoreSendReceipt: Open;
  RefundStack: undefined;
  Wallet: undefined;
  SubsDrgustore: undefined;
  HowItWorks: undefined;
  Benefits: undefined;
  Signature: Open;
  Scanner: Open;
  Description: Open;
  GenericMedicines: Open;
  Manufacturer: Open;
  MedicineBottle: DocumentParams;
  SubsidyRefund: undefined;
  /** `hasCompounded`: compounded medicines can be brought to the delivery place. */
  MyManipulatedPurchases: { hasCompounded: boolean };
  SpecialProducts: Open;
  UserDrugstorsStatus: Open;
};

export type ProductsRoutes = {
  UserMyDrugsItems: Open;
  Scanner: Open;
  Description: Open;
  GenericMedicines: Open;
  Manufacturer: Open;
  UserMenus: undefined;
  MedicineBottle: DocumentParams;
  UserGenericDrugsItems: Open;
};

export type OrdersRoutes = {
  UserMyPurchases: Open;
  UserDrugstorsStatus: Open;
  Negotiation: Open;
  CompoundedPartners: Open;
  TrackingCode: Open;
  LockerInstructions: Open;
  Feeds: Open;
  Telemedicine: undefined;
  PharmacyEvaluation: Open;
  Chat: Open;
};

export type CartRoutes = { Card: CartParams };
/** `orderNow`: id of an order to buy again. */
export type CartParams = { orderNow?: number } | undefined;

export type CompoundedRoutes = {
  CompoundedMedicationDescription: undefined;
  PrescriptionCompoundedMedication: undefined;
};

export type RefundRoutes = {
  SelectRefundUser: undefined;
  RefundReadRecept: undefined;
  AttachmentsScreen: undefined;
  BankForm: undefined;
};

/** The area's first route shares its name, "Main", with the home tab. */
export type SpecialProductsRoutes = {
  Main: Open;
  SpecialProductsList: undefined;
  SpecialProductDetail: undefined;
  SpecialProductForm: undefined;
};

/** Top tabs inside a screen: their names can be asked for like any other. */
export type InnerTabRoutes = {
  Categories: undefined;
  MySuscriptions: { name: string; id: number } | undefined;
  SaluClubBenefits: undefined;
  SaluClubSignedPlans: undefined;
};

export type TabRoutes = {
  Main: Open;
  Search: Inner<keyof ProductsRoutes>;
  Orders: Inner<keyof OrdersRoutes>;
  FAQ: undefined;
};

export type SignedInRoutes = {
  Tabs: undefined;
  Cart: CartParams;
  SaluClubCart: Open;
  CompoundedMedication: undefined;
  Compare: Open;
};

/** Every route name with its parameters; a name held by several stacks takes the same ones everywhere. */
export type RouteParams = LoginRoutes &
  OnboardingRoutes &
  AddressRoutes &
  AlarmRoutes &
  HomeRoutes &
  ProductsRoutes &
  OrdersRoutes &
  CartRoutes &
  CompoundedRoutes &
  RefundRoutes &
  SpecialProductsRoutes &
  InnerTabRoutes &
  TabRoutes &
  SignedInRoutes;

export type RouteName = keyof RouteParams;

type Arguments<Name extends string> = Name extends RouteName
  ? undefined extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
  : // A name known only at run time (a server's link); a misspelt literal is refused.
    string extends Name
    ? [params?: object]
    : never;

type StackNavigation = NativeStackNavigationProp<RouteParams>;

export type AppNavigation = Omit<StackNavigation, 'navigate' | 'push' | 'replace' | 'getParent'> & {
  /** Returns to the route when its stack has it open; a name that no navigator holds changes nothing. */
  navigate<Name extends string>(name: Name, ...params: Arguments<Name>): void;
  push<Name extends string>(name: Name, ...params: Arguments<Name>): void;
  replace<Name extends string>(name: Name, ...params: Arguments<Name>): void;
  getParent(): AppNavigation | undefined;
};

export type ScreenProps<Name extends RouteName> = {
  navigation: AppNavigation;
  route: RouteProp<RouteParams, Name>;
};

export const useNavigation = () =>
  useLibraryNavigation<NavigationProp<RouteParams>>() as unknown as AppNavigation;
