/*
 * Ties each route name to the component that draws it, in one table that both exported functions
 * read. Most entries go through `screen`, which puts off the import until the screen is first
 * drawn or its `load` is called. Stacks take components from the table while they render, and code
 * that expects a screen to be opened soon can ask for its `load` ahead of time. The string beside
 * each import is the name of an export, not of the route: the route Success draws the export
 * Succes, and SearchTreatment and UserMyDrugsItems draw the same export of one module.
 */
import type { ComponentType } from 'react';
import { Login } from '../features/session/signIn/Login';
import { SignIn } from '../features/session/signIn/SignIn';
import type { InnerTabRoutes, RouteName, ScreenProps } from '../types/navigation';
import { screen } from './lazyScreen';

/** Navigators and the home are imported by the stack that holds them. */
type HeldByStacks =
  | keyof InnerTabRoutes
  | 'Home'
  | 'RefundStack'
  | 'SpecialProducts'
  | 'Tabs'
  | 'Main'
  | 'Search'
  | 'Orders'
  | 'Cart'
  | 'CompoundedMedication';

/**
 * The mapped type of the `screens` table demands an entry for each of these names. A route added
 * to RouteName therefore stops the table from compiling until it gets a screen there or is listed
 * in HeldByStacks. For example, 'Card' stays in this type and needs its line, while 'Home' is
 * taken out and an entry for it would be rejected as an unknown key. Exclude ignores names that
 * RouteName doesn't have, so a name that stays in HeldByStacks after its route is gone raises no
 * error.
 */
export type ScreenName = Exclude<RouteName, HeldByStacks>;

