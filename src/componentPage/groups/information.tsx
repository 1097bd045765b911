/*
 * Shows help and information components filled with sample texts. Most samples are static and get
 * their content from the constants or from inline props. The exception is DescriptionModal, whose
 * visibility is a flag in the page component: the opener sets it and the modal's onClose clears
 * it.
 */
import { useState } from 'react';
import { DescriptionModal } from '../../components/dialogs/DescriptionModal';
import { Details, PageInfo } from '../../components/pages/pageParts';
import { ExpandableText } from '../../components/texts/ExpandableText';
import { Text } from '../../components/uiKit';
import { SubscriptionItem } from '../../features/benefits/shared/SubscriptionItem';
import { InformationPage } from '../../features/documents/shared/InformationPage';
import { Opener } from '../Opener';
import { Sample, Samples } from '../Sample';

/**
 * A description may be a plain string or a list of numbered paragraphs, and both forms appear
 * here. The ids inside a description are unique only within it: the first question has paragraphs
 * 1 and 2, while 1 and 2 are also ids of questions.
 */
const items = [
  {
    id: 1,
    title: 'Como acompanho meu pedido?',
    description: [
      { id: 1, description: 'Abra a aba Pedidos e toque no pedido.' },
      { id: 2, description: 'Avisamos você a cada mudança.' },
    ],
  },
  { id: 2, title: 'Quais são as formas de pagamento?', description: 'Cartão de crédito, Pix e boleto.' },
  { id: 3, title: 'Posso cancelar uma compra programada?', description: 'Sim, sem nenhum custo.' },
];

/**
 * Paired with LONG under the same limit of two lines, to show ExpandableText with and without text
 * to hide. PageInfo and Details reuse it.
 */
const SHORT = 'Um texto curto.';
/**
 * Has to stay long enough to pass two lines on a wide screen, or the sample would no longer show
 * the cut text.
 */
const LONG =
  'O medicamento é indicado para o alívio temporário da febre e de dores leves a moderadas, como dor de cabeça, dor de dente, dor nas costas e dores musculares associadas a gripes e resfriados.';

export default function Information() {
  // Starts false, so the modal is hidden until its opener is pressed.
  const [isOpen, setOpen] = useState(false);
  // The second SubscriptionItem leaves out rightInfoList and so shows the item with its left
  // column alone. itemExtraBox is a function that returns the extra content, not a ready element.
  return (
    <Samples>
      <Sample name="InformationPage" height={560}>
        <InformationPage
          title="Estamos aqui para te ajudar"
          subtitle="Central de ajuda"
          description="Encontre respostas para as [b]dúvidas[b] mais comuns."
          items={items}
          itemsTitle="FAQ"
          searchPlaceholder="Pesquisar por respostas"
          itemExtraBox={() => <Text minimum>Isso foi útil?</Text>}
        />
      </Sample>
      <Sample name="ExpandableText">
        <ExpandableText active numberOfLines={2}>
          {LONG}
        </ExpandableText>
        <ExpandableText active numberOfLines={2}>
          {SHORT}
        </ExpandableText>
      </Sample>
      <Sample name="SubscriptionItem">
        <SubscriptionItem
          leftInfoList={[
            { label: 'Paciente', value: 'Beatriz Amorim Sales' },
            { label: 'Programa', value: 'Tratamentos especiais' },
          ]}
          rightInfoList={[{ label: 'Status', value: 'Aprovado', color: 'green', bold: true }]}
        />
        <SubscriptionItem leftInfoList={[{ label: 'Paciente', value: 'Miguel' }]} />
      </Sample>
      <Sample name="PageInfo, Details">
        <PageInfo>{SHORT}</PageInfo>
        <Details>{SHORT}</Details>
      </Sample>
      <Opener name="DescriptionModal" onPress={() => setOpen(true)} />
      <DescriptionModal
        open={isOpen}
        onClose={() => setOpen(false)}
        title="Subsídio"
        subtitle="Como funciona"
        description={['Sua empresa paga [b]uma parte[b] da compra.', 'O saldo volta todo mês.']}
        style={{ flex: 0.5 }}
        renderButton
      />
    </Samples>
  );
}
