/*
 * Turns the flat list of regions, with one entry per city, into the options of the state and city
 * fields.
 */
import type { ClubCityOption, ClubRegion, ClubStateOption } from '../../../types/club';

/** Each state once, in the service's order. */
export const createStateList = (regions: ClubRegion[]): ClubStateOption[] =>
  [...new Set(regions.map(({ uf }) => uf))].map(value => ({ value }));

/**
 * The list is empty while no state is chosen.
 */
export const getCurrentCityList = (regions: ClubRegion[], state: ClubStateOption | null): ClubCityOption[] =>
  regions
    .filter(({ uf }) => uf === state?.value)
    .map(({ cityId, cityName }) => ({ value: cityId, name: cityName }));
