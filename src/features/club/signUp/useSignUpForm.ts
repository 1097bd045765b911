/*
 * Holds the state of the sign-up form: the buyer's data, the pets, the error flag and the record
 * of the sign-up. Stored user data fills the buyer's fields once after mounting. A valid submit
 * hands the data and the same signUp object to the cart. When the form gets the focus again, or a
 * sign-up change is announced, that object tells which pets are done, and they leave the form.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { getItem } from '../../../platform/keyValueStore';
import { useAfterChange } from '../../../services/changes';
import { tellReason } from '../../../services/replies';
import type { ClubPlan } from '../../../types/club';
import type { ClubPet, ClubSignUpData } from '../../../types/clubSignUp';
import type { SelectOption } from '../../../types/forms';
import { useNavigation } from '../../../utils/useNavigation';
import { openClubPlans } from '../../home/shared/openers';
import { newSignUp, SIGN_UP } from '../planChanges';
import { petDTO } from './records';

/**
 * The order matters: the values are taken apart by position below.
 */
const storedKeys = ['@Saluvia: user_name', '@Saluvia: user_email', '@Saluvia: user_nt'];

/**
 * A pet needs only a name here, as its other fields have defaults or are optional.
 */
const isComplete = ({ client_name, client_email, client_phone, pets }: ClubSignUpData) =>
  Boolean(client_name && client_email && client_phone) && pets.every(({ name }) => name);

/** The buyer's data, and the pets that get a plan. */
export function useSignUpForm(item: ClubPlan) {
  const navigation = useNavigation();
  // The function itself is passed, so React calls it once and the same object lasts as long as the
  // form. A new one per render would forget which pets are signed.
  const [signUp] = useState(newSignUp);
  const [userInfo, setUserInfo] = useState({ user_name: '', user_email: '', user_nt: '' });
  const [sendData, setSendData] = useState<ClubSignUpData>(() => ({
    client_name: '',
    client_email: '',
    client_phone: '',
    pets: [petDTO(0, item)],
  }));
  const [error, setError] = useState(false);
  // Pet 0 exists from the start. The counter never goes back: after pet 1 is added and removed,
  // the next gets id 2. A reused id could match a signed pet, and the new pet would vanish.
  const [nextId, setNextId] = useState(1);
  const setPets = useCallback(
    (change: (pets: ClubPet[]) => ClubPet[]) => setSendData(data => ({ ...data, pets: change(data.pets) })),
    [],
  );

  useEffect(() => {
    Promise.all(storedKeys.map(getItem)).then(
      values => {
        // A key that was never stored becomes '', which keeps the fields controlled as text.
        const [user_name, user_email, user_nt] = values.map(value => value ?? '');
        setUserInfo({ user_name, user_email, user_nt });
        setSendData(data => ({
          ...data,
          client_name: user_name,
          client_email: user_email,
          client_phone: user_nt,
        }));
      },
      cause => tellReason(cause, 'Houve um erro ao pegar os dados do usuário'),
    );
  }, []);

  /** Removes the pets that already have a plan; if none is left, opens the signed plans. */
  const showOpen = useEffectEvent(() => {
    // A change can be announced while the cart lies on top. Nothing happens then, and the focus
    // effect catches up on return.
    if (!navigation.isFocused()) return;
    const open = sendData.pets.filter(({ id }) => !signUp.signed.has(id));
    if (open.length) setPets(() => open);
    else openClubPlans(navigation);
  });
  // The empty list keeps the effect from running again on every keystroke; showOpen still sees the
  // latest pets because it is an effect event.
  useFocusEffect(useCallback(() => showOpen(), []));
  useAfterChange(SIGN_UP, () => showOpen());

  return {
    userInfo,
    sendData,
    error,
    handleChange: (value: string | SelectOption, apiName: string) =>
      setSendData(data => ({ ...data, [apiName]: value })),
    // The position is the pet's place in the list, not its id; the two differ once an earlier pet
    // is removed.
    handleChangePet: (value: string | SelectOption, apiName: string, position?: number) =>
      setPets(pets => pets.map((pet, place) => (place === position ? { ...pet, [apiName]: value } : pet))),
    onAddPet: () => {
      setPets(pets => [...pets, petDTO(nextId, item)]);
      setNextId(nextId + 1);
    },
    onRemovePet: (id: number) => setPets(pets => pets.filter(pet => pet.id !== id)),
    handleSubmit: () => {
      const isValid = isComplete(sendData);
      // Set on each try, so a valid submit also clears the marks of an earlier one.
      setError(!isValid);
      if (isValid) navigation.navigate('SaluClubCart', { sendData, item, signUp });
    },
  };
}
