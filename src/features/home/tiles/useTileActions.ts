/*
 * Gives the home one function that handles a tap on any tile: it tracks the tap, runs the tile's
 * action and reports failures.
 */
import { useCallback } from 'react';
import { showAlert } from '../../../platform/alert';
import { reportError } from '../../../services/errorReport';
import { tracker } from '../../../services/tracking';
import { store } from '../../../store';
import type { MenuTile } from '../../../types/home';
import { useNavigation } from '../../../utils/useNavigation';
import { shareApp } from '../shared/openers';
import { findTileAction } from './tileActions';

export function useTileActions() {
  const navigation = useNavigation();

  const navigateToScreen = useCallback(
    async (tile: MenuTile) => {
      try {
        // Comes before the connection is checked, so taps without a connection and on unknown
        // tiles are passed on, too.
        tracker(tile.id, { ...tile });
        // Sharing works without a connection, too.
        if (tile.id === 'invite_friend') return await shareApp();
        // False without a connection and undefined for an unknown tile; both lead to the same
        // alert.
        const action = store.getState().app.networkStatus && findTileAction(tile);
        // Without `await`, the rejection of an asynchronous action would escape the `catch` below.
        if (action) await action(navigation, tile);
        else showAlert('Saluvia', 'Ops! Aparantemente você está sem conexão com a internet');
      } catch (cause) {
        reportError('Erro navegar telas - Home', cause);
      }
    },
    [navigation],
  );

  return { navigateToScreen };
}
