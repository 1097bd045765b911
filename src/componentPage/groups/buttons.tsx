/*
 * Draws the shared buttons in the looks they can take: plain, coloured, with an icon, loading and
 * disabled. Each of them except the loading footer gets the same handler, which raises a counter
 * shown at the top, so that a press has a visible effect without opening anything. Loading and
 * disabled buttons get the handler as well: whether the counter moves shows how the component
 * treats a press in that state. The count is kept in this page alone and is back at zero when the
 * page is mounted again.
 */
import { useState } from 'react';
import { BtnDefault } from '../../components/buttons/BtnDefault';
import { BtnGradientDefault } from '../../components/buttons/BtnGradientDefault';
import { ComponentButtonGradient } from '../../components/buttons/ComponentButtonGradient';
import { ComponentButtonOutline } from '../../components/buttons/ComponentButtonOutline';
import { ComponentFooter, ComponentFooterLoading } from '../../components/buttons/ComponentFooter';
import { FloatingGradientButton } from '../../components/buttons/FloatingGradientButton';
import { GradientBtn } from '../../components/buttons/GradientBtn';
import { GradientButton } from '../../components/buttons/GradientButton';
import { UnderlineBtn } from '../../components/buttons/UnderlineBtn';
import { appTheme, baseStyles } from '../../components/theme';
import { Text, View } from '../../components/uiKit';
import { Sample, Samples } from '../Sample';

export default function Buttons() {
  // One counter serves the whole page, so it tells that a press arrived but not which button sent
  // it. To try a button, compare the number before and after: from 4 to 5 is one press delivered,
  // 4 staying at 4 is a press held back, and from 4 to 6 means that the handler ran twice.
  const [presses, setPresses] = useState(0);
  // Adds to the count that React passes in, not to the `presses` of this drawing. Two calls before
  // the next redraw therefore lead from 0 to 2, where `presses + 1` would set 1 both times. It
  // takes no arguments, so it suits each button no matter what that passes to its handler.
  const onPress = () => setPresses(count => count + 1);
  // In the outline sample the labels are also the keys, so no two looks may share one, and the
  // handler follows the spread so that a look can't replace it. The floating button is given a
  // parent 120 high, which `Sample` outlines, because without a height there would be no area for
  // it to float in.
  return (
    <Samples>
      <Text>Presses: {presses}</Text>
      <Sample name="GradientButton">
        <GradientButton text="Continuar" onPress={onPress} />
        <GradientButton text="Excluir conta" danger onPress={onPress} />
        <GradientButton text="Abrir no WhatsApp" color={appTheme.greenWhatsapp} onPress={onPress} />
      </Sample>
      <Sample name="GradientButton: loading, disabled, flush">
        <GradientButton text="Enviando" loading onPress={onPress} />
        <GradientButton text="Continuar" disable color={appTheme.gray48} onPress={onPress} />
        <GradientButton text="Sem margem" style={{ marginTop: 0 }} onPress={onPress} />
      </Sample>
      <Sample name="GradientBtn, UnderlineBtn">
        <GradientBtn btnLabel="Confirmar" onPress={onPress} />
        <UnderlineBtn btnLabel="Agora não" onPress={onPress} />
        <UnderlineBtn btnLabel="Cancelar assinatura" size={15} textColor={appTheme.blue} onPress={onPress} />
      </Sample>
      <Sample name="ComponentButtonGradient">
        <ComponentButtonGradient label="Comprar agora" onPress={onPress} />
      </Sample>
      <Sample name="ComponentButtonOutline: plain, icon, disabled, colours">
        {[
          { label: 'Ver produto' },
          { label: 'Ligar', icon: 'phone' as const, iconColor: appTheme.blue },
          { label: 'Indisponível', disabled: true },
          { label: 'Recusar', red: true, disabled: true },
          { label: 'Detalhes', blue: true },
          { label: 'Aceitar', green: true },
        ].map(look => (
          <View key={look.label} row mb={2}>
            <ComponentButtonOutline {...look} onPress={onPress} />
          </View>
        ))}
      </Sample>
      <Sample name="BtnGradientDefault: labels, icon, loading, disabled">
        <BtnGradientDefault
          btnLabel="Adicionar ao carrinho"
          btnRadius={baseStyles.radius_10}
          onPress={onPress}
        />
        <BtnGradientDefault
          btnLabel="Pagar com subsídio"
          btnLabelSmall="Saldo de R$ 120,00"
          btnRadius={baseStyles.radius_10}
          onPress={onPress}
        />
        <BtnGradientDefault
          btnLabel=""
          btnIcon="add-shopping-cart"
          btnIconColor={appTheme.white}
          btnRadius={baseStyles.radius_10}
          onPress={onPress}
        />
        <BtnGradientDefault
          btnLabel="Carregando"
          isLoading
          isLoadingColor={appTheme.white}
          btnSize={baseStyles.btnMd}
          btnRadius={baseStyles.radius_10}
          onPress={onPress}
        />
        <BtnGradientDefault
          btnLabel="Indisponível"
          btnLabelSmall="Volte amanhã"
          btnDisabled
          btnRadius={baseStyles.radius_10}
          onPress={onPress}
        />
      </Sample>
      <Sample name="BtnDefault: icon, plain, loading">
        <BtnDefault
          btnLabel="Enviar receita"
          btnIcon="camera"
          btnIconColor={appTheme.blue}
          btnLabelColor={baseStyles.textBlue}
          btnColor={baseStyles.bgWhite}
          btnRadius={baseStyles.radius_10}
          btnbBorderColor={baseStyles.borderGreyLighten4}
          onPress={onPress}
        />
        <BtnDefault
          btnLabel="Finalizar compra"
          btnLabelColor={baseStyles.textWhite}
          btnColor={baseStyles.bgEnd}
          btnRadius={baseStyles.radius50}
          btnTextSize={baseStyles.h5}
          btnShadow={baseStyles.shadowLg}
          onPress={onPress}
        />
        <BtnDefault btnLabel="Carregando" isLoading isLoadingColor={appTheme.blue} onPress={onPress} />
      </Sample>
      <Sample name="ComponentFooter: enabled, disabled, loading">
        <ComponentFooter label="Ir para o pagamento" onPress={onPress} />
        <ComponentFooter label="Ir para o pagamento" disabled onPress={onPress} />
        <ComponentFooterLoading />
      </Sample>
      <Sample name="FloatingGradientButton" height={120}>
        <FloatingGradientButton text="Ver carrinho" onPress={onPress} />
      </Sample>
    </Samples>
  );
}
