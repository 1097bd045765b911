import { useState } from 'react';
import { useAddressContext } from './AddressFormContext';

/** The nickname, and whether the user types it: "Casa" on the way to "Casa da praia" is still typed. */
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
