import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

export type GradientProps = Omit<LinearGradientProps, 'start' | 'end' | 'locations'> & {
  /** Runs from left to right instead of from top to bottom. */
  toRight?: boolean;
};

const leftToRight = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

export const Gradient = ({ toRight, ...props }: GradientProps) => (
  <LinearGradient {...(toRight && leftToRight)} {...props} />
);
