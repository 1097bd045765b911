/*
 * Gives the wizard's steps one button with a common default label.
 */
import { GradientButton } from '../../../components/buttons/GradientButton';

export const NextButton = ({ next, label = 'Continuar' }: { next: () => void; label?: string }) => (
  <GradientButton text={label} onPress={next} />
);
