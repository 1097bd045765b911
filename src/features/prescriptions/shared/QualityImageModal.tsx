/*
 * Shows fixed advice for taking a sharper photo. It holds no state: the caller sets `open`, and
 * `close` runs on confirmation.
 */
import { WarningModal } from '../../../components/dialogs/WarningModal';

/**
 * The leading line breaks in two entries set the tips and the thanks apart from the text before
 * them.
 */
const paragraphs = [
  'Notamos que a imagem enviada está um pouco desfocada e com baixa qualidade.',
  'Para garantir o melhor atendimento possível, pedimos que você envie uma nova imagem mais nítida.',
  '\n[b]Dicas para uma boa foto:[b].',
  '- Certifique-se de que a câmera esteja focada.',
  '- Tire a foto em um ambiente bem iluminado',
  '- Evite o uso de zoom.',
  '\nAgradecemos pela sua compreensão e colaboração!',
];

/** Asks for a better photo. */
export const QualityImageModal = ({ open, close }: { open: boolean; close: () => void }) => (
  <WarningModal
    open={open}
    size="100%"
    title="Imagem com baixa qualidade"
    description={paragraphs}
    textAlignment="left"
    onConfirmText="Entendi"
    onConfirm={close}
  />
);
