import type { ComponentProps } from 'react';
import { appTheme } from '../theme';
import { PresentationScreen } from './PresentationScreen';
import { TitledFadeModal } from './TitledFadeModal';

type Props = ComponentProps<typeof PresentationScreen> & {
  open: boolean;
  /** Share of the window's height that the card fills. */
  flex?: number;
  onRequestClose?: () => void;
};

/** An illustrated message that fills most of the window, such as a notice that the application must be updated. */
export function UpdateMessage({ open, flex = 0.7, onRequestClose, ...message }: Props) {
  return (
    <TitledFadeModal open={open} onRequestClose={onRequestClose} label={message.title} style={{ flex }}>
      <PresentationScreen {...message} textProps={{ center: true, color: appTheme.grey60 }} />
    </TitledFadeModal>
  );
}
