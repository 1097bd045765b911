import { type ComponentType, Suspense, useState } from 'react';
import { ToastLayer } from '../platform/toastLayer';
import { type RootState, useAppSelector } from '../store';
import { screen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';

type Sheet = { isOpen: (state: RootState) => boolean; Sheet: ComponentType };

/** The sheets that any screen opens through the store; each is fetched when it first opens. */
const sheets: Sheet[] = [
  {
    isOpen: state => state.app.openMessage,
    Sheet: screen(() => import('./GeneralWarningModal'), 'GeneralWarningModal'),
  },
  {
    isOpen: state => state.cart.openMessage,
    Sheet: screen(
      () => import('../features/cart/shared/WarningProductMessageModal'),
      'WarningProductMessageModal',
    ),
  },
  {
    isOpen: state => state.cart.hasOpenExpressModal,
    Sheet: screen(() => import('../features/cart/shared/ExpressInfoModal'), 'ExpressInfoModal'),
  },
];

function WhenFirstOpen({ isOpen, Sheet }: Sheet) {
  const open = useAppSelector(isOpen);
  const [wasOpen, setWasOpen] = useState(open);
  if (open && !wasOpen) setWasOpen(true);
  return (
    wasOpen && (
      <ScreenBoundary quiet>
        <Suspense fallback={null}>
          <Sheet />
        </Suspense>
      </ScreenBoundary>
    )
  );
}

/** Lies over whatever screen is shown. */
export const GlobalSheets = () => (
  <>
    {sheets.map((sheet, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
      <WhenFirstOpen key={place} {...sheet} />
    ))}
    <ToastLayer />
  </>
);
