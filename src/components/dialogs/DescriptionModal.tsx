import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GradientButton } from '../buttons/GradientButton';
import { ApiText } from '../texts/ApiText';
import { TextList } from '../texts/TextList';
import { Text, View } from '../uiKit';
import { TitledFadeModal } from './TitledFadeModal';
import { useDialogLinks } from './useDialogLinks';

type Props = {
  open: boolean;
  onClose: () => void;
  title?: string;
  subtitle?: string;
  /** A marked-up text, or one for each bullet of a list. */
  description?: string | string[];
  /** Styles the card. */
  style?: StyleProp<ViewStyle>;
  IconComponent?: ComponentType;
  renderButton?: boolean;
};

/** A titled dialog that explains something; its cross and its button close it. */
export function DescriptionModal({
  open,
  onClose,
  title,
  subtitle,
  description,
  style,
  IconComponent,
  renderButton,
}: Props) {
  const openLink = useDialogLinks(onClose);
  return (
    <TitledFadeModal
      open={open}
      onClose={onClose}
      onRequestClose={onClose}
      header
      title={title}
      style={style}
    >
      <View>
        {IconComponent && (
          <View alignItems="center">
            <IconComponent />
          </View>
        )}
        {!!subtitle && <Text middle>{subtitle}</Text>}
        {Array.isArray(description)
          ? // biome-ignore lint/suspicious/noArrayIndexKey: two bullets may hold the same text
            description.map((text, place) => <TextList key={place} item={text} navigate={openLink} />)
          : !!description && <ApiText text={description} navigate={openLink} />}
      </View>
      {renderButton && <GradientButton text="Entendi" onPress={onClose} />}
    </TitledFadeModal>
  );
}
