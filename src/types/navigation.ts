import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PixTransaction, RequestRow } from './benefits';
import type { BookingHelp, HealthItem, ProfessionalDay } from './bookings';
import type { ProductDetail, ProductSummary, ProductTag } from './catalogue';
import type { ClubPartner, ClubPlan, ClubSignature, ClubSignatureDetail } from './club';
import type { ClubSignUpData, SignUp } from './clubSignUp';
import type { CompanyActivationType, CompanyOffer } from './company';
import type { DeliveryType } from './delivery';
import type { LockerDeliveryType } from './lockers';
import type { CancelReason, Order } from './orders';
import type { SpecialProductCategory, TreatmentRecord } from './treatments';
import type { RefundPerson } from './user';
import type { Flag, Numeric } from './values';

/** Parameters whose fields the screen's own module hasn't described yet. */
// biome-ignore lint/suspicious/noExplicitAny: sharpened by whoever writes the screen
type Open = Record<string, any> | undefined;

/** Parameters of a navigator: the inner screen to show. With `initial` false, its first screen lies below that. */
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

/** With `em`, another provider's sign-in has already created the account, which only lacks its data. */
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

/** `medicine`: the presentation's records, of which the first is shown. No parameters: back to the page already open. */
export type ProductParams =
  | {
      medicine: ProductDetail[];
      medicineList?: ProductDetail[];
      partner_id?: Numeric | null;
      request_type_id?: Numeric;
      tags?: ProductTag[];
      /** The product's `st_compra`; if set, the page looks as for a company's employee. */
      fromProm?: Flag;
    }
  | undefined;

/** The amounts are set only if the page opens right after the purchase. */
export type PurchaseParams = {
  purchaseId: Numeric;
  total?: number;
  economy?: number;
  subsidyValue?: number;
  /** The user comes from the locker's instructions, so they don't open by themselves again. */
  isLockerDone?: boolean;
};

/** How an order can be delivered: from a quote (with day and fee), or from the delivery place (with fee and text). */
export type DeliveryMode = { dt_delivery?: string; nu_value?: Numeric } & Pick<
  DeliveryType,
  'id' | 'delivery_id' | 'delivery_fee' | 'ds_delivery_time' | 'no_delivery_group_app'
>;

export type NegotiationParams = {
  purchaseId?: Numeric;
  isManipulate?: boolean;
  isPrescriptionProblem?: boolean;
  deliveryType?: string;
  delivery_modes?: DeliveryMode[];
  prescription_recall_date?: string;
  ds_delivery_date?: string;
  st_prescription_two_steps?: Flag;
  /** For a quote: id of the buyer's order, whose page opens after confirming. */
  parent_request_id?: Numeric;
  onCancel?: (reasons: CancelReason[], note: string) => unknown;
};

/** What is rated: an order ("request"), a health professional ("appointment") or else a reported price. */
export type EvaluationParams =
  | {
      source?: 'request' | 'appointment' | 'sendPrice' | 'SendPrice' | 'Community';
      /** `id` is the order's or the professional's, `iu` the user's. */
      id?: Numeric;
      iu?: Numeric;
      /** The pharmacy's name. */
      locationId?: string;
      locationName?: string;
      professional_name?: string;
      professional_photo?: string;
      /** Number of stars shown as chosen when the page opens. */
      evaluation?: Numeric;
      drug_id?: number;
      communityItem?: { id_preco_avaliacao: number; nome_farmacia: string };
    }
  | undefined;

/**
 * `portability` is a plan that the user wants to exchange for another one of the partner. `postCancelSignature` cancels it
 * with the user's token, and returns whether it is certainly cancelled.
 */
export type ClubPartnerParams = {
  item: ClubPartner;
  portability?: ClubSignatureDetail;
  postCancelSignature?: (withMessages: false, token: string) => Promise<boolean>;
};

export type ClubCartParams = { sendData: ClubSignUpData; item: ClubPlan; signUp: SignUp };

/** A plan for sale, with the partner's `plans` that the sign-up form offers; or a plan that the user has signed. */
export type ClubTermsParams =
  { item: ClubPlan; plans: ClubPlan[]; bought?: false } | { item: ClubSignature; bought: true };

export type UserMenuRoutes = {
  UserMenus: undefined;
  MyProfile: { notCpf?: boolean } | undefined;
  ChangePassword: { currentPass?: boolean } | undefined;
  Sorry: undefined;
  Success: Open;
  MySettings: undefined;
  HealthInfoB2B: { create_account?: boolean } | undefined;
};

export type OnboardingRoutes = UserMenuRoutes & {
  B2C: undefined;
  SelectCompany: SelectCompanyParams;
  CreateAccount: CreateAccountParams;
  MedicineBottle: DocumentParams;
};

/** The search result for a speciality. Without it, the screen lets the user choose a speciality first. */
export type AppointmentsParams =
  ({ days: ProfessionalDay[]; speciality: HealthItem } & BookingHelp) | undefined;

export type AddressRoutes = { ChooseLocation: undefined };
export type AlarmRoutes = { AlarmScreen: undefined };

