/*
 * Lays out the offer as one scrolling page: logo, texts, an invitation code field that can be
 * folded away, the terms and the activation button. The state that matters for the activation
 * lives in `useActivation`: the acceptance, the code, the invited-by person and the sending. This
 * component keeps only what concerns the display, and passes the setters of `offer` down to
 * `IndicationCodeField`, whose results come back through them.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { AcceptTerm } from '../../../components/inputs/AcceptTerm';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { renderImage } from '../../../components/renderImage';
import { appTheme, baseStyles } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { CompanyOffer } from '../../../types/company';
import { createAccountTexts } from '../../../utils/accountTexts';
import { useNavigation } from '../../../utils/useNavigation';
import { formButton } from '../formButton';
import { IndicationCodeField } from '../IndicationCodeField';
import { useActivation } from './useActivation';

/** Shows a company's offer of its benefit, which the user can accept here. */
export function BecomeB2B({ preB2B }: { preB2B: CompanyOffer }) {
  const navigation = useNavigation();
  const offer = useActivation(preB2B);
  // Folding the field away unmounts it, which is why the code and the person are held by `offer`
  // and not by the field's parent view.
  const [isCodeOpen, setIsCodeOpen] = useState(false);
  // Set by the code field while it checks a code. The button shows its loading state for this as
  // well as for `offer.isLoading`, so that a check in progress is visible there too.
  const [isCheckingCode, setIsCheckingCode] = useState(false);

  // The contract of this very offer is shown on the `MedicineBottle` screen, so its address
  // travels inside a `medicine` object, with `term` set beside it.
  const openTerms = () =>
    navigation.navigate('MedicineBottle', {
      medicine: { nm: 'Termos de Uso', bl: preB2B.contract_url },
      term: true,
    });

  // The line above the code field is a toggle in both of its states. Once `invitationPerson` is
  // set it names that person in gray instead of inviting in blue, but a press still opens or folds
  // the field.
  return (
    <KeyboardAwareScrollView style={baseStyles.bgWhite} contentContainerStyle={styles.page}>
      <View alignItems="center">
        {renderImage({ url: preB2B.logo_png, imageProps: logo, svgProps: logo })}
      </View>
      <Text big center accessibilityRole="header">
        Você pode ter acesso completo à Saluvia!
      </Text>
      <Text center style={styles.paragraph}>
        Com a Saluvia você pode, através do nosso aplicativo, <Text bold>comprar</Text> medicamentos e
        produtos de saúde com <Text bold>descontos incríveis</Text>!
      </Text>
      <Text center style={styles.paragraph}>
        Ahhh e o mais importante: não é cobrado <Text bold>nenhum valor mensal de você</Text> para o uso do
        nosso aplicativo.
      </Text>
      <TouchableOpacity style={styles.paragraph} onPress={() => setIsCodeOpen(open => !open)}>
        <Text bold center color={offer.invitationPerson ? appTheme.gray44 : appTheme.blue}>
          {offer.invitationPerson
            ? createAccountTexts.indicatedBy(offer.invitationPerson)
            : createAccountTexts.indicationText}
        </Text>
      </TouchableOpacity>
      {isCodeOpen && (
        <View style={styles.paragraph}>
          <IndicationCodeField
            isOpen
            isSending={offer.isLoading}
            setCode={offer.setCodeUser}
            setLoading={setIsCheckingCode}
            setInvitationPerson={offer.setInvitationPerson}
          />
        </View>
      )}
      <AcceptTerm
        text="Li e concordo com os"
        link="termos de uso"
        checked={offer.acceptTerms}
        onPress={offer.toggleTerms}
        onPressLink={openTerms}
      />
      <BtnGradientDefault
        btnLabel="Quero ativar agora"
        isLoading={offer.isLoading || isCheckingCode}
        isLoadingColor={appTheme.white}
        {...formButton}
        onPress={offer.handleRegister}
      />
    </KeyboardAwareScrollView>
  );
}

/**
 * Passed for both kinds of picture, so that a logo takes up 200 by 200 whether it is drawn as an
 * image or as an SVG.
 */
const logo = { width: 200, height: 200 };

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20 },
  paragraph: { marginTop: 20 },
});
