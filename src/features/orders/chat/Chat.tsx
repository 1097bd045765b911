/*
 * Draws the chat of an order: a header, the list of messages and the field to write in. State and
 * traffic belong to useChat; the components here turn its messages into bubbles and pass typing
 * and sending back to it. A long press on a bubble remembers its text and opens one sheet, shared
 * by the whole list, from which the text can be copied.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { type ScrollViewInstance, TextInput } from 'react-native';
import { BottomSheet, type SheetHandle } from '../../../components/dialogs/BottomSheet';
import { AppHeader } from '../../../components/headers/AppHeader';
import { LoadFailed } from '../../../components/pages/LoadFailed';
import { LoadingScreen } from '../../../components/pages/LoadingScreen';
import { appTheme, baseFonts } from '../../../components/theme';
import { Image, ScrollView, Text, TouchableOpacity, View } from '../../../components/uiKit';
import { copyText } from '../../../platform/clipboard';
import { AboveKeyboard } from '../../../platform/keyboard';
import type { ChatEntry } from '../../../types/chat';
import type { ScreenProps } from '../../../types/navigation';
import type { Numeric } from '../../../types/values';
import { settings } from '../../../utils/settings';
import { useChat } from './useChat';

/** The chat between the user and the courier of an order. The key resets it for another order. */
export const Chat = ({ route }: ScreenProps<'Chat'>) => (
  <View flex={1} bg="white">
    <AppHeader back CustomCenter={Courier} />
    <OrderChat key={Number(route.params.pedidoId)} pedidoId={route.params.pedidoId} />
  </View>
);

const Courier = () => (
  <View row flex={1} alignItems="center" justifyContent="center" gap={10}>
    <Photo size={40} />
    <Text bold color={appTheme.grey60} accessibilityRole="header">
      Entregador
    </Text>
  </View>
);

/**
 * Half the size as radius makes a circle: 40 gives 20. The same default picture stands for both
 * sides.
 */
const Photo = ({ size }: { size: number }) => (
  <Image source={{ uri: settings.DEFAULT_PROFILE_PHOTO_URL }} size={size} borderRadius={size / 2} />
);

/**
 * The failure is checked first, because messages are undefined then too and the loading screen
 * would hide the retry. It concerns the room; a failed history is handled in useChat by an alert
 * that leaves the screen.
 */
function OrderChat({ pedidoId }: { pedidoId: Numeric }) {
  const { messages, text, setText, send, hasFailed, reload } = useChat(pedidoId);
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  // An empty list passes this check, so a chat without messages still shows the field.
  if (!messages) return <LoadingScreen />;
  // The field grows with its text from 44 up to 120, and being multiline it leaves sending to the
  // button.
  return (
    <AboveKeyboard style={{ flex: 1 }}>
      <Messages messages={messages} />
      <View row alignItems="center" gap={10} p={10} borderTopWidth={1} borderTopColor={appTheme.gray83}>
        <TextInput
          value={text}
          onChangeText={setText}
          placeholder="Digite sua mensagem..."
          placeholderTextColor={appTheme.dimGray}
          accessibilityLabel="Mensagem"
          multiline
          style={[
            baseFonts.FONT_15_MEDIUM,
            { flex: 1, minHeight: 44, maxHeight: 120, paddingVertical: 12, fontSize: 16 },
          ]}
        />
        <TouchableOpacity onPress={send} minHeight={44} px="8px" justifyContent="center">
          <Text bold color={appTheme.electricBlue}>
            Enviar
          </Text>
        </TouchableOpacity>
      </View>
    </AboveKeyboard>
  );
}

/** The newest message is at the bottom, which stays in view. */
function Messages({ messages }: { messages: ChatEntry[] }) {
  const list = useRef<ScrollViewInstance>(null);
  const sheet = useRef<SheetHandle>(null);
  // Kept apart from the list, since the sheet needs the text after the press has ended.
  const [chosen, setChosen] = useState('');
  const choose = (text: string) => {
    // A message without text has nothing to copy, so the sheet stays closed.
    if (!text) return;
    setChosen(text);
    sheet.current?.open();
  };
  const copy = () => {
    copyText(chosen);
    sheet.current?.close();
  };
  // The messages are copied before they are reversed, because reverse() changes an array in place
  // and this one is state. Newest first, as in 3, 2, 1, is drawn as 1, 2, 3. Scrolling hangs on
  // the size of the content, so it happens once a new bubble is laid out, also if the user had
  // scrolled up. flexGrow with flex-end keeps a short chat at the bottom instead of the top.
  return (
    <>
      <ScrollView
        ref={list}
        flex={1}
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'flex-end', padding: 10, gap: 10 }}
        accessibilityLiveRegion="polite"
      >
        {[...messages].reverse().map(entry => (
          <Bubble key={entry._id} entry={entry} onLongPress={() => choose(entry.text)} />
        ))}
      </ScrollView>
      <BottomSheet ref={sheet} label="Mensagem" style={{ height: 'auto' }}>
        <View pb="20px">
          {[
            { label: 'Copiar texto', onPress: copy },
            { label: 'Cancelar', onPress: () => sheet.current?.close() },
          ].map(({ label, onPress }) => (
            <TouchableOpacity key={label} onPress={onPress} minHeight={50} justifyContent="center">
              <Text center>{label}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </BottomSheet>
    </>
  );
}

/**
 * The background of the user's own bubbles, which carry white text; keep the contrast if it
 * changes.
 */
const OWN = '#0b7ea6';

function Bubble({ entry, onLongPress }: { entry: ChatEntry; onLongPress: () => void }) {
  const { text, createdAt, isOwn } = entry;
  const color = isOwn ? appTheme.white : appTheme.black;
  // Own messages sit on the right with the row reversed, which puts the photo at the outer edge on
  // both sides. flexShrink lets a long text wrap instead of pushing the photo out. The time is
  // shown in the zone of the device: 2027-01-04T12:00:00Z reads 04/01 09:00 at UTC-3.
  return (
    <View
      row
      alignItems="flex-end"
      gap={6}
      maxWidth="85%"
      alignSelf={isOwn ? 'flex-end' : 'flex-start'}
      style={isOwn && { flexDirection: 'row-reverse' }}
    >
      <Photo size={30} />
      <TouchableOpacity
        flexShrink={1}
        p={10}
        borderRadius={8}
        bg={isOwn ? OWN : appTheme.gray93}
        onLongPress={onLongPress}
        accessibilityHint="Segure para copiar o texto"
      >
        <Text color={color}>{text}</Text>
        <Text right mediumTiny color={color}>
          {dayjs(createdAt).format('DD/MM HH:mm')}
        </Text>
      </TouchableOpacity>
    </View>
  );
}