/** The screen of each route, one line each. */
const screens: { [Name in ScreenName]: ComponentType<ScreenProps<Name>> & { load?: () => Promise<void> } } = {
  // These two come with the application: fetched on their own, they would show half a second later.
  Login,
  SignIn,
  ForgotPassword: screen(() => import('../features/session/signIn/ForgotPassword'), 'ForgotPassword'),
  ChangePassword: screen(() => import('../features/session/signIn/ChangePassword'), 'ChangePassword'),
  SelectCompany: screen(() => import('../features/session/signIn/SelectCompany'), 'SelectCompany'),
  CreateAccount: screen(() => import('../features/session/createAccount/CreateAccount'), 'CreateAccount'),
  CpfOrCode: screen(() => import('../features/session/createAccount/CpfOrCode'), 'CpfOrCode'),
  B2C: screen(() => import('../features/session/onboarding/B2C'), 'B2C'),
  ActivateBenefit: screen(() => import('../features/session/onboarding/ActivateBenefit'), 'ActivateBenefit'),
  ChooseLocation: screen(() => import('../features/places/ChooseLocation'), 'ChooseLocation'),
  MyCards: screen(() => import('../features/payment/MyCards'), 'MyCards'),
  TimeoutErrorScreen: screen(() => import('../features/home/TimeoutErrorScreen'), 'TimeoutErrorScreen'),
  SaluClubMain: screen(() => import('../features/club/SaluClubMain'), 'SaluClubMain'),
  SaluClubDetail: screen(() => import('../features/club/partner/SaluClubDetail'), 'SaluClubDetail'),
  SaluClubTerms: screen(() => import('../features/club/terms/SaluClubTerms'), 'SaluClubTerms'),
  Invitation: screen(() => import('../features/referrals/Invitation'), 'Invitation'),
  SaluClubForm: screen(() => import('../features/club/signUp/SaluClubForm'), 'SaluClubForm'),
  SaluClubCart: screen(() => import('../features/club/checkout/SaluClubCart'), 'SaluClubCart'),
  Coupons: screen(() => import('../features/coupons/Coupons'), 'Coupons'),
  UserMyDrugsItems: screen(() => import('../features/products/search/UserMyDrugsItems'), 'UserMyDrugsItems'),
  Scanner: screen(() => import('../features/products/scanner/Scanner'), 'Scanner'),
  MySearch: screen(() => import('../features/products/saved/MySearch'), 'MySearch'),
  MyFavorites: screen(() => import('../features/products/saved/MyFavorites'), 'MyFavorites'),
  SearchTreatment: screen(() => import('../features/products/search/UserMyDrugsItems'), 'UserMyDrugsItems'),
  SpecialProductsList: screen(
    () => import('../features/treatments/SpecialProductList'),
    'SpecialProductList',
  ),
  SpecialProductDetail: screen(
    () => import('../features/treatments/SpecialProductDetail'),
    'SpecialProductDetail',
  ),
  SpecialProductForm: screen(
    () => import('../features/treatments/SpecialProductsForm'),
    'SpecialProductsForm',
  ),
  Exams: screen(() => import('../features/bookings/offers/Exams'), 'Exams'),
  ExamDetails: screen(() => import('../features/bookings/offers/ExamDetails'), 'ExamDetails'),
  Vaccines: screen(() => import('../features/bookings/offers/Vaccines'), 'Vaccines'),
  VaccineDetails: screen(() => import('../features/bookings/offers/VaccineDetails'), 'VaccineDetails'),
  Feeds: screen(() => import('../features/documents/Feeds'), 'Feeds'),
  MedicineBottle: screen(() => import('../features/documents/MedicineBootle'), 'MedicineBootle'),
  UserMyPurchases: screen(() => import('../features/orders/UserMyPurchases'), 'UserMyPurchases'),
  MyManipulatedPurchases: screen(
    () => import('../features/orders/MyManipulatedPurchases'),
    'MyManipulatedPurchases',
  ),
  UserDrugstorsStatus: screen(() => import('../features/orders/UserDrugstorsStatus'), 'UserDrugstorsStatus'),
  LockerInstructions: screen(
    () => import('../features/orders/locker/LockerInstructions'),
    'LockerInstructions',
  ),
  TrackingCode: screen(() => import('../features/orders/tracking/TrackingCode'), 'TrackingCode'),
  Chat: screen(() => import('../features/orders/chat/Chat'), 'Chat'),
  PharmacyEvaluation: screen(
    () => import('../features/orders/evaluation/PharmacyEvaluation'),
    'PharmacyEvaluation',
  ),
  Negotiation: screen(() => import('../features/orders/changes/Negotiation'), 'Negotiation'),
  CompoundedPartners: screen(
    () => import('../features/orders/compounded/CompoundedPartners'),
    'CompoundedPartners',
  ),
  CompoundedMedicationDescription: screen(
    () => import('../features/orders/compounded/CompoundedMedication'),
    'CompoundedMedication',
  ),
  PrescriptionCompoundedMedication: screen(
    () => import('../features/orders/compounded/PrescriptionCompoundedMedication'),
    'PrescriptionCompoundedMedication',
  ),
  Card: screen(() => import('../features/cart/Card'), 'Card'),
  Terms: screen(() => import('../features/documents/Terms'), 'Terms'),
  Description: screen(() => import('../features/products/productPage/Description'), 'Description'),
  UserGenericDrugsItems: screen(
    () => import('../features/products/generics/UserGenericDrugsItems'),
    'UserGenericDrugsItems',
  ),
  GenericMedicines: screen(
    () => import('../features/products/generics/GenericMedicines'),
    'GenericMedicines',
  ),
  Manufacturer: screen(() => import('../features/products/generics/Manufacturer'), 'Manufacturer'),
  Compare: screen(() => import('../features/products/comparison/Compare'), 'Compare'),
  UserMenus: screen(() => import('../features/account/menu/UserMenus'), 'UserMenus'),
  Sorry: screen(() => import('../features/account/menu/Sorry'), 'Sorry'),
  Success: screen(() => import('../features/account/menu/Succes'), 'Succes'),
  MyProfile: screen(() => import('../features/account/profile/MyProfile'), 'MyProfile'),
  MySettings: screen(() => import('../features/account/settings/MySettings'), 'MySettings'),
  MyDependents: screen(() => import('../features/account/family/MyDependents'), 'MyDependents'),
  AddDependent: screen(() => import('../features/account/family/AddDependent'), 'AddDependent'),
  FAQ: screen(() => import('../features/account/help/FAQ'), 'FAQ'),
  ScheduledPurchases: screen(
    () => import('../features/account/scheduled/ScheduledPurchases'),
    'ScheduledPurchases',
  ),
  HealthInfoB2B: screen(() => import('../features/account/health/HealthInfoB2B'), 'HealthInfoB2B'),
  SubsDrgustore: screen(() => import('../features/benefits/partnerStores/SubsDrgustore'), 'SubsDrgustore'),
  HowItWorks: screen(() => import('../features/benefits/information/HowItWorks'), 'HowItWorks'),
  Benefits: screen(() => import('../features/benefits/information/Benefits'), 'Benefits'),
  Signature: screen(() => import('../features/benefits/information/Signature'), 'Signature'),
  SubsidyHowItWorks: screen(
    () => import('../features/benefits/howItWorks/SubsidyHowItWorks'),
    'SubsidyHowItWorks',
  ),
  HowPayrollDiscountWorks: screen(
    () => import('../features/benefits/howItWorks/HowPayrollDiscountWorks'),
    'HowPayrollDiscountWorks',
  ),
  AnvisaInfo: screen(() => import('../features/benefits/howItWorks/AnvisaInfo'), 'AnvisaInfo'),
  Collaborator: screen(() => import('../features/benefits/employeeSubscription/UserContact'), 'UserContact'),
  SubsidyRefund: screen(() => import('../features/benefits/otherChannels/SubsidyRefund'), 'SubsidyRefund'),
  SubsidyMain: screen(() => import('../features/benefits/wallet/SubsidyMain'), 'SubsidyMain'),
  SubsidyRequestHistory: screen(
    () => import('../features/benefits/wallet/SubsidyRequestHistory'),
    'SubsidyRequestHistory',
  ),
  SubsidyDetails: screen(() => import('../features/benefits/request/SubsidyDetails'), 'SubsidyDetails'),
  BuyOnStoreInfo: screen(() => import('../features/benefits/pharmacy/BuyOnStoreInfo'), 'BuyOnStoreInfo'),
  BuyOnStoreSelectUser: screen(
    () => import('../features/benefits/pharmacy/BuyOnStoreSelectUser'),
    'BuyOnStoreSelectUser',
  ),
  BuyOnStoreSendPrescription: screen(
    () => import('../features/benefits/pharmacy/BuyOnStoreSendPrescription'),
    'BuyOnStoreSendPrescription',
  ),
  BuyOnStoreReadPixQRCode: screen(
    () => import('../features/benefits/pharmacy/BuyOnStoreReadPixQRCode'),
    'BuyOnStoreReadPixQRCode',
  ),
  BuyOnStoreConfirmPixTransaction: screen(
    () => import('../features/benefits/pharmacy/BuyOnStoreConfirmPixTransaction'),
    'BuyOnStoreConfirmPixTransaction',
  ),
  BuyOnStoreSendReceipt: screen(
    () => import('../features/benefits/pharmacy/BuyOnStoreSendReceipt'),
    'BuyOnStoreSendReceipt',
  ),
  EspecialityChoose: screen(
    () => import('../features/bookings/consultations/EspecialityChoose'),
    'EspecialityChoose',
  ),
  Appointments: screen(() => import('../features/bookings/consultations/Appointments'), 'Appointments'),
  Telemedicine: screen(() => import('../features/bookings/telemedicine/Telemedicine'), 'Telemedicine'),
  MyTreatments: screen(() => import('../features/reminders/list/MyTreatments'), 'MyTreatments'),
  NewTreatment: screen(() => import('../features/reminders/compose/NewTreatment'), 'NewTreatment'),
  MyTreatment: screen(() => import('../features/reminders/review/MyTreatment'), 'MyTreatment'),
  AlarmScreen: screen(() => import('../features/reminders/AlarmScreen'), 'AlarmScreen'),
  Wallet: screen(() => import('../features/benefits/memberCard/Wallet'), 'Wallet'),
  SelectRefundUser: screen(
    () => import('../features/benefits/reimbursement/SelectRefundUser'),
    'SelectRefundUser',
  ),
  RefundReadRecept: screen(
    () => import('../features/benefits/reimbursement/RefundReadRecept'),
    'RefundReadRecept',
  ),
  AttachmentsScreen: screen(
    () => import('../features/benefits/reimbursement/AttachmentsScreen'),
    'AttachmentsScreen',
  ),
  ExamAppointments: screen(() => import('../features/bookings/booked/ExamAppointments'), 'ExamAppointments'),
  VaccineAppointments: screen(
    () => import('../features/bookings/booked/VaccineAppointments'),
    'VaccineAppointments',
  ),
  BankForm: screen(() => import('../features/benefits/reimbursement/BankForm'), 'BankForm'),
};

/**
 * Each entry is typed with the props of its own route, so a lookup by a name known only at run
 * time gives a union of components that no single set of props fits. The cast ends that, and with
 * it the compiler's check of what the screen is given: the navigator has to pass `navigation` and
 * `route`. Repeated calls with one name return the same component object. Stacks call this on
 * every render, and a component created anew each time would make React unmount the open screen
 * and lose its state.
 */
export const screenOf = (name: ScreenName) => screens[name] as ComponentType<object>;

/** Fetches a screen's code before it is opened. */
export const fetchScreen = (name: ScreenName) => screens[name].load?.();
