/*
 * Gives the general question sheet the texts for reporting a missing product. The typed text and
 * the sending state live with the parent, which passes them in as `report`; nothing is kept here.
 */
import type { ComponentProps } from 'react';
import { QuestionSheet } from '../../../components/dialogs/QuestionSheet';

type Report = { text: string; setText: (text: string) => void; send: () => void; isSending: boolean };

/**
 * Just these four settings are left to the caller; the remaining texts are fixed below.
 */
type Props = Pick<ComponentProps<typeof QuestionSheet>, 'reference' | 'question' | 'success' | 'onClose'> & {
  report: Report;
};

/** Asks for the name of a product that wasn't found. */
export const MissingProductSheet = ({ report, ...sheet }: Props) => (
  <QuestionSheet
    {...sheet}
    info="Informe o nome ou a descrição completa do produto para que possamos adicionar ele em breve"
    placeholder="Digite o nome ou a descrição do produto"
    value={report.text}
    onChangeText={report.setText}
    TextConfirm="Confirmar"
    onConfirm={report.send}
    TextCancel="Cancelar"
    loading={report.isSending}
  />
);
