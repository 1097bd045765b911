import { useCallback, useEffect } from 'react';
import { fetchClubPartners, fetchClubRegions } from '../../../services/club';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../store';
import { Creators } from '../../../store/saluClube';
import type { ClubCityOption, ClubPartner, ClubStateOption } from '../../../types/club';
import { useLoad } from '../../../utils/useLoad';
import { useNavigation } from '../../../utils/useNavigation';
import { usePlaceChosen } from '../../places/shared/usePlaceChoice';
import { resolveClubLocation } from '../place';
import { useTellFailure } from '../useTellFailure';
import { createStateList, getCurrentCityList } from './regions';

/** The partners at the chosen place, and the places that have partners. */
export function useClubBenefits() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { my_uf: currState, my_city: cityObj } = useAppSelector(state => state.saluClube);
  const partners = useLoad(() => {
    // Read from the store, because the chosen city may have been cleared since the last render.
    const { persistedCart, saluClube } = getState();
    return fetchClubPartners(resolveClubLocation(persistedCart.delivery, saluClube));
  });
  const clearCity = useCallback(() => void dispatch(Creators.resetSaluClub()), [dispatch]);
  usePlaceChosen(() => {
    clearCity();
    partners.reload();
  });
  // Cleared on leaving, because on opening it would be too late: the home opens a partner's plans together with this page.
  useEffect(() => clearCity, [clearCity]);
  const regions = useLoad(fetchClubRegions);
  useTellFailure(regions.cause, 'Houve um erro ao listar os Estados disponíveis');

  return {
    partnerData: partners.value ?? [],
    loading: partners.isLoading,
    /** True if the partners could not be loaded. */
    hasFailed: partners.hasFailed && !partners.value,
    getPartnersConfig: partners.reload,
    loadingState: regions.isLoading,
    /** Loads the places again; undefined unless they could not be loaded. */
    retryState: regions.hasFailed ? regions.reload : undefined,
    stateList: createStateList(regions.value ?? []),
    citiesList: getCurrentCityList(regions.value ?? [], currState),
    currState,
    cityObj,
    setCurrState: (state: ClubStateOption) => {
      dispatch(Creators.setSaluClubCity(null));
      dispatch(Creators.setSaluClubUF(state));
    },
    setCityObj: (city: ClubCityOption) => dispatch(Creators.setSaluClubCity(city)),
    onPressDetail: (item: ClubPartner) => navigation.navigate('SaluClubDetail', { item }),
  };
}
