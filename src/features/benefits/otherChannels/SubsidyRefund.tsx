/*
 * Offers the refund channels that the home configuration in the store contains. Each configured
 * value is both the switch for its button and the content that the button uses, so an empty or
 * missing value removes the channel. WhatsApp and e-mail leave the app through addresses built by
 * `outsideAddresses`, the post opens `PostDialog` here, and the terms open on another screen of
 * the app.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BtnDefault } from '../../../components/buttons/BtnDefault';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { RefundPicture } from '../../../components/illustrations/RefundPicture';
import { appTheme } from '../../../components/theme';
import { ScrollView, View } from '../../../components/uiKit';
import { getItem } from '../../../platform/keyValueStore';
import { openAddress } from '../../../platform/openAddress';
import { useAppSelector } from '../../../store';
import type { ScreenProps } from '../../../types/navigation';
import { emailAddress, whatsappAddress } from './outsideAddresses';
import { PostDialog } from './PostDialog';

/**
 * The number is read from storage at each press, not when the page is drawn. If none is stored,
 * the address is still opened, with an empty `phone`. The text may be configured plain or already
 * encoded: "50% de reembolso" can't be decoded and goes out as "50%25%20de%20reembolso".
 */
const openWhatsapp = async (text: string) =>
  openAddress(whatsappAddress((await getItem('@Saluvia: whatsapp_number')) ?? '', text));

/** Asks for a refund by WhatsApp, e-mail or post: the channels that are configured. */
export function SubsidyRefund({ navigation }: ScreenProps<'SubsidyRefund'>) {
  // Without a configuration the empty object keeps the destructuring below from throwing; the page
  // then shows just its picture and title.
  const config = useAppSelector(({ app }) => app.homeInfo.config) ?? {};
  const [open, setOpen] = useState(false);
  const { txt_whatsapp_refund, email_refund, address_refund, url_refund_terms } = config;
  // An empty configured name falls back to the default too, which `??` would not do. The name
  // serves as the label of the link and as the heading data passed to the terms screen.
  const terms = config.txt_refund_terms || 'Regulamento do Reembolso';
  return (
    <View style={styles.page}>
      <ScrollView flex={1} contentContainerStyle={styles.content}>
        <PresentationScreen
          isSvg
          Image={RefundPicture}
          title="Peça agora seu reembolso para a Saluvia!"
          withoutButton
        >
          {!!txt_whatsapp_refund && (
            <BtnDefault
              btnLabel="Peça pelo Whatsapp"
              btnIcon="whatsapp"
              btnIconColor={appTheme.white}
              btnLabelColor={styles.white}
              btnColor={styles.whatsapp}
              btnSize={styles.button}
              onPress={() => openWhatsapp(txt_whatsapp_refund)}
            />
          )}
          {!!email_refund && (
            <BtnDefault
              btnLabel="Peça pelo e-mail"
              btnIcon="envelope-o"
              btnIconColor={appTheme.white}
              btnLabelColor={styles.white}
              btnColor={styles.email}
              btnSize={styles.button}
              onPress={() => openAddress(emailAddress(email_refund, config.subject_refund))}
            />
          )}
          {!!address_refund && (
            <BtnDefault
              btnLabel="Peça pelos correios"
              btnIcon="truck"
              btnIconColor={appTheme.dark}
              btnColor={styles.post}
              btnSize={styles.button}
              onPress={() => setOpen(true)}
            />
          )}
        </PresentationScreen>
      </ScrollView>
      {!!url_refund_terms && (
        <UnderlineBtn
          btnLabel={terms}
          onPress={() =>
            navigation.navigate('MedicineBottle', {
              medicine: { nm: terms, bl: url_refund_terms },
              term: true,
            })
          }
        />
      )}
      <PostDialog open={open} close={() => setOpen(false)} address={address_refund ?? ''} />
    </View>
  );
}

/**
 * `flexGrow` lets short content fill the height of the scroll area. The link to the terms lies
 * outside that area, so it stays in view while the channels scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: 15, backgroundColor: appTheme.white },
  content: { flexGrow: 1, paddingVertical: 20 },
  white: { color: appTheme.white },
  button: { minHeight: 50, padding: 10 },
  // Darker than the brand's green, on which white can't be read.
  whatsapp: { backgroundColor: '#2E7D32' },
  email: { backgroundColor: appTheme.electricBlue },
  post: { borderWidth: 1, borderColor: appTheme.dark, boxShadow: 'none' },
});
