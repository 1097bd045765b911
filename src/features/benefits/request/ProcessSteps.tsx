/*
 * Lists the steps of a process in a dialog and marks the one that matches the current status. The
 * caller supplies the steps, so the same dialog serves different kinds of requests. The marking is
 * given both as a colour and as aria-current, so it doesn't depend on sight alone.
 */
import { TitledFadeModal } from '../../../components/dialogs/TitledFadeModal';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { Numeric } from '../../../types/values';
import type { ProcessStep } from './processSteps';

type Props = {
  open: boolean;
  onClose: () => void;
  steps: ProcessStep[];
  currentStatus: Numeric;
  /** Share of the window's height. */
  flex?: number;
};

/** Explains the steps of a request, and highlights the current one. */
export function ProcessSteps({ open, onClose, steps, currentStatus, flex = 0.7 }: Props) {
  // The status may be a number or a text: '3' matches the step with id 3. A text without leading
  // digits gives NaN, which equals no id, so no step is highlighted.
  const status = Number.parseInt(String(currentStatus), 10);
  return (
    <TitledFadeModal open={open} header title="Entenda o processo" onClose={onClose} style={{ flex }}>
      <View gap={15}>
        {steps.map(({ id, title, description, children }, index) => {
          // The id decides only the highlight; the visible numbers come from the order. The first
          // child of the second step is "2.1.", and its title keeps its own colour even in the
          // current step.
          const isCurrent = id === status;
          const color = isCurrent ? appTheme.pix : appTheme.black;
          return (
            <View key={id} gap={4} aria-current={isCurrent ? 'step' : undefined}>
              <Text bold color={color}>{`${index + 1}. ${title}`}</Text>
              <Text color={color}>{description}</Text>
              {children?.map((child, place) => (
                <View key={child.id} pl="15px" mt="6px" gap={4}>
                  <Text bold color={child.color}>{`${index + 1}.${place + 1}. ${child.title}`}</Text>
                  <Text color={color}>{child.description}</Text>
                </View>
              ))}
            </View>
          );
        })}
      </View>
    </TitledFadeModal>
  );
}
