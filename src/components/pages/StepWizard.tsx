import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, Dimensions, type StyleProp, type ViewStyle } from 'react-native';
import { nativeDriver } from '../../platform/nativeDriver';
import { focusStep } from '../../platform/screenTitle';

export type StepWizardHandle = { next: () => void; prev: () => void; goTo: (index: number) => void };

type StepPosition = { currentStep: number; isFirstStep: boolean; isLastStep: boolean };
type Entrance = 'fade' | 'slideLeft' | 'slideRight' | 'slideUp' | 'slideDown';

type Props = {
  ref?: Ref<StepWizardHandle>;
  steps: { content: ReactNode }[];
  /** The step to begin with. Later changes have no effect: the handle moves the wizard. */
  activeStep?: number;
  /** Called at once when the handle moves the wizard, and again when the step has been drawn. */
  currentStep?: (position: StepPosition) => void;
  onNext?: () => void;
  onPrev?: () => void;
  isFirstStep?: (isFirst: boolean) => void;
  isLastStep?: (isLast: boolean) => void;
  /** How long a step takes to enter, in milliseconds. */
  duration?: number;
  nextStepAnimation?: Entrance;
  prevStepAnimation?: Entrance;
  useNativeDriver?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** Shows one step at a time. A step is unmounted when it is left: the caller keeps what must last. */
export function StepWizard({
  ref,
  steps,
  activeStep = 0,
  currentStep,
  onNext,
  onPrev,
  isFirstStep,
  isLastStep,
  duration = 500,
  nextStepAnimation = 'fade',
  prevStepAnimation = 'fade',
  useNativeDriver = nativeDriver,
  contentContainerStyle,
}: Props) {
  /** Every move sets a new record, even a move to the same step, so that the animation runs again. */
  const [shown, setShown] = useState({ index: activeStep, isForward: true });
  const last = steps.length - 1;

  const positionOf = (index: number): StepPosition => ({
    currentStep: index,
    isFirstStep: index === 0,
    isLastStep: index === last,
  });
  const move = (index: number, isForward: boolean) => {
    if (index < 0 || index > last) return;
    setShown({ index, isForward });
    currentStep?.(positionOf(index));
    (isForward ? onNext : onPrev)?.();
  };
  useImperativeHandle(ref, () => ({
    next: () => move(shown.index + 1, true),
    prev: () => move(shown.index - 1, false),
    goTo: index => move(index, index >= shown.index),
  }));

  const tellPosition = useEffectEvent(() => {
    const position = positionOf(shown.index);
    currentStep?.(position);
    isFirstStep?.(position.isFirstStep);
    isLastStep?.(position.isLastStep);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the last step changes with their number
  useEffect(() => tellPosition(), [shown.index, steps.length]);

  const page = useRef(null);
  const firstShown = useRef(shown);
  useEffect(() => {
    if (shown !== firstShown.current) focusStep(page.current);
  }, [shown]);

  const [entered] = useState(() => new Animated.Value(0));
  const enter = useEffectEvent(() => {
    entered.setValue(0);
    Animated.timing(entered, { toValue: 1, duration, useNativeDriver }).start();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: every move enters
  useEffect(() => {
    enter();
    return () => entered.stopAnimation();
  }, [shown]);

  return (
    <Animated.View
      ref={page}
      style={[
        entrance(shown.isForward ? nextStepAnimation : prevStepAnimation, entered),
        contentContainerStyle,
      ]}
    >
      {steps[shown.index]?.content}
    </Animated.View>
  );
}

function entrance(kind: Entrance, entered: Animated.Value) {
  const { width, height } = Dimensions.get('window');
  const from = (offset: number) => entered.interpolate({ inputRange: [0, 1], outputRange: [offset, 0] });
  switch (kind) {
    case 'slideLeft':
      return { transform: [{ translateX: from(-width) }] };
    case 'slideRight':
      return { transform: [{ translateX: from(width) }] };
    case 'slideUp':
      return { transform: [{ translateY: from(-height) }] };
    case 'slideDown':
      return { transform: [{ translateY: from(height) }] };
    default:
      return { opacity: entered };
  }
}
