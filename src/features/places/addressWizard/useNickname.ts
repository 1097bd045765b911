import { useState } from 'react';
import { useAddressContext } from './AddressFormContext';

/** The nickname, and whether it is typed: while typing "Casa da praia", "Casa" doesn't select the option of that name. */
export function useNickname() {
  const { addressName, change } = useAddressContext();
  const [isOther, setOther] = useState(!['', 'Casa', 'Trabalho'].includes(addressName.trim()));
  const choose = (name: string, other = false) => {
    setOther(other);
    change({ addressName: name });
  };
  return {
    addressName,
    isOther,
    choose,
    isChosen: (name: string) => !isOther && addressName.trim() === name,
  };
}
