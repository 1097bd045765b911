import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { showAlert } from '../../../platform/alert';
import { fetchCities, fetchPostalAddress } from '../../../services/addresses';
import { useAppSelector } from '../../../store';
import type { SelectOption } from '../../../types/forms';
import {
  type AddressForm,
  type AddressSource,
  digitsOf,
  openForm,
  withCities,
  withCity,
  withPostalAddress,
  withState,
} from './addressForm';

type FormValue = ReturnType<typeof useAddressForm>;

const Context = createContext<FormValue | null>(null);

/** Provides an address form to the steps inside. Later changes of the source don't change the form. */
export const AddressFormContext = ({ children, ...source }: Source & { children: ReactNode }) => (
  <Context.Provider value={useAddressForm(source)}>{children}</Context.Provider>
);

export function useAddressContext(): FormValue {
  const form = useContext(Context);
  if (!form) throw new Error('An address step needs an AddressFormContext around it');
  return form;
}

type Source = AddressSource & {
  /** The source's position isn't that of the address, so the position comes from the postcode. */
  noLocation?: boolean;
};

export function useAddressForm(source: Source) {
  const user = useAppSelector(state => state.user);
  const [{ noLocation, editPlace }] = useState(source);
  const [form, setForm] = useState(() => openForm(source, user));
  const change = (fields: Partial<AddressForm>) => setForm(now => ({ ...now, ...fields }));

  /** The state whose cities are loading. */
  const [loadingState, setLoadingState] = useState('');
  const hasSent = useRef(false);
  const loadCities = async (state: string) => {
    if (!state) return;
    setLoadingState(state);
    try {
      const cities = await fetchCities(state);
      setForm(now => withCities(now, state, cities));
    } catch {
      showAlert('Erro', `Não foi possível carregar as cidades da UF ${state}`, [
        { text: 'OK' },
        { text: 'Tentar de novo', onPress: () => loadCities(state) },
      ]);
    }
    setLoadingState(now => (now === state ? '' : now));
  };
  const loadFirstCities = useEffectEvent(() => loadCities(form.state));
  useEffect(() => {
    loadFirstCities();
  }, []);

  /** The latest request: responses for an earlier postcode don't fill the form. */
  const newestLookup = useRef<object>(undefined);
  const [isLookingUp, setLookingUp] = useState(false);
  const setCEP = async (cep: string) => {
    change({ cep });
    const digits = digitsOf(cep);
    const lookup = {};
    newestLookup.current = lookup;
    setLookingUp(digits.length === 8);
    if (digits.length !== 8) return;
    const found = await fetchPostalAddress(digits).catch(() => undefined);
    if (newestLookup.current !== lookup) return;
    setLookingUp(false);
    if (!found) return;
    setForm(now => withPostalAddress(now, found, noLocation));
    loadCities(found.uf ?? '');
  };

  return {
    ...form,
    /** The address being edited. */
    edit: editPlace,
    /** Whether this form has sent a request, even one without a response. */
    hasSent,
    change,
    setCEP,
    isLookingUp,
    setState: (state: string) => {
      setForm(now => withState(now, state));
      loadCities(state);
    },
    setCity: (city: SelectOption<number>) => setForm(now => withCity(now, city)),
    loadingCities: loadingState !== '' && loadingState === form.state,
  };
}
