import { shareContent } from '../../platform/shareContent';
import { formatMoney } from '../../utils/formatMoney';
import { GradientButton } from '../buttons/GradientButton';
import { images } from '../images';
import { appTheme } from '../theme';
import { Image, ScrollView, Text, TouchableOpacity } from '../uiKit';

type Props = {
  message: string;
  /** Any value that isn't empty or 0 adds the summary of the purchase and the invitation. */
  economy?: number | string;
  total?: number | string;
  subsidyValue?: number | string;
  notNow?: () => void;
  onFinalizeShare?: () => void;
  details?: boolean;
};

const INVITATION = 'Use o Saluvia para comprar seus medicamentos ou produtos com melhor preço. Baixe grátis';

/** What a sheet or screen shows once an action has succeeded. */
export function SuccessShareView({ message, economy, total, notNow, onFinalizeShare }: Props) {
  return (
    <ScrollView flex={1} px={20} pb={10}>
      <Image source={images.ok} height={200} width={1} resizeMode="contain" />
      <Text big center mt={20} fontFamily={appTheme.MontserratExtraBold}>
        {message}
      </Text>
      {!!Number(total) && !!economy && (
        <Text center mt={20}>{`Você pagou: ${formatMoney(Number(total))}`}</Text>
      )}
      {!!economy && (
        <>
          <GradientButton
            text="Convidar um amigo"
            onPress={() => shareContent(INVITATION, undefined, onFinalizeShare)}
          />
          <TouchableOpacity onPress={notNow} mt={20} p={10}>
            <Text bold center color={appTheme.gray48} style={{ textDecorationLine: 'underline' }}>
              Fechar
            </Text>
          </TouchableOpacity>
        </>
      )}
    </ScrollView>
  );
}
