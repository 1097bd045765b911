import type { ReactNode } from 'react';
import { SwitchRow } from '../../../components/inputs/SwitchRow';
import { appTheme } from '../../../components/theme';
import { View } from '../../../components/uiKit';

type Props = {
  enabled?: boolean;
  /** Called with the switch's new value. */
  changeValue?: (enabled: boolean) => void;
  /** Background of the box. */
  color?: string;
  /** Shown under the switch. */
  children?: ReactNode;
};

/** A switch in a coloured box that turns the company's subsidy on and off. */
export const RefundControlView = ({
  enabled = false,
  changeValue = () => undefined,
  color = enabled ? appTheme.background : appTheme.gray89,
  children,
}: Props) => (
  <View px="10px" py="6px" mt="10px" borderRadius={10} bg={color}>
    <SwitchRow label="Usar subsídio?" value={enabled} onValueChange={changeValue} />
    {children}
  </View>
);
