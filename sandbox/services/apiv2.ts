/*
 * Maps methods and paths of one service to the handlers that answer them. Each entry is a method,
 * a path below the service's prefix and a handler, which receives the state and the request; a
 * segment such as ":id" stands for a value that reaches the handler in `params`. Calls like
 * `book('exam')` run once, when the table is built, and return the handler for that kind, so exams
 * and vaccines share their code. Entries with a bare `success()` accept a request without reading
 * it or changing the state.
 */
import {
  confirmEmailChange,
  eraseAccount,
  findEmployee,
  findIndication,
  listActivationCompanies,
  requestEmailChange,
} from '../accounts';
import { listProfessionals, listSpecialities } from '../consultations';
import { listActiveCoupons } from '../coupons';
import { listSections } from '../delivery';
import { readHealth, readWallet, saveHealth } from '../health';
import { book, cancelBooking, listBookings, shareResult } from '../healthBookings';
import { listHealthItems, listOffers } from '../healthOffers';
import { confirmPhone, findLockerOrder, listBanners } from '../home';
import * as payments from '../orderPayments';
import { findParcel } from '../postalTracking';
import { listPrescriptions, removePrescription, saveBuyer } from '../prescriptions';
import { listQuotes } from '../quotes';
import { type Route, success } from '../routes';
import { listFavorites, switchFavorite } from '../savedProducts';
import { cancelSchedule, changeScheduleCard, listSchedules } from '../scheduledPurchases';
import { eraseSearches, listAisles, reportMissingProduct, searchWithoutCompany } from '../search';
import { openRoom } from '../telemedicine';
import { acceptTerm, listTerms, readBlockNotice } from '../terms';
import { listTreatments, removeTreatment, saveTreatment } from '../treatments';

/** Newer user, partner and error services. */
export const apiv2: Route[] = [
  ['POST', '/error', () => success()],

  ['GET', '/users', listTerms],
  ['GET', '/users/health', readHealth],
  ['POST', '/users/health', saveHealth],
  ['GET', '/users/wallet', readWallet],
  ['GET', '/users/scheduled-purchases', listSchedules],
  ['DELETE', '/users/scheduled-purchase', cancelSchedule],
  ['PUT', '/users/scheduled-purchase-credit-card', changeScheduleCard],
  ['DELETE', '/users/:id', eraseAccount],
  ['POST', '/users/accept-term', acceptTerm],
  ['POST', '/users/user-block-message', readBlockNotice],
  ['GET', '/users/user-company', findEmployee],
  ['POST', '/users/alter-email-request', requestEmailChange],
  ['POST', '/users/alter-email-confirm', confirmEmailChange],
  ['POST', '/users/user-log', () => success()],
  ['POST', '/users/company-lead-v2', () => success()],
  ['POST', '/users/user-activation-lead', () => success()],
  ['POST', '/users/phone', confirmPhone],
  ['GET', '/types/companies-activation-type', listActivationCompanies],
  ['GET', '/types/activation-types', () => success(activationTypes)],

  ['GET', '/products', searchWithoutCompany],
  ['GET', '/products/group-categories', listAisles],
  ['DELETE', '/products/search-historic', eraseSearches],
  ['POST', '/users/product-not-found', reportMissingProduct],
  ['POST', '/users/supplier-lead', () => success()],
  ['GET', '/favorites', listFavorites],
  ['POST', '/favorites', switchFavorite],

  ['GET', '/partner-v2/order-payment-info', payments.findPayment],
  ['GET', '/users/order-info', payments.findUsedCard],
  ['PUT', '/partner-v2/change-order-tp-payment', payments.changePayment],
  ['PUT', '/users/order-credit-card', payments.changeCard],
  ['PUT', '/partner-v2/change-order-tp-other-payment', payments.changeFeePayment],
  ['PUT', '/partner-v2/other-payment-credit-card', payments.changeFeeCard],
  ['GET', '/users/get-budget-request', listQuotes],

  ['GET', '/partner-v2/sections', listSections],
  ['GET', '/partner-v2/user-banners', listBanners],
  ['GET', '/partner-v2/correios-rastreio', findParcel],
  ['POST', '/partner/healthprofessional/evaluation', () => success()],
  ['GET', '/suppliers/request-on-locker', findLockerOrder],
  ['GET', '/treatments', listTreatments],
  ['POST', '/treatments', saveTreatment],
  ['DELETE', '/treatments', removeTreatment],
  ['POST', '/treatments-control/treatments-control', () => success()],
  ['GET', '/prescriptions', listPrescriptions],
  ['DELETE', '/prescriptions/exclude-prescription', removePrescription],
  ['POST', '/prescriptions/buyer', saveBuyer],
  ['GET', '/partner/healthcare-specialties', listSpecialities],
  ['GET', '/partner/health-professionals-schedule', listProfessionals],
  ['POST', '/partner/schedule-appointment', book('appointment')],
  ['GET', '/partner/exams-group', listHealthItems('exam')],
  ['GET', '/partner/exams-schedule', listOffers('exam')],
  ['GET', '/partner/exam-schedule-appointment', listBookings('exam')],
  ['POST', '/partner/exam-schedule-appointment', book('exam')],
  ['DELETE', '/partner/exam-schedule-appointment', cancelBooking('exam')],
  ['GET', '/users/exam-result-share-url', shareResult('exam')],
  ['GET', '/partner-v2/vaccines-group', listHealthItems('vaccine')],
  ['GET', '/partner-v2/vaccines-schedule', listOffers('vaccine')],
  ['GET', '/partner-v2/vaccine-schedule-appointment', listBookings('vaccine')],
  ['POST', '/partner-v2/vaccine-schedule-appointment', book('vaccine')],
  ['DELETE', '/partner-v2/vaccine-schedule-appointment', cancelBooking('vaccine')],
  ['GET', '/users/vaccine-result-share-url', shareResult('vaccine')],
  ['POST', '/telemedicines/generate-access', openRoom],
  ['GET', '/coupons/active/:user/:destination/1', listActiveCoupons],
  ['GET', '/coupons/recommendation-info', findIndication],
];

/**
 * Declared after the table that uses it, which works only because the route reads it inside a
 * function, once a request arrives and the module has finished loading. Used directly in the
 * table, as in `success(activationTypes)` without the arrow function, it would throw a
 * ReferenceError while loading. The list is a constant of the module and not part of the state
 * given to handlers, so every request gets the same array: code that changed it would change later
 * answers too, and seeding a new state would not bring the old entries back.
 */
const activationTypes = [
  { id: 1, ds_integration_type: 'CPF' },
  { id: 2, ds_integration_type: 'Código da empresa' },
];
