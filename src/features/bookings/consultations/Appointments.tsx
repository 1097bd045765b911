/*
 * Lists professionals by day from the route params and opens the page of one over the list.
 * `useAppointments` holds the chosen hour and the record of the opened professional; pressing a
 * row opens the page, and pressing an hour also chooses it first. After `reloadHours`, the fresh
 * days come back through the params, so the list has no copy of its own to keep in step. Without
 * params the screen shows nothing and gives way to the choice of a speciality.
 */
import { type ReactNode, useEffect } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { PresentationScreen } from '../../../components/dialogs/PresentationScreen';
import { HeadHeartIcon } from '../../../components/illustrations/HeadHeartIcon';
import { PeopleIllustration } from '../../../components/illustrations/PeopleIllustration';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme } from '../../../components/theme';
import { Text, View } from '../../../components/uiKit';
import type { ScreenProps } from '../../../types/navigation';
import { HelpLink } from '../parts/HelpLink';
import { ProfessionalItem } from './ProfessionalItem';
import { ProfessionalModal } from './ProfessionalModal';
import { useAppointments } from './useAppointments';

/** The professionals who have time for an online consultation, by day. */
export function Appointments({ navigation, route }: ScreenProps<'Appointments'>) {
  // Missing when the screen is opened without a search before it, which is why the lines below
  // read it with care.
  const { params } = route;
  // `opened` outlives `close`, which only clears `isOpen`, so the page keeps its content while it
  // slides away. `schedule` outlives it too: an hour chosen with one professional is still the
  // chosen one on the page of the next.
  const { schedule, opened, isOpen, close, isLoading, openProfessional, onPressSchedule, reloadHours } =
    useAppointments(params?.speciality);
  // Replaces the screen in an effect, because navigation mustn't change during rendering.
  useEffect(() => {
    if (!params) navigation.replace('EspecialityChoose');
  }, [params, navigation]);
  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!params) return null;
  const { days, speciality, nu_whatsapp, help_url } = params;
  // The chosen hour isn't part of `sections`, so it's also passed as `extraData` to have the rows
  // redrawn when it changes. With no days the header is left out and the empty page stands alone.
  return (
    <View flex={1} bg={appTheme.white}>
      <SectionList
        sections={days}
        extraData={schedule}
        stickySectionHeadersEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        keyExtractor={({ health_professional_id }) => String(health_professional_id)}
        ListHeaderComponent={
          days.length > 0 ? (
            <Head title={speciality.name}>
              {(nu_whatsapp || help_url) && (
                <HelpLink
                  kind="appointment"
                  label="Clique aqui"
                  nu_whatsapp={nu_whatsapp}
                  help_url={help_url}
                />
              )}
            </Head>
          ) : undefined
        }
        renderSectionHeader={({ section }) => (
          <Text bold accessibilityRole="header" style={styles.day}>
            {section.description_day}
          </Text>
        )}
        renderItem={({ item, section }) => (
          <ProfessionalItem
            day={section.description_day}
            professional={item}
            schedule={schedule}
            onPress={openProfessional}
            onPressHour={openProfessional}
          />
        )}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          <PresentationScreen
            isSvg
            Image={PeopleIllustration}
            title="Horários para agendamento não disponíveis no momento"
            label="Escolher outra especialidade"
            // Returns to the choice instead of opening it again, so that this empty page doesn't stay in the history.
            onPress={() => navigation.popTo('EspecialityChoose')}
          />
        }
      />
      {/* Covers the list instead of replacing it, so that it keeps its scroll position. */}
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingScreen />
        </View>
      )}
      {opened && (
        <ProfessionalModal
          visible={isOpen}
          onRequestClose={close}
          professional={opened.professional}
          professionalDays={opened.days}
          schedule={schedule}
          onPressHour={onPressSchedule}
          reloadHours={reloadHours}
          installments={opened.interest_rate}
          professionalEvaluation={opened.evaluation}
        />
      )}
    </View>
  );
}

/** `children` is the link to the help, if the service has sent one. */
const Head = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View p="20px" gap={10}>
    <View row alignItems="center" gap={10}>
      <HeadHeartIcon width={40} height={40} />
      <Text bold middle flex={1} accessibilityRole="header">
        {title}
      </Text>
    </View>
    <Text>
      Selecione um horário disponível (horário de Brasília) para consulta online, por videoconferência com os
      profissionais abaixo
    </Text>
    <View alignSelf="flex-end">{children}</View>
  </View>
);

const Line = () => <View height={1} mx="20px" bg={appTheme.gray83} />;

/**
 * `flexGrow` lets the content fill the screen when it's short, which gives the empty page its
 * height. The day needs a solid background because it sticks to the top while rows scroll beneath
 * it.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 60 },
  day: { paddingVertical: 10, paddingHorizontal: 20, backgroundColor: appTheme.white },
});
