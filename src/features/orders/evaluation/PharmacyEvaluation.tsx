/*
 * Shows the form for rating an order, a professional or a reported price with stars and a comment.
 * `usePharmacyEvaluation` holds the input and decides by `source` where it is sent, while the
 * screen draws what the hook returns.
 */
import { ComponentFooter, ComponentFooterLoading } from '../../../components/buttons/ComponentFooter';
import { DismissKeyboard } from '../../../components/inputs/DismissKeyboard';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { StarsEvaluation } from '../../../components/inputs/StarsEvaluation';
import { TextField } from '../../../components/inputs/TextField';
import { SuccessShareView } from '../../../components/pages/SuccessShareView';
import { Image, Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { usePharmacyEvaluation } from './usePharmacyEvaluation';

/**
 * The route may come without params, hence the empty default, which is also what the hook
 * receives.
 */
export function PharmacyEvaluation({ route: { params = {} } }: ScreenProps<'PharmacyEvaluation'>) {
  const { dsBeneficio, starCount, setStarCount, text, setText, isSending, isRated, send } =
    usePharmacyEvaluation(params);
  const { source, professional_name, professional_photo, locationId } = params;
  // Of the kinds of rating, only that of a professional sets `isRated`. The success view then
  // takes the form's place until the hook goes back.
  if (isRated) return <SuccessShareView message="Profissional avaliado com sucesso!" />;
  // Decides the prompt above the comment field and nothing more; the hook reads `source` for
  // itself.
  const isProfessional = source === 'appointment';
  // The heading takes the first name that isn't empty. While a rating is being sent, the loading
  // footer replaces the button, so it can't be pressed again.
  return (
    <DismissKeyboard>
      <View flex={1} bg="white">
        <KeyboardAwareScrollView contentContainerStyle={{ padding: 20, gap: 20 }}>
          {!!professional_photo && (
            <Image source={{ uri: professional_photo }} size={120} borderRadius={60} alignSelf="center" />
          )}
          <Text middle bold center accessibilityRole="header">
            {`Quantas estrelas ${professional_name || locationId || dsBeneficio} merece?`}
          </Text>
          <StarsEvaluation stars={starCount} setNumber={setStarCount} />
          <Text center>
            {isProfessional
              ? 'Deixe um comentário sobre a consulta!'
              : 'Deixe um comentário sobre o atendimento!\nA comunidade Saluvia é gigante! Sua voz será ouvida :)'}
          </Text>
          <TextField
            value={text}
            onChangeText={setText}
            placeholder="Sua satisfação"
            accessibilityLabel="Comentário"
            autoCorrect={false}
            multiline
            style={{ minHeight: 100, textAlignVertical: 'top' }}
          />
        </KeyboardAwareScrollView>
        {isSending ? <ComponentFooterLoading /> : <ComponentFooter label="Enviar" onPress={send} />}
      </View>
    </DismissKeyboard>
  );
}
