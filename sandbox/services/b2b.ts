import { searchCompanies } from '../accounts';
import { addDependent, deleteDependent, listDependents } from '../family';
import type { Route } from '../routes';

/** Companies' employees and dependents. */
export const b2b: Route[] = [
  ['GET', '/companies/companies-search', searchCompanies],
  ['GET', '/employees/list-dependent/:user', listDependents],
  ['POST', '/employees/post-dependent', addDependent],
  ['DELETE', '/employees/delete-dependent/:id', deleteDependent],
];
