/*
 * Demonstrates the basic building blocks of the interface: boxes, touchables, gradients, images,
 * arrows and the loading overlay. Each sample fixes a few props to show one behaviour, such as how
 * padding numbers are read or how a fractional width works. There is no state and there are no
 * press handlers.
 */
import { images } from '../../components/images';
import { appTheme } from '../../components/theme';
import {
  ArrowButton,
  ArrowButtonHandler,
  Dot,
  GradientView,
  Image,
  ImageBackground,
  InfoIcon,
  LoadingAbsolute,
  SmallImage,
  Text,
  TouchableOpacity,
  View,
} from '../../components/uiKit';
import { Sample, Samples } from '../Sample';

/**
 * Small padding values that View treats as steps, according to the sample's name. The sample adds
 * 10 after them as a value meant in plain units, so both readings can be compared side by side.
 * The numbers also serve as React keys and must not repeat.
 */
const steps = [1, 2, 3, 4];

export default function Kit() {
  // A width of 0.5 is a share and gives half the width, unlike size 60, which is a length. The
  // last ArrowButtonHandler has no direction prop and so shows the default arrow. In the loading
  // sample the text comes before the overlay, because later siblings are painted over earlier
  // ones, and the fixed height gives the overlay an area to cover.
  return (
    <Samples>
      <Sample name="View: padding steps 1 to 4, then 10 units">
        <View row alignItems="center" gap={8}>
          {[...steps, 10].map(step => (
            <View key={step} p={step} bg={appTheme.blue} borderRadius={4}>
              <View size={8} bg={appTheme.white} />
            </View>
          ))}
        </View>
      </Sample>
      <Sample name="View: half width, elevation 5">
        <View width={0.5} p={3} bg={appTheme.white} elevation={5} borderRadius={appTheme.border}>
          <Text>Metade</Text>
        </View>
      </Sample>
      <Sample name="TouchableOpacity">
        <TouchableOpacity alignSelf="flex-start" p={2} border="1px solid #d4d4d4" borderRadius={8}>
          <Text>Toque aqui</Text>
        </TouchableOpacity>
      </Sample>
      <Sample name="GradientView">
        <GradientView colors={[appTheme.saluClubYellow, appTheme.white]} height={60} p={2}>
          <Text>Clube</Text>
        </GradientView>
      </Sample>
      <Sample name="Image, SmallImage, ImageBackground">
        <View row alignItems="center">
          <Image source={images.pharmacy} size={60} accessibilityLabel="Farmácia" />
          <SmallImage source={images.gift} accessibilityLabel="Presente" />
          <ImageBackground source={images.saluvia} size={60} alignItems="center" justifyContent="center">
            <Text bold>1</Text>
          </ImageBackground>
        </View>
      </Sample>
      <Sample name="ArrowButton, ArrowButtonHandler, InfoIcon, Dot">
        <View row alignItems="center" gap={16}>
          <ArrowButton />
          <ArrowButtonHandler up />
          <ArrowButtonHandler down />
          <ArrowButtonHandler right />
          <ArrowButtonHandler />
          <InfoIcon />
          <InfoIcon big />
          <Dot />
          <Dot size={10} />
        </View>
      </Sample>
      <Sample name="LoadingAbsolute" height={80}>
        <Text>Conteúdo por baixo</Text>
        <LoadingAbsolute />
      </Sample>
    </Samples>
  );
}
