import type { ComponentType } from 'react';
import { LoadingScreen } from '../components/pages/LoadingScreen';
import { lazily } from '../utils/lazily';

/** A screen whose code is fetched when it is first drawn. */
export const screen = <Name extends string, Props extends object>(
  load: () => Promise<{ [Key in Name]: ComponentType<Props> }>,
  name: Name,
) => lazily(async () => (await load())[name], LoadingScreen);
