/*
 * Lets the dialogs be opened by hand and shows the scrolling page and the PDF view in place.
 * Sheets are opened in two ways: question sheets stay mounted and are driven through handles,
 * while the news sheet and the name search follow flags held here. Answers and the chosen company
 * live in this component, and nothing is sent anywhere.
 */
import { useRef, useState } from 'react';
import type { SheetHandle } from '../../components/dialogs/BottomSheet';
import { QuestionSheet } from '../../components/dialogs/QuestionSheet';
import { SearchNamesModal } from '../../components/inputs/SearchNamesModal';
import { PageScroll } from '../../components/pages/PageScroll';
import { PdfDocument } from '../../components/pages/PdfDocument';
import { appTheme } from '../../components/theme';
import { Text } from '../../components/uiKit';
import { FeatureNewsSheet } from '../../features/home/shared/FeatureNewsSheet';
import { settings } from '../../utils/settings';
import { Opener } from '../Opener';
import { Sample, Samples } from '../Sample';

/**
 * Wrapped in objects because the search is told through `itemName` which field to read; rename the
 * field in both places.
 */
const companies = [
  'Aurora Energia',
  'Banco Ipê',
  'Café Serra Azul',
  'Drogaria Boa Vida',
  'Estaleiro Norte',
].map(company_name => ({ company_name }));

export default function Sheets() {
  // Each question sheet needs a handle of its own, as a shared one would point to only one of
  // them. Until a sheet is mounted its handle is null, so the buttons call it with `?.`.
  const question = useRef<SheetHandle>(null);
  const phone = useRef<SheetHandle>(null);
  const success = useRef<SheetHandle>(null);
  // Shared by the reason and the phone sheets, so text typed in one is also the value of the
  // other.
  const [answer, setAnswer] = useState('');
  // Confirming turns this on and nothing here finishes the sending, so the loading state can be
  // looked at for as long as needed. Closing the sheet turns it off, which makes the next opening
  // start with the form.
  const [isSending, setSending] = useState(false);
  // Mounts the news sheet instead of only showing it, so each opening starts with fresh state;
  // `onClose` must reset the flag, or the button couldn't open it again.
  const [helpWanted, setHelpWanted] = useState(false);
  const [isSearching, setSearching] = useState(false);
  // Also labels the button that opens the search: the last chosen name is shown, with the
  // component's name as fallback when it is empty.
  const [company, setCompany] = useState('');
  return (
    <Samples>
      <Opener name="QuestionSheet" onPress={() => question.current?.open()} />
      <QuestionSheet
        reference={question}
        question="Qual o motivo para o cancelamento?"
        info="Sua resposta nos ajuda a melhorar."
        placeholder="Escreva aqui"
        value={answer}
        onChangeText={setAnswer}
        TextConfirm="Enviar"
        onConfirm={() => setSending(true)}
        TextCancel="Voltar"
        onClose={() => setSending(false)}
        loading={isSending}
        loadingMessage="Enviando sua resposta"
      />
      <Opener name="QuestionSheet, phone" onPress={() => phone.current?.open()} />
      <QuestionSheet
        reference={phone}
        question="Informe seu número de telefone!"
        inputType="phone"
        placeholder="Número de telefone"
        value={answer}
        onChangeText={setAnswer}
        TextConfirm="Salvar"
        TextCancel="Voltar"
      />
      <Opener name="QuestionSheet, success" onPress={() => success.current?.open()} />
      <QuestionSheet
        reference={success}
        success
        messageSuccess="Compra realizada com sucesso!"
        total={59.9}
        economy={12}
        notNow={() => success.current?.close()}
      />
      <Opener name="FeatureNewsSheet" onPress={() => setHelpWanted(true)} />
      {helpWanted && (
        <FeatureNewsSheet
          openUrl="userv2/messages-modal?id=2"
          openAgain
          onClose={() => setHelpWanted(false)}
        />
      )}
      <Opener name={company || 'SearchNamesModal'} onPress={() => setSearching(true)} />
      <SearchNamesModal
        openSearch={isSearching}
        onClose={() => setSearching(false)}
        onPress={name => {
          setCompany(name);
          // The search is controlled by `isSearching`, so choosing a name has to close it here;
          // `setCompany` alone would only change the button's label behind it.
          setSearching(false);
        }}
        searchNames={companies}
        itemName="company_name"
        title="Pesquise sua empresa"
        helpText={() => 'Não encontrou sua empresa? Clique aqui'}
        emptyListText="Empresa não encontrada"
        closeOnPressEnter={false}
        placeholder="Nome da empresa"
      />
      <Sample name="PageScroll" height={160}>
        <PageScroll showHeader enableContainer backgroundPage={{ backgroundColor: appTheme.background }}>
          <Text>O conteúdo da página</Text>
        </PageScroll>
      </Sample>
      <Sample name="PdfDocument" height={400}>
        <PdfDocument url={settings.TERMS_OF_USE_URL} />
      </Sample>
      <Sample name="PdfDocument that isn't there" height={160}>
        <PdfDocument url={`${settings.IMAGE_HOST}/missing.pdf`} />
      </Sample>
    </Samples>
  );
}
