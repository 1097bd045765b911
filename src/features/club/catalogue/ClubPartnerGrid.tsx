/*
 * Lays out the partners as cards that wrap two to a row inside one scroll view, with the caller's
 * header scrolling along above them. A press hands the whole partner back through onPressDetail;
 * the grid keeps no state and doesn't navigate.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { renderImage } from '../../../components/renderImage';
import { ScrollView, Text, View } from '../../../components/uiKit';
import type { ClubPartner } from '../../../types/club';
import { DefaultContainer } from '../DefaultContainer';

type Props = {
  partnerData: ClubPartner[];
  onPressDetail: (partner: ClubPartner) => void;
  /** Shown above the partners. */
  HeaderComponent: ReactElement;
};

/**
 * Given for both kinds of picture, so that bitmap and SVG logos ask for the same size.
 */
const logo = { width: 110, height: 40 };

/** The partners in two columns. */
export const ClubPartnerGrid = ({ partnerData, onPressDetail, HeaderComponent }: Props) => (
  <ScrollView flex={1}>
    {HeaderComponent}
    <View row flexWrap="wrap">
      {partnerData.map(partner => (
        <View key={partner.id} style={styles.half}>
          <DefaultContainer
            style={styles.card}
            accessibilityLabel={`Ver ${partner.partnerName ?? 'parceiro'}`}
            onPress={() => onPressDetail(partner)}
          >
            <View style={styles.logo}>
              {renderImage({ url: partner.logoUrl, imageProps: logo, svgProps: logo })}
            </View>
            <Text bold>{partner.partnerName}</Text>
            <Text mediumTiny>{partner.partnerSubtitle}</Text>
          </DefaultContainer>
        </View>
      ))}
    </View>
  </ScrollView>
);

/**
 * At half the width each, two cells fill a row. The flexGrow stretches a card to the height of its
 * cell, so neighbours with texts of different length end level.
 */
const styles = StyleSheet.create({
  half: { width: '50%' },
  card: { flexGrow: 1, marginHorizontal: 10, marginVertical: 15, padding: 15, gap: 6 },
  logo: { maxWidth: 150, alignItems: 'center', overflow: 'hidden' },
});
