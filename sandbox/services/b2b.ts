import { searchCompanies } from '../accounts';
import type { Route } from '../routes';

/** Companies' employees and dependents. */
export const b2b: Route[] = [['GET', '/companies/companies-search', searchCompanies]];
