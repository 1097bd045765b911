/*
 * Shows a full-screen tutorial on leaving a paper prescription in a locker. It starts with a page
 * that offers the explanation or a way out, and isExplaining switches from there to the slides.
 * Leaving the slides goes through finish, which notes the tutorial as seen, while leaving the
 * first page just calls skip. The parent owns whether the modal is open, so skip has to set isOpen
 * to false. Inside the slides, swipes on the pictures and swipes between slides compete, and touch
 * handlers decide between them.
 */
import { type ComponentType, useState } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { useDispatch } from 'react-redux';
import { CloseButton } from '../../../components/buttons/CloseButton';
import { GradientButton } from '../../../components/buttons/GradientButton';
import { SafeAreaModal } from '../../../components/dialogs/SafeAreaModal';
import { PrescriptionSheetDrawing } from '../../../components/illustrations/PrescriptionSheetDrawing';
import { PrescriptionSheetDrawingWide } from '../../../components/illustrations/PrescriptionSheetDrawingWide';
import { TutorialDonePicture } from '../../../components/illustrations/TutorialDonePicture';
import { TutorialIntroPicture } from '../../../components/illustrations/TutorialIntroPicture';
import { TutorialLockerPicture } from '../../../components/illustrations/TutorialLockerPicture';
import { IntroSlider } from '../../../components/lists/IntroSlider';
import { PageDots } from '../../../components/lists/PageDots';
import { Pager } from '../../../components/lists/Pager';
import { appTheme } from '../../../components/theme';
import { ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { Creators as TutorialActions } from '../../../store/tutorial';

type Picture = ComponentType<SvgProps>;
/**
 * A slide with several pictures lets the user page through them. isCentred affects the title
 * alone. The texts serve as their own React keys, so two on the same slide must differ.
 */
type Slide = { pictures: Picture[]; title: string; isCentred?: boolean; texts: string[] };

/**
 * A function and not a constant, because the second slide depends on the locker: one text tells
 * the user to follow the deposit instructions in the app, the other to turn on Bluetooth and press
 * the open button.
 */
const slidesFor = (otherLocker: boolean): Slide[] => [
  {
    pictures: [PrescriptionSheetDrawing, PrescriptionSheetDrawingWide],
    title: 'Confira se a(s) receita(s) contém os dados pessoais todos preenchidos.',
    texts: ['Preencha seu nome e endereço além do campo de "Identificação do comprador".'],
  },
  {
    pictures: [TutorialLockerPicture],
    title: 'Abra o locker e deixe sua receita',
    texts: [
      otherLocker
        ? 'Com a receita corretamente preenchida, vá até o armário da Saluvia e siga as instruções de depósito apresentadas no app'
        : 'Com a receita corretamente preenchida, vá até o armário da Saluvia, ligue o bluetooth e aperte o botão abrir, coloque a receita no armário aberto e feche a porta.',
    ],
  },
  {
    pictures: [TutorialDonePicture],
    title: 'Tudo pronto!',
    isCentred: true,
    texts: [
      'Você pode acompanhar o seu pedido diretamente pelo aplicativo',
      'Caso ocorra algum imprevisto, entraremos em contato com você!',
    ],
  },
];

type Props = {
  isOpen: boolean;
  /** Called when the user leaves the tutorial, on any of its pages. */
  skip: () => void;
  otherLocker: boolean;
};

/** How to leave a paper prescription in a locker: a page that asks whether to explain it, and the explanation. */
export function LockerTutorial({ isOpen, skip, otherLocker }: Props) {
  const dispatch = useDispatch();
  // Outlives a closed modal, since OrderLocker keeps this component mounted and only changes
  // isOpen.
  const [isExplaining, setExplaining] = useState(false);
  // Serves the end of the slides, their skip button and the system's back request while they are
  // shown.
  const finish = () => {
    dispatch(TutorialActions.seePrescription());
    // Without this reset, the next opening would start in the slides instead of on the first page.
    setExplaining(false);
    skip();
  };
  return (
    <SafeAreaModal
      visible={isOpen}
      animationType="fade"
      // Stays above the locker's instructions, which the order opens by itself.
      overOthers
      accessibilityLabel="Como deixar a receita no locker"
      onRequestClose={isExplaining ? finish : skip}
    >
      {isExplaining ? (
        <Explanation slides={slidesFor(otherLocker)} onEnd={finish} />
      ) : (
        <Opening onSkip={skip} onStart={() => setExplaining(true)} />
      )}
    </SafeAreaModal>
  );
}

function Opening({ onSkip, onStart }: { onSkip: () => void; onStart: () => void }) {
  // Read through the hook, so the picture follows a rotation or a resized window. A window of 400
  // by 800 gives it 360 by 200.
  const { width, height } = useWindowDimensions();
  return (
    <View flex={1}>
      <View p={10}>
        <CloseButton onPress={onSkip} />
      </View>
      <ScrollView flex={1} contentContainerStyle={{ padding: 20, gap: 20 }}>
        <View alignItems="center">
          <TutorialIntroPicture width={width * 0.9} height={height * 0.25} />
        </View>
        <Text middle bold center accessibilityRole="header">
          Alguns de seus medicamentos precisam da apresentação da receita
        </Text>
        <Text center>Mas não se preocupe, é muito simples finalizar a compra</Text>
        <GradientButton text="Vamos lá" onPress={onStart} />
        <Text bold center>
          já sabe o que fazer?
        </Text>
        <TouchableOpacity alignSelf="center" p={10} onPress={onSkip}>
          <Text center color={appTheme.electricBlue}>
            Pular explicação
          </Text>
        </TouchableOpacity>
      </ScrollView>
    </View>
  );
}

function Explanation({ slides, onEnd }: { slides: Slide[]; onEnd: () => void }) {
  /** Locks the slides while the user touches the pictures: on phones the slides would take their swipes. */
  const [isOnPictures, setOnPictures] = useState(false);
  // Touches bubble from the inside out, so this handler gets those that the pictures have not
  // stopped. A touch on the title or texts unlocks the slides at its very start, in time for the
  // same swipe to turn the page.
  return (
    <View flex={1} onTouchStart={() => setOnPictures(false)}>
      <IntroSlider
        slides={slides}
        onSkip={onEnd}
        onDone={onEnd}
        alwaysSkip
        isLocked={isOnPictures && Platform.OS !== 'web'}
        renderSlide={({ pictures, title, isCentred, texts }) => (
          <ScrollView flex={1}>
            <View
              onTouchStart={event => {
                // Without this, the same touch would go on to the outer handler, which would set
                // the state back to false after the line below had set it to true, and the slides
                // would never lock.
                event.stopPropagation();
                // Nothing resets this when the finger lifts: the slides stay locked until a touch
                // lands outside the pictures.
                setOnPictures(true);
              }}
            >
              <Pictures pictures={pictures} />
            </View>
            <View px="20px" pb="20px" gap={16}>
              <Text
                big
                center={isCentred}
                fontFamily={appTheme.MontserratExtraBold}
                accessibilityRole="header"
              >
                {title}
              </Text>
              {texts.map(text => (
                <Text key={text}>{text}</Text>
              ))}
            </View>
          </ScrollView>
        )}
      />
    </View>
  );
}

/**
 * Pages through one slide's pictures. Each drawing gets 80% of the window's width and 40% of its
 * height, so 320 by 320 in a window of 400 by 800.
 */
function Pictures({ pictures }: { pictures: Picture[] }) {
  const { width, height } = useWindowDimensions();
  // Pager reports the page and PageDots shows it; the state only links the two and does not steer
  // the pager.
  const [active, setActive] = useState(0);
  return (
    <>
      <Pager
        items={pictures}
        onPage={setActive}
        renderItem={Drawing => (
          <View alignItems="center" py="15px">
            <Drawing width={width * 0.8} height={height * 0.4} />
          </View>
        )}
      />
      <PageDots count={pictures.length} active={active} />
    </>
  );
}
