/*
 * Congratulates the user in a window after an enrolment. The enrolment form navigates to this
 * route with the new id and the typed name, and the window opens from those parameters alone.
 * Closing it records the id in local state, and the parameters stay as they are.
 */
import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Animation } from '../../components/Animation';
import { DescriptionModal } from '../../components/dialogs/DescriptionModal';
import { images } from '../../components/images';
import type { RouteParams } from '../../types/navigation';
import { settings } from '../../utils/settings';

const { RESEARCH_PARTNER_PHONE: phone, RESEARCH_PARTNER_EMAIL: email } = settings;

/** Marked-up text. */
const subscriptionSuccessMessage = (name: string) =>
  `[b]${name}[b], temos a esperança de que você seja selecionado para este tratamento e estamos torcendo por sua recuperação. A partir deste momento, a equipe da [b]Longeva[b] entrará em contato com você para orientá-lo sobre os próximos passos.\n\nSe tiver alguma dúvida, por favor, não hesite em entrar em contato com a Longeva pelo [b]Telefone/WhatsApp: ${phone}[b] ou pelo [b]e-mail: ${email}[b]. Agradecemos por escolher a Saluvia e estamos aqui para apoiá-lo em sua jornada de saúde.`;

const Check = () => (
  <Animation source={images.completed_check} loop={false} style={{ width: 80, height: 80 }} />
);

/** Opens once for each new enrolment, whose id and name are in the route's parameters. */
export function SuccessMessage() {
  const { params } = useRoute<RouteProp<RouteParams, 'MySuscriptions'>>();
  const isFocused = useIsFocused();
  // Holds an id and not a flag, so that closing one message doesn't silence the next. After id 7
  // is closed, 7 stays shut while 8 opens again. Opening the tab without parameters leaves the id
  // undefined, which shows nothing.
  const [closedId, setClosedId] = useState<unknown>();
  return (
    <DescriptionModal
      open={isFocused && params?.id !== undefined && params.id !== closedId}
      onClose={() => setClosedId(params?.id)}
      title="Inscrição realizada com sucesso"
      IconComponent={Check}
      description={subscriptionSuccessMessage(params?.name ?? '')}
      renderButton
    />
  );
}
