/*
 * Shows a title and, below it, a sliding row of partner banners with dots that mark the current
 * one. The carousel reports each slide through onSlide, the component keeps that index, and the
 * dots are drawn from it. A press on a banner passes its partner to the caller, which decides what
 * opens.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { PageDots } from '../../../components/lists/PageDots';
import { appTheme } from '../../../components/theme';
import { ImageBackground, Text, TouchableOpacity, View } from '../../../components/uiKit';
import type { ClubPartner } from '../../../types/club';

type Opener = { onPressDetail: (partner: ClubPartner) => void };

/** A carousel of the partners that have a banner. */
export function PetviraCarrosel({ partnerData, onPressDetail }: Opener & { partnerData: ClubPartner[] }) {
  // An undefined or empty bannerUrl leaves the partner out. With no slides only the title remains;
  // a single slide gets no dots and is wider, 92.5% instead of 85%, as no neighbour follows it.
  const slides = partnerData.filter(({ bannerUrl }) => bannerUrl);
  // An index into slides, not into partnerData: if the first of three partners has no banner, 0
  // stands for the second partner.
  const [place, setPlace] = useState(0);
  return (
    <View>
      <Text subtitle bold accessibilityRole="header" style={styles.title}>
        Benefícios exclusivos para quem é Salu
      </Text>
      {slides.length > 0 && (
        <Carousel
          endless
          items={slides}
          // Each slide is as wide as the window, so that its neighbours are hidden.
          share={1}
          pace={pace}
          onSlide={setPlace}
          renderItem={(item, isCopy) => (
            <View ml={16} width={slides.length > 1 ? '85%' : '92.5%'}>
              <BackgroundImage item={item} onPressDetail={onPressDetail} isCopy={isCopy} />
            </View>
          )}
        />
      )}
      {slides.length > 1 && (
        <View pointerEvents="none" style={styles.dots}>
          <PageDots count={slides.length} active={place} colors={dotColors} />
        </View>
      )}
    </View>
  );
}

type SlideProps = Opener & { item: ClubPartner; isCopy: boolean };

/**
 * A copy is kept out of the keyboard's focus order, so that focus doesn't meet the same partner
 * twice, but pressing it opens the partner all the same.
 */
const BackgroundImage = ({ item, onPressDetail, isCopy }: SlideProps) => (
  <TouchableOpacity
    focusable={!isCopy}
    accessibilityLabel={`Ver ${item.partnerName ?? 'parceiro'}`}
    onPress={() => onPressDetail(item)}
  >
    <ImageBackground source={{ uri: item.bannerUrl }} style={styles.banner}>
      <View style={styles.words}>
        <Text bold color={appTheme.white}>
          {item.partnerName}
        </Text>
        <Text color={appTheme.white}>{item.partnerSubtitle}</Text>
      </View>
    </ImageBackground>
  </TouchableOpacity>
);

/**
 * Kept outside the component, so that the carousel gets the same object on each render.
 */
const pace = { startMs: 1000, slideMs: 3000 };
const dotColors: [string, string] = [appTheme.poorOrange, appTheme.white];

const styles = StyleSheet.create({
  title: { maxWidth: '85%', margin: 16 },
  banner: {
    minHeight: 156,
    borderRadius: 10,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: appTheme.grey60,
  },
  /** The negative margin moves the dots onto the lower end of the slides. */
  dots: { width: '85%', marginLeft: 16, marginTop: -25 },
  /** The dark background makes the white text readable on any picture. */
  words: { padding: 10, paddingBottom: 20, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
});
