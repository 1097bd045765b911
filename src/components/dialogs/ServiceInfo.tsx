import { useState } from 'react';
import type { TextStyle } from 'react-native';
import { InfoIcon, TouchableOpacity } from '../uiKit';
import { WarningModal } from './WarningModal';

type Props = {
  title?: string;
  /** With "[b]" around bold pieces. */
  description: string | string[];
  color?: string;
  /** Height of the sheet as a share of the window, such as "60%". */
  size?: string;
  textAlignment?: TextStyle['textAlign'];
};

/** A small information icon that explains what it stands beside. */
export function ServiceInfo({ title = 'Taxa de Serviço', description, color, size, textAlignment }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <TouchableOpacity accessibilityLabel={title} onPress={() => setOpen(true)} style={large}>
        <InfoIcon color={color} />
      </TouchableOpacity>
      <WarningModal
        open={isOpen}
        Icon={BigIcon}
        title={title}
        description={description}
        size={size}
        textAlignment={textAlignment}
        closeOnPressMask
        closeOnPressBack
        closeOnDragDown
        dragFromTopOnly
        onClose={close}
        onConfirm={close}
        onConfirmText="Entendi!"
      />
    </>
  );
}

/**
 * Enlarges the icon's touch area to 44 by 44 without moving anything. The area reaches only 10 down, because a row may
 * begin there and would cover the rest.
 */
const large = {
  marginHorizontal: -12,
  marginTop: -14,
  marginBottom: -10,
  paddingHorizontal: 12,
  paddingTop: 14,
  paddingBottom: 10,
};

const BigIcon = () => <InfoIcon big />;
