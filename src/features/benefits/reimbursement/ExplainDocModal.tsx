/*
 * Shows a sample picture in a titled dialog, with an optional line of text above it and a fixed
 * warning that only one file may be sent. The caller decides when it is open.
 */
import type { ComponentProps } from 'react';
import { TitledFadeModal } from '../../../components/dialogs/TitledFadeModal';
import { appTheme } from '../../../components/theme';
import { Image, Text, View } from '../../../components/uiKit';

/**
 * The path has to be a literal, since React Native's bundler resolves `require` for images at
 * build time.
 */
const EXAMPLE = require('../../../assets/rgModel.jpg');

type Props = Pick<ComponentProps<typeof TitledFadeModal>, 'open' | 'title' | 'style'> & {
  /**
   * Handles both ways in which the dialog can ask to be closed.
   */
  onClose: () => void;
  subtitle?: string;
};

/** Shows how an identity document has to look. */
export const ExplainDocModal = ({ open, onClose, title, subtitle, style }: Props) => (
  <TitledFadeModal open={open} onRequestClose={onClose} onClose={onClose} header title={title} style={style}>
    <View gap={15} alignItems="center">
      {!!subtitle && <Text middle>{subtitle}</Text>}
      <Image
        source={EXAMPLE}
        accessibilityLabel="Documento de identidade aberto, com a foto e os dados à vista"
        resizeMode="contain"
        style={{ width: '100%', maxWidth: 300, height: 150 }}
      />
      <Text color={appTheme.redOrange}>Atenção! Apenas um arquivo ou foto deve ser enviado.</Text>
    </View>
  </TitledFadeModal>
);
