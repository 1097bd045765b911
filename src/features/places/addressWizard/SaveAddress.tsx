/*
 * Lets the user pick a fixed nickname or type another, then passes it to `save`. The choice comes
 * from `useNickname` and the saving from `useSaveAddress`; this component connects the two and
 * swaps the list for a loading screen while saving.
 */
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { Text } from '../../../components/uiKit';
import { showAlert } from '../../../platform/alert';
import { CancelCart } from '../shared/CancelCart';
import { formStyles } from './AddressFormStyles';
import { LocationType } from './LocationType';
import { NextButton } from './NextButton';
import type { Visit } from './savedAddress';
import { useNickname } from './useNickname';
import { useSaveAddress, type WizardExits } from './useSaveAddress';

/** Last step: the user chooses a nickname and saves the address. */
export function SaveAddress(props: WizardExits & Visit) {
  const { addressName, isOther, choose, isChosen } = useNickname();
  const { isSaving, waitingText, save, sheet, eraseCart, cancel } = useSaveAddress(props);

  // A nickname of blanks counts as missing. The alert asks for text if the free field is selected,
  // otherwise for a choice.
  const verifyAndSave = () => {
    if (addressName.trim()) save(addressName);
    else showAlert('Saluvia', isOther ? 'Escreva o apelido do endereço!' : 'Selecione uma das opções!');
  };

  // `otherName` is empty unless the free field is selected, so that 'Casa' doesn't appear in it.
  // Focusing the field after 'Casa' calls `choose('', true)`; focusing it again with 'Praia' typed
  // passes 'Praia' and keeps the text. CancelCart stays outside the switch so that its reference
  // also holds during saving.
  return (
    <>
      {isSaving ? (
        <LoadingScreen message={waitingText} />
      ) : (
        <KeyboardAwareScrollView style={formStyles.scroll} contentContainerStyle={formStyles.content}>
          <Text bold big accessibilityRole="header">
            Você gostaria de adicionar um apelido para este endereço?
          </Text>
          <Text big mt="10px">
            Isso facilita para você não se confundir quando for pedir novamente!
          </Text>
          <LocationType icon="home" name="Casa" selected={isChosen('Casa')} onPress={() => choose('Casa')} />
          <LocationType
            icon="computer"
            name="Trabalho"
            selected={isChosen('Trabalho')}
            onPress={() => choose('Trabalho')}
          />
          <LocationType
            icon="location-on"
            name="Digitar outro apelido"
            isOther
            selected={isOther}
            onPress={() => choose(isOther ? addressName : '', true)}
            otherName={isOther ? addressName : ''}
            setOtherName={name => choose(name, true)}
          />
          <NextButton next={verifyAndSave} label="Salvar" />
        </KeyboardAwareScrollView>
      )}
      <CancelCart reference={sheet} onPressConfirm={eraseCart} onPressCancel={cancel} />
    </>
  );
}
