/*
 * Renders the heading of a changed order: its number, a fixed explanation, and the pharmacy's
 * description and reason. The description arrives as one text with "<br>" between its lines, which
 * is cut up here because a native text doesn't interpret HTML.
 */
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { NegotiationInfo } from '../../../types/orders';
import type { Numeric } from '../../../types/values';

type Props = { purchaseId?: Numeric; info: NegotiationInfo };

/** What the pharmacy changed, and why, in its own words. */
export function ChangeHeader({ purchaseId, info }: Props) {
  // "Troca:<br><br>Item A" gives "Troca:" as `first` and ["", "Item A"] as `pieces`; the empty
  // piece is filtered out below. Without a description, `first` is undefined and neither part is
  // rendered. Later pieces ending in ":" are bold, as headings of what follows.
  const [first, ...pieces] = info.description_change?.split('<br>') ?? [];
  return (
    <View gap={8}>
      <Text center>{`#${purchaseId}`}</Text>
      <Text bold subtitle accessibilityRole="header">
        Houve alteração no seu pedido!
      </Text>
      <Text color={appTheme.grey60}>
        Um ou mais itens foram modificados, podendo ocorrer alteração de valores de acordo com as novas
        mudanças.
      </Text>
      {!!first && <Strong>{first}</Strong>}
      {pieces.filter(Boolean).map(piece => (
        <Text key={piece} color={appTheme.blue} bold={piece.trim().endsWith(':')}>
          {piece}
        </Text>
      ))}
      {!!info.ds_reason_change && (
        <View gap={4}>
          <Strong>{info.ds_reason_change}</Strong>
          {!!info.ds_reason_change_message && (
            <Text color={appTheme.blue}>{info.ds_reason_change_message}</Text>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The description's first line and the reason share this look.
 */
const Strong = ({ children }: { children: string }) => (
  <Text bold size={17} color={appTheme.blue}>
    {children}
  </Text>
);
