import { Animation } from '../../../components/Animation';
import { images } from '../../../components/images';
import { Text, View } from '../../../components/uiKit';
import { AttentionMessage } from '../shared/AttentionMessage';
import type { Waiting } from './statusRules';

/** Shows what is happening to an order while the user can only wait. */
export const AnimationOrder = ({ animation, title, description, pix }: Waiting) => (
  <View alignItems="center" px="20px" accessibilityLiveRegion="polite">
    <Animation source={images[animation]} style={{ width: 150, height: 150 }} />
    <Text bold center size={16}>
      {title}
    </Text>
    {pix && (
      <AttentionMessage text="ATENÇÃO: o pagamento PIX ficará disponível somente após o pedido ser confirmado!" />
    )}
    {description?.split('.').map((line, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: lines have nothing else of their own
      <Text key={place} center size={14}>
        {line}
      </Text>
    ))}
  </View>
);
