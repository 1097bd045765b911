import { useEffect, useEffectEvent, useState } from 'react';
import { fetchClubPartners, fetchClubRegions } from '../../../services/club';
import { tellReason } from '../../../services/replies';
import { useAppDispatch } from '../../../store';
import { Creators } from '../../../store/saluClube';
import type { ClubCityOption, ClubPartner, ClubRegion, ClubStateOption } from '../../../types/club';
import { useNavigation } from '../../../utils/useNavigation';
import { useClubPlace } from '../useClubPlace';
import { createStateList, getCurrentCityList } from './regions';

/** The partners at the club's place, and the places that have any. */
export function useClubBenefits() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { uf, cityId, selectedLocation } = useClubPlace();
  const [partnerData, setPartnerData] = useState<ClubPartner[]>([]);
  const [loading, setLoading] = useState(true);
  const [regions, setRegions] = useState<ClubRegion[]>([]);
  const [loadingState, setLoadingState] = useState(true);
  const { my_uf: currState, my_city: cityObj } = selectedLocation;

  const getPartnersConfig = async () => {
    setLoading(true);
    try {
      setPartnerData(await fetchClubPartners({ uf, cityId }));
    } catch {
      // The partners stay as they were; the place can be chosen and asked for again.
    }
    setLoading(false);
  };
  const getState = async () => {
    try {
      setRegions(await fetchClubRegions());
    } catch (cause) {
      tellReason(cause, 'Houve um erro ao listar os Estados disponíveis');
    }
    setLoadingState(false);
  };
  const open = useEffectEvent(() => {
    getPartnersConfig();
    getState();
  });
  useEffect(() => open(), []);

  return {
    partnerData,
    loading,
    getPartnersConfig,
    loadingState,
    stateList: createStateList(regions),
    citiesList: getCurrentCityList(regions, currState),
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
