import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { getItem } from '../../../platform/keyValueStore';
import { fetchPickUpPoints, fetchPositionAddress, fetchSavedAddresses } from '../../../services/addresses';
import { reportError } from '../../../services/errorReport';
import { geoLocation, requestPosition } from '../../../services/position';
import { inSession } from '../../../services/session';
import { useAppSelector } from '../../../store';
import type { PickUpPoint, PositionAddress, SavedAddress } from '../../../types/addresses';
import type { Position } from '../../../types/user';
import { settings } from '../../../utils/settings';
import type { Visit } from '../addressWizard/savedAddress';
import { askLocationPermission } from './askLocationPermission';

/** Extra loading time, so that the pick-up points, which need the position, usually appear together with the addresses. */
const SETTLING_MS = 500;

const report = (name: string) => (cause: Error) => reportError(name, cause);

/** Loads the places to choose from. If the user has just activated a company benefit, chooses a pick-up point itself. */
export function usePlaces({ examId, vaccineId }: Visit, confirmPoint: (point: PickUpPoint) => void) {
  const user = useAppSelector(state => state.user);
  const [addresses, setAddresses] = useState<SavedAddress[]>([]);
  const [points, setPoints] = useState<PickUpPoint[]>([]);
  const [haveAddressesFailed, setAddressesFailed] = useState(false);
  const [havePointsFailed, setPointsFailed] = useState(false);
  const [here, setHere] = useState<PositionAddress>();
  const [isLoading, setLoading] = useState(true);
  const hasAddresses = String(user.admcomp?.[0]?.compid) !== settings.PICKUP_ONLY_COMPANY_ID;

  const loadAddresses = () =>
    fetchSavedAddresses(user.id, examId, vaccineId).then(
      found => {
        setAddresses(found);
        setAddressesFailed(false);
      },
      () => {
        setAddressesFailed(true);
        showAlert('Saluvia', 'Ops! Aparantemente você está sem conexão com a internet');
      },
    );

  const showPoints = async (position?: Position) => {
    const found = await fetchPickUpPoints(user.id, user.ic, position);
    if (position && found[0] && (await getItem('@Saluvia: go_to_health_info'))) confirmPoint(found[0]);
    else setPoints(found);
  };

  /** Asks for the position's permission first, but loads the points even if the user refuses. */
  const loadPoints = async () => {
    if ((await inSession(requestPosition())) === 'authorized') await readPosition();
    else askLocationPermission(readAgain, readAgain);
  };
  const readPosition = async () => {
    const position = await geoLocation().catch(() => undefined);
    if (position) fetchPositionAddress(position).then(setHere, report('Erro ao pesquisar cep'));
    await showPoints(position).then(
      () => setPointsFailed(false),
      (cause: Error) => {
        setPointsFailed(true);
        if (!position) report(cause.name)(cause);
      },
    );
  };
  const readAgain = async () => {
    setLoading(true);
    await readPosition();
    setLoading(false);
  };

  const load = useEffectEvent(async () => {
    loadPoints();
    if (hasAddresses) await loadAddresses();
    setTimeout(() => setLoading(false), SETTLING_MS);
  });
  useEffect(() => {
    load();
  }, []);

  const retry = useEffectEvent(() => {
    if (havePointsFailed) readPosition();
    if (haveAddressesFailed) loadAddresses();
  });
  useEffect(() => {
    const returns = AppState.addEventListener('change', state => state === 'active' && retry());
    return () => returns.remove();
  }, []);

  return {
    addresses: hasAddresses ? addresses : [],
    removeAddress: (id: number) => setAddresses(now => now.filter(address => address.id !== id)),
    loadAddresses,
    points,
    /** The saved addresses failed to load; `loadAddresses` tries again. */
    haveAddressesFailed,
    /** The pick-up points failed to load; `readAgain` tries again. */
    havePointsFailed,
    /** The address of the phone's position. */
    here,
    readAgain,
    isLoading,
  };
}
