import { type Ref, useEffect, useRef } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { BrandGradient } from '../buttons/BrandGradient';
import { MaskedInput } from '../inputs/MaskedInput';
import { LoadingScreen } from '../pages/LoadingScreen';
import { SuccessShareView } from '../pages/SuccessShareView';
import { appTheme } from '../theme';
import { ScrollView, Text, TouchableOpacity, View } from '../uiKit';
import { BottomSheet, type SheetHandle } from './BottomSheet';
import { useOwnHandle } from './useOwnHandle';

type Props = {
  reference: Ref<SheetHandle>;
  question?: string;
  info?: string;
  placeholder?: string;
  value?: string;
  onChangeText?: (text: string) => void;
  /** Any value asks for a phone number in place of a text. */
  inputType?: string;
  TextConfirm?: string;
  /** Called by the confirm button. The caller then checks and sends the answer, and switches the views. */
  onConfirm?: () => void;
  TextCancel?: string;
  /** Runs at every closing, and once more for the cancel button. */
  onClose?: () => void;
  loading?: boolean;
  loadingMessage?: string;
  success?: boolean;
  messageSuccess?: string;
} & Omit<React.ComponentProps<typeof SuccessShareView>, 'message'>;

/** Asks one question with one typed answer; can also show a loading or a success view. */
export function QuestionSheet({ reference, onClose, ...props }: Props) {
  const { economy } = props;
  const [sheet, attachSheet] = useOwnHandle(reference);
  const isFirstDrawing = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new purchase closes the summary of the last one
  useEffect(() => {
    if (!isFirstDrawing.current) sheet.current?.close();
    isFirstDrawing.current = false;
  }, [economy]);

  const cancel = () => {
    sheet.current?.close();
    onClose?.();
  };
  return (
    <BottomSheet ref={attachSheet} onClose={onClose} label={props.question || 'Pergunta'}>
      <View flex={1}>
        <Content {...props} cancel={cancel} />
      </View>
    </BottomSheet>
  );
}

function Content({ cancel, ...props }: Omit<Props, 'reference' | 'onClose'> & { cancel: () => void }) {
  if (props.success) {
    const { total, economy, isPix, invitation, notNow, onFinalizeShare } = props;
    const purchase = { total, economy, isPix, invitation, notNow, onFinalizeShare };
    return <SuccessShareView {...purchase} message={props.messageSuccess || 'Obrigado por adicionar'} />;
  }
  if (props.loading) return <LoadingScreen message={props.loadingMessage} />;
  const field = {
    value: props.value ?? '',
    onChangeText: props.onChangeText,
    placeholder: props.placeholder,
    accessibilityLabel: props.placeholder || props.question,
    style: styles.answer,
  };
  return (
    // Scrolls only if the keyboard leaves less room than the form needs.
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.form}>
      <Text big center color={appTheme.third} fontFamily={appTheme.MontserratExtraBold}>
        {props.question}
      </Text>
      {!!props.info && <Text mt={10}>{props.info}</Text>}
      {props.inputType ? <MaskedInput {...field} kind="phone" /> : <TextInput {...field} />}
      <TouchableOpacity onPress={props.onConfirm} style={styles.confirm}>
        <BrandGradient style={styles.confirmFill}>
          <Text color={appTheme.white} fontFamily={appTheme.MontserratExtraBold}>
            {props.TextConfirm}
          </Text>
        </BrandGradient>
      </TouchableOpacity>
      <TouchableOpacity onPress={cancel} style={styles.cancel}>
        <Text color={appTheme.third} fontFamily={appTheme.MontserratExtraBold}>
          {props.TextCancel}
        </Text>
      </TouchableOpacity>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Narrow at the sides, so that the longest hint fits on a small phone.
  form: { flexGrow: 1, paddingVertical: 20, paddingHorizontal: 12, backgroundColor: appTheme.background },
  answer: {
    minHeight: 44,
    marginTop: 20,
    paddingHorizontal: 10,
    borderRadius: 10,
    color: appTheme.black,
    backgroundColor: appTheme.white,
    fontFamily: appTheme.MontserratMedium,
    fontSize: appTheme.medium,
  },
  confirm: { marginTop: 20, marginBottom: 15 },
  confirmFill: { minHeight: 44, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  cancel: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
});
