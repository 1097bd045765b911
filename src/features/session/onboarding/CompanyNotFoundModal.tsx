/*
 * Shows a page with two answers, each of which opens its own dialog: `AlreadyPartner` for a
 * company that is already a partner and `NotPartner` for one that isn't. The page owns which
 * dialog is open and the user's id, and gives both dialogs the same `close`. Pulling the page down
 * calls `onRefresh`, with which the parent can look for the user's company again.
 */
import { useEffect, useState } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { images } from '../../../components/images';
import { KeyboardAwareScrollView } from '../../../components/inputs/KeyboardAwareScrollView';
import { appTheme, baseStyles } from '../../../components/theme';
import { Image, Text, TouchableOpacity } from '../../../components/uiKit';
import { getUserId } from '../../../services/userData';
import { formButton } from '../formButton';
import { AlreadyPartner } from './AlreadyPartner';
import { NotPartner } from './NotPartner';

/**
 * Both are optional because `ActivateBenefit` shows this page without them, while `B2C` passes its
 * own loading state and reload.
 */
type Props = { refreshing?: boolean; onRefresh?: () => void };

/** Tells a user that no partner company has registered them, and takes the name of the company that should. */
export function CompanyNotFoundModal({ refreshing = false, onRefresh }: Props) {
  // Stays empty until the id has been read, and also if there is none, so the dialogs can receive
  // an empty text.
  const [userId, setUserId] = useState('');
  // One value for both dialogs means that at most one is open. When the first dialog calls
  // `openCompanyNotFound`, the value goes from 'partner' to 'notPartner', which closes the one and
  // opens the other in a single update.
  const [openDialog, setOpenDialog] = useState<'partner' | 'notPartner'>();
  const close = () => setOpenDialog(undefined);

  // Runs once, on mounting. A failed read is swallowed, and the page stays usable with the empty
  // id.
  useEffect(() => {
    getUserId().then(
      id => setUserId(id ?? ''),
      () => undefined,
    );
  }, []);

  return (
    <KeyboardAwareScrollView
      style={baseStyles.bgWhite}
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      <Image source={images.confused} size={130} alignSelf="center" resizeMode="contain" />
      <Text big bold center accessibilityRole="header" style={styles.text}>
        Sua empresa ou plano está vinculada a <Text style={styles.brand}>Saluvia?</Text>
      </Text>
      <Text center style={styles.text}>
        Não encontramos o seu cadastro na nossa base.
      </Text>
      <Text center style={styles.text}>
        Para ter acesso total aos nossos benefícios, a empresa e/ou plano em que está vinculado deve ser uma{' '}
        <Text bold color={appTheme.secundary}>
          parceira Saluvia!
        </Text>
      </Text>
      <Text bold center style={styles.text}>
        Sua empresa/plano é nossa parceira?
      </Text>
      <BtnGradientDefault
        btnLabel="Sim! Já é parceira Saluvia"
        {...formButton}
        btnSize={styles.button}
        onPress={() => setOpenDialog('partner')}
      />
      <TouchableOpacity style={[styles.button, styles.plain]} onPress={() => setOpenDialog('notPartner')}>
        <Text bold center size={16}>
          Não, ainda não é parceira
        </Text>
      </TouchableOpacity>
      <AlreadyPartner
        isOpen={openDialog === 'partner'}
        onClose={close}
        userId={userId}
        openCompanyNotFound={() => setOpenDialog('notPartner')}
      />
      <NotPartner isOpen={openDialog === 'notPartner'} onClose={close} userId={userId} />
    </KeyboardAwareScrollView>
  );
}

/**
 * `button` is used by both answers to give them the same height. On the gradient button it comes
 * after the spread of `formButton`, so its 56 replaces the 52 given there.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  text: { marginTop: 20 },
  brand: { fontFamily: appTheme.MontserratBold, fontSize: appTheme.max, color: appTheme.secundary },
  button: { minHeight: 56, margin: 0, marginTop: 20 },
  plain: { borderRadius: 10, justifyContent: 'center', backgroundColor: appTheme.gray89 },
});
