import { showAlert } from './alert';

export type PhotoSource = 'camera' | 'library';

/** Asks where to take a photo from; undefined when the user cancels. */
export const choosePhotoSource = () =>
  new Promise<PhotoSource | undefined>(answer =>
    showAlert(
      'Escolha uma imagem',
      undefined,
      [
        { text: 'Tirar foto', onPress: () => answer('camera') },
        { text: 'Escolher da biblioteca', onPress: () => answer('library') },
        { text: 'Fechar', style: 'cancel', onPress: () => answer(undefined) },
      ],
      { cancelable: true, onDismiss: () => answer(undefined) },
    ),
  );
