/*
 * Explains that no supplier covers the region and offers ways to go on: try again, fill in the
 * supplier form or share an invitation. Trying again is left to the caller through `getProducts`.
 * The only state kept here is whether the form is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity } from '../../../components/uiKit';
import { share } from '../../../platform/share';
import { settings } from '../../../utils/settings';
import { SupplierLeadModal } from './SupplierLeadModal';

/**
 * Put together once, when the module is loaded. The two contact values in `settings` must be there
 * by then, and a later change to them doesn't reach this text.
 */
const invitation = `Já pensou em vender seus produtos online? Em um novo canal que vai lhe trazer novos clientes e sem custo algum para você? Entre em contato com a Saluvia através do e-mail: ${settings.PARTNERSHIPS_EMAIL} ou no nosso whatsapp: ${settings.PARTNERSHIPS_WHATSAPP} e saiba como ser um de nossos parceiros.`;

/** Shown if no pharmacy sells at the delivery place. */
export function NoSuppliersScreen({ getProducts }: { getProducts: () => void }) {
  // The flag only shows or hides the form. `SupplierLeadModal` stays mounted while it is closed,
  // so its hook keeps running.
  const [isLeadOpen, setLeadOpen] = useState(false);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text big bold center accessibilityRole="header">
        Não possuímos fornecedores nessa região
      </Text>
      <TouchableOpacity onPress={getProducts} style={styles.retry}>
        <Text center color={appTheme.dark}>
          Tentar novamente
        </Text>
      </TouchableOpacity>
      <Offer
        question="Você tem uma farmácia ou distribuidora de medicamentos?"
        answer="e seja um parceiro da Saluvia."
        onPress={() => setLeadOpen(true)}
      />
      <Offer
        question="Você conhece alguma farmácia ou distribuidora de medicamentos?"
        answer="e indique a Saluvia."
        // Closing the sheet without sharing is reported as a failure, but isn't one.
        onPress={() => share({ title: 'Saluvia', message: invitation }).catch(() => undefined)}
      />
      <SupplierLeadModal openModal={isLeadOpen} onClose={() => setLeadOpen(false)} />
    </ScrollView>
  );
}

/**
 * The two texts stand around the coloured " Aperte aqui ", so `answer` has to continue that
 * sentence: "Aperte aqui e indique a Saluvia."
 */
type OfferProps = { question: string; answer: string; onPress: () => void };

/**
 * Only the middle words look like a link, but the whole sentence reacts to the touch.
 */
const Offer = ({ question, answer, onPress }: OfferProps) => (
  <TouchableOpacity onPress={onPress} style={styles.offer}>
    <Text center>
      {question}
      <Text color={appTheme.blue}> Aperte aqui </Text>
      {answer}
    </Text>
  </TouchableOpacity>
);

/**
 * `flexGrow: 1` lets the content fill the page, so that it is centred when short and still scrolls
 * when it is higher than the screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appTheme.background },
  content: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  retry: {
    minHeight: 44,
    marginTop: 20,
    marginHorizontal: 20,
    marginBottom: 80,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: appTheme.dark,
    justifyContent: 'center',
  },
  offer: { minHeight: 44, marginBottom: 20, justifyContent: 'center' },
});
