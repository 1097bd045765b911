/*
 * Shows the treatment that is selected in the shared context: its facts, its criteria, and buttons
 * to enrol or to share it. The treatment doesn't come with the route, so whoever opens this screen
 * must select it first. The enrolment form reads the same selection, which is why nothing is
 * passed to it either.
 */
import { GradientButton } from '../../components/buttons/GradientButton';
import { TextList } from '../../components/texts/TextList';
import { appTheme } from '../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../components/uiKit';
import { share } from '../../platform/share';
import type { ScreenProps } from '../../types/navigation';
import type { SpecialProduct } from '../../types/treatments';
import { useSpecialProductsContext } from './SpecialProductsContext';

/**
 * The order here is the order on the screen. The titles also serve as React keys, so they must
 * differ. A fact without a value keeps its heading, above an empty text.
 */
const facts = (treatment: SpecialProduct) => [
  { title: 'Descrição do Tratamento', value: treatment.ds_product },
  { title: 'Descrição da Categoria do Tratamento', value: treatment.ds_product_category },
  { title: 'Imunoterapia', value: treatment.immunotherapy },
  { title: 'Patrocinador', value: treatment.sponsor },
  { title: 'Necessita Bloco Tumoral', value: treatment.need_tumor_block },
  { title: 'Controle de Tratamento', value: treatment.treatment_control },
  { title: 'Medicação de Estudo', value: treatment.study_medication },
  { title: 'Tratamento Desejado', value: treatment.desired_treatment },
];

/**
 * Compares with true and false strictly, because the facts may also be texts: true gives "Sim", 0
 * gives "0", null gives an empty text, and a string stays as it is.
 */
const written = (value: unknown) => (value === true ? 'Sim' : value === false ? 'Não' : String(value ?? ''));

/** What a free treatment is, and who may take part. */
export function SpecialProductDetail({ navigation }: ScreenProps<'SpecialProductDetail'>) {
  const { selectedItem: treatment } = useSpecialProductsContext();
  // Without a selection there is nothing to draw, and the code below can rely on a treatment.
  if (!treatment) return null;
  const { treatment_link: url } = treatment;
  // A share that fails is dropped without a message.
  const shareWithDoctor = () =>
    share({
      title: 'Compartilhar',
      subject: 'Compartilhar',
      message: 'Dê uma olhada nesse tratamento',
      url: url || undefined,
    }).catch(() => undefined);
  // The facts scroll, while the buttons stay in view below them. `!!url` makes an empty link a
  // plain false, since React Native doesn't accept a bare string outside a `Text`.
  return (
    <View flex={1} bg={appTheme.white}>
      <ScrollView flex={1} contentContainerStyle={{ padding: 20, gap: 15 }}>
        <View>
          <Text bold middle accessibilityRole="header">
            {treatment.nm_product_category}
          </Text>
          <Text middle>{treatment.nm_product}</Text>
        </View>
        {facts(treatment).map(({ title, value }) => (
          <View key={title}>
            <Heading>{title}</Heading>
            <Text>{written(value)}</Text>
          </View>
        ))}
        <Criteria title="Critérios de Inclusão" type="1" treatment={treatment} />
        <Criteria title="Critérios de Exclusão" type="0" treatment={treatment} />
      </ScrollView>
      <View px={20} pb={20} gap={10}>
        <GradientButton text="Inscreva-se" onPress={() => navigation.navigate('SpecialProductForm')} />
        {!!url && (
          <TouchableOpacity onPress={shareWithDoctor} minHeight={24}>
            <Text bold center color={appTheme.blue}>
              Compartilhar com médico
            </Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

/**
 * The header role lets screen readers announce the title as a heading.
 */
const Heading = ({ children }: { children: string }) => (
  <Text bold accessibilityRole="header">
    {children}
  </Text>
);

/**
 * "1" selects the criteria for inclusion and "0" those for exclusion, as the two uses above show.
 */
type CriteriaProps = { title: string; type: '0' | '1'; treatment: SpecialProduct };

/**
 * `String` lets the number 1 and the text "1" both match type "1". A criterion with a null type
 * matches neither list. If the treatment has no `usage_reasons`, the heading stands alone.
 */
const Criteria = ({ title, type, treatment }: CriteriaProps) => (
  <View>
    <Heading>{title}</Heading>
    {treatment.usage_reasons
      ?.filter(({ st_criteria_type }) => String(st_criteria_type) === type)
      .map(({ id, ds_criteria }) => (
        <TextList key={id} item={ds_criteria} mediumTiny />
      ))}
  </View>
);
