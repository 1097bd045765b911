import { Component, type ReactNode } from 'react';
import { PresentationScreen } from '../components/dialogs/PresentationScreen';
import { restartApp } from '../platform/updates';
import { reportError } from '../services/errorReport';

type Props = {
  children: ReactNode;
  /** Shows nothing after a failure, so that a sheet that fails leaves the screen below in view. */
  quiet?: boolean;
};

/** Keeps a screen that fails, or whose code can't be fetched, from taking the whole application with it. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(cause: Error) {
    reportError('Erro ao abrir uma tela', cause);
  }

  render() {
    if (!this.state.failed) return this.props.children;
    if (this.props.quiet) return null;
    return (
      <PresentationScreen
        title="Não foi possível abrir esta tela"
        description="Verifique sua conexão com a internet e tente novamente."
        textProps={{ center: true }}
        label="Tentar novamente"
        onPress={restartApp}
      />
    );
  }
}
