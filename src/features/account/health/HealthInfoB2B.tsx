/*
 * Draws the health form, while useHealthInfo keeps the answers and does the loading and saving.
 * Each field shows its value from the merged form and sends back only the part it edits through
 * change. A validation or saving message reaches the user in the bottom sheet, which the hook
 * opens through the alertSheet ref. After a new member's save, the welcome window opens over the
 * form as soon as its lines are set.
 */
import { StyleSheet } from 'react-native';
import { BtnGradientDefault } from '../../../components/buttons/BtnGradientDefault';
import { UnderlineBtn } from '../../../components/buttons/UnderlineBtn';
import { BottomSheet } from '../../../components/dialogs/BottomSheet';
import { Icon } from '../../../components/Icon';
import { SelectField } from '../../../components/inputs/SelectField';
import { TextField } from '../../../components/inputs/TextField';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { PageScroll } from '../../../components/pages/PageScroll';
import { appTheme, baseStyles } from '../../../components/theme';
import { Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { DiseaseChoice } from './DiseaseChoice';
import { isAnswered, typeDecimal } from './healthRules';
import { useHealthInfo } from './useHealthInfo';
import { WelcomeModal } from './WelcomeModal';
import { YesNoQuestion } from './YesNoQuestion';

/**
 * The form stores the value, and the name is only for display. With no gender chosen the lookup
 * finds nothing, so selectedText is undefined.
 */
const genders = [
  { name: 'Masculino', value: 'M' },
  { name: 'Feminino', value: 'F' },
  { name: 'Outro', value: 'O' },
];

/** The user's health data. New members of a company are asked for it at their first start, then see a welcome. */
export function HealthInfoB2B(props: ScreenProps<'HealthInfoB2B'>) {
  // The ref is taken out by name because both the sheet and its "Fechar" button use it; the other
  // members stay together in screen.
  const { form, change, alertSheet, ...screen } = useHealthInfo(props);
  // Comes after the hook, so the hooks run in the same order on every render. Typed answers live
  // in the hook, not in the fields, and survive while the loading screen replaces them. A failed
  // load does not end here: the form is drawn with a retry link above it.
  if (screen.isLoading) return <LoadingScreen />;
  // The length limits leave room for the text before typeDecimal moves the comma. For a height of
  // 1,75 the field shows "0,17", the next digit makes it "0,175", which has five characters, and
  // typeDecimal turns that into "1,75"; a limit of four would block that digit. In the same way a
  // weight passes through "12,050" to become "120,50". The questions on diseases are drawn only
  // after a "yes"; a later "no" hides them but leaves their answers in the form, so they return
  // with another "yes".
  return (
    <PageScroll backgroundPage={baseStyles.bgWhite} enableContainer>
      <View style={styles.title}>
        <Text big bold center accessibilityRole="header">
          Informações de Saúde
        </Text>
      </View>
      {screen.hasFailed && (
        <View mt={15} accessibilityLiveRegion="polite">
          <Text center>Não conseguimos carregar as respostas que você já deu.</Text>
          <UnderlineBtn btnLabel="Tentar de novo" onPress={screen.load} />
        </View>
      )}

      <Text mt={20}>Informe seu gênero:</Text>
      <SelectField
        label="Gênero"
        placeholder="Selecione seu gênero"
        selected={form.user_gender}
        selectedText={genders.find(({ value }) => value === form.user_gender)?.name}
        list={genders}
        onSelect={({ value }) => change({ user_gender: value })}
        icon="keyboard-arrow-down"
      />
      <View mt={20}>
        <TextField
          label="Seu peso (em kg):"
          placeholder="00.00 Kg"
          keyboardType="number-pad"
          autoCorrect={false}
          maxLength={6}
          value={form.user_weight}
          onChangeText={text => change({ user_weight: typeDecimal(text) })}
        />
      </View>
      <View mt={20}>
        <TextField
          label="Sua altura (em metros):"
          placeholder="Altura em metros (ex: 1.75)"
          keyboardType="number-pad"
          autoCorrect={false}
          maxLength={5}
          value={form.user_height}
          onChangeText={text => change({ user_height: typeDecimal(text) })}
        />
      </View>
      <YesNoQuestion
        question="Você fuma?"
        value={form.user_smoker}
        onAnswer={user_smoker => change({ user_smoker })}
      />
      <YesNoQuestion
        question="Faz uso de medicação contínua?"
        value={form.user_continuous}
        onAnswer={user_continuous => change({ user_continuous })}
      />
      <YesNoQuestion
        question="Possui alguma doença crônica?"
        value={form.user_chronic}
        onAnswer={user_chronic => change({ user_chronic })}
      />
      {form.user_chronic && (
        <>
          <DiseaseChoice
            chosen={form.user_health_chronic}
            onChange={user_health_chronic => change({ user_health_chronic })}
          />
          <Text mt={20}>Outras doença(s) crônica(s):</Text>
          <Text size={10}>Informe aqui, caso os nomes não estejam na lista</Text>
          <TextField
            accessibilityLabel="Outras doença(s) crônica(s)"
            placeholder="Digite uma ou mais"
            value={form.anotherDiseases}
            onChangeText={anotherDiseases => change({ anotherDiseases })}
          />
        </>
      )}
      <View my={20}>
        <BtnGradientDefault
          btnLabel="Salvar"
          btnDisabled={!isAnswered(form)}
          isLoading={screen.isSaving}
          isLoadingColor={appTheme.white}
          btnRadius={{ borderRadius: 30 }}
          btnSize={{ minHeight: 50 }}
          onPress={screen.save}
        />
      </View>

      <BottomSheet
        ref={alertSheet}
        height={250}
        duration={200}
        style={{ height: 'auto', minHeight: 250 }}
        label="Atenção"
      >
        <View alignItems="center" px="20px" pb={20} gap={15}>
          <Icon family="MaterialIcons" name="warning" size={50} color={appTheme.black} />
          <Text center size={19}>
            {screen.message}
          </Text>
          <Text center size={13}>
            Não se preocupe, a gente precisa destas informações para ajudar você!
          </Text>
          <TouchableOpacity onPress={() => alertSheet.current?.close()} px="50px" py="10px">
            <Text size={13} color={appTheme.electricBlue}>
              Fechar
            </Text>
          </TouchableOpacity>
        </View>
      </BottomSheet>
      <WelcomeModal welcomeInfo={screen.welcomeInfo} onPress={screen.leaveWelcome} />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 10, borderTopWidth: 0.8, borderBottomWidth: 0.8, borderColor: appTheme.gray },
});