export type HomeRoutes = UserMenuRoutes & {
  Home: undefined;
  TimeoutErrorScreen: undefined;
  SaluClubMain: Inner<'SaluClubBenefits' | 'SaluClubSignedPlans'>;
  SaluClubDetail: ClubPartnerParams;
  SaluClubTerms: ClubTermsParams;
  SaluClubForm: { item: ClubPlan; plans: ClubPlan[] };
  Appointments: AppointmentsParams;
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
  PharmacyEvaluation: EvaluationParams;
  Collaborator: undefined;
  MyDependents: undefined;
  AddDependent: undefined;
  MyTreatments: undefined;
  NewTreatment: ChosenMedicine | undefined;
  MyTreatment: { treatment: TreatmentRecord; newTreatment?: boolean };
  MyCards: { at_menu?: boolean } | undefined;
  ScheduledPurchases: undefined;
  Invitation: undefined;
  SearchTreatment: { newTreatment?: boolean } | undefined;
  UserGenericDrugsItems: GenericsParams;
  SubsidyMain: Open;
  SubsidyDetails: RequestRow;
  SubsidyHowItWorks: undefined;
  HowPayrollDiscountWorks: undefined;
  SubsidyRequestHistory: undefined;
  AnvisaInfo: undefined;
  BuyOnStoreInfo: undefined;
  BuyOnStoreSelectUser: undefined;
  /** The person who needs the medicine; without it, the user. */
  BuyOnStoreSendPrescription: { employee: RefundPerson } | undefined;
  /** Pays with the subsidy of request `id`, or by payroll deduction. */
  BuyOnStoreReadPixQRCode: { id: number } | { st_only_payroll_discount: 1 };
  /** `id` of the request whose subsidy pays, and the text of the pharmacy's Pix code. */
  BuyOnStoreConfirmPixTransaction: { data: PixTransaction; id?: number; code: string };
  BuyOnStoreSendReceipt: { id: number };
  RefundStack: undefined;
  Wallet: undefined;
  SubsDrgustore: undefined;
  HowItWorks: undefined;
  Benefits: undefined;
  Signature: Open;
  Scanner: undefined;
  Description: ProductParams;
  GenericMedicines: { medicine: ProductDetail; medicines: ProductDetail[]; bestPrice?: Numeric };
  Manufacturer: { manufacturers: ProductDetail[] };
  MedicineBottle: DocumentParams;
  SubsidyRefund: undefined;
  /** `hasCompounded`: compounded medicines can be brought to the delivery place. */
  MyManipulatedPurchases: { hasCompounded: boolean };
  /** `item`: the category to begin with. */
  SpecialProducts: { item?: SpecialProductCategory } | undefined;
  UserDrugstorsStatus: PurchaseParams;
};

/** The product that the user found for a treatment, as the search hands it over. */
export type ChosenMedicine = {
  nm?: string;
  dosage?: string;
  forma?: string;
  medicine_presentation_id?: Numeric;
  medicine_presentation_code?: Numeric;
  treatment?: 1;
};

/** The product whose generics are listed; with `newTreatment` the user chooses one for a treatment. */
export type GenericsParams = (ProductSummary | ProductDetail) & { newTreatment?: boolean };

export type ProductsRoutes = {
  UserMyDrugsItems: Open;
  Scanner: undefined;
  Description: ProductParams;
  GenericMedicines: { medicine: ProductDetail; medicines: ProductDetail[]; bestPrice?: Numeric };
  Manufacturer: { manufacturers: ProductDetail[] };
  UserMenus: undefined;
  MedicineBottle: DocumentParams;
  UserGenericDrugsItems: GenericsParams;
};

export type OrdersRoutes = {
  UserMyPurchases: Partial<PurchaseParams> | undefined;
  UserDrugstorsStatus: PurchaseParams;
  Negotiation: NegotiationParams;
  CompoundedPartners: Order;
  TrackingCode: { trackingCode: string };
  LockerInstructions: { purchaseId: Numeric; deliveryType: LockerDeliveryType };
  Feeds: Open;
  Telemedicine: undefined;
  PharmacyEvaluation: EvaluationParams;
  Chat: { pedidoId: Numeric };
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

/** Top tabs inside a screen; they can be opened by name like any other route. */
export type InnerTabRoutes = {
  Categories: undefined;
  /** Set after an enrolment: the person's name, and the enrolment's id. */
  MySuscriptions: { name?: string | null; id: Numeric } | undefined;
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
  SaluClubCart: ClubCartParams;
  CompoundedMedication: Inner<keyof CompoundedRoutes>;
  Compare: { medicine: ProductDetail[] };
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
  : // Accepts a name known only at run time (from a server's link), but no misspelt literal.
    string extends Name
    ? [params?: object]
    : never;

type StackNavigation = NativeStackNavigationProp<RouteParams>;

export type AppNavigation = Omit<StackNavigation, 'navigate' | 'push' | 'replace' | 'getParent'> & {
  /** Goes back to the route if its stack has it open. A name that no navigator has does nothing. */
  navigate<Name extends string>(name: Name, ...params: Arguments<Name>): void;
  push<Name extends string>(name: Name, ...params: Arguments<Name>): void;
  replace<Name extends string>(name: Name, ...params: Arguments<Name>): void;
  getParent(): AppNavigation | undefined;
};

export type ScreenProps<Name extends RouteName> = {
  navigation: AppNavigation;
  route: RouteProp<RouteParams, Name>;
};
