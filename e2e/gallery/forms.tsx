/*
 * Collects the shared building blocks of the app's forms and pages, from buttons, fields and codes
 * to an embedded web page and a landing page, in the states worth looking at. Most of the inputs
 * are controlled, so small wrappers keep their value in state and let a piece be typed in or
 * pressed like the real thing. Sample data is made once when the module loads, while the elements
 * are made when a piece is drawn. The web page and the code inputs are also operated by a test,
 * which finds them by name.
 */
import { useRef, useState, type ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { MainButton } from '@/components/buttons/MainButton';
import { ShadowButton } from '@/components/buttons/ShadowButton';
import { BaseCarouselPagination } from '@/components/carousel/BaseCarouselPagination';
import { SelfTurningCarousel } from '@/components/carousel/SelfTurningCarousel';
import { FormInput } from '@/components/form/borderedField';
import { CodeForm } from '@/components/form/CodeForm';
import { FormCheckBox } from '@/components/form/FormCheckBox';
import { FormMaskedInput } from '@/components/form/FormMaskedInput';
import { FormToggle } from '@/components/form/FormToggle';
import { OtpTextInput } from '@/components/form/OtpTextInput';
import { PhoneSelect } from '@/components/form/PhoneSelect';
import { FormInput as UnderlinedFormInput } from '@/components/form/underlinedField';
import { ImageOrSvg } from '@/components/image/ImageOrSvg';
import { AdvantagesList } from '@/components/landing/AdvantagesList';
import { FaqList } from '@/components/landing/FaqList';
import { MoreAdvantagesList } from '@/components/landing/MoreAdvantagesList';
import { Loading } from '@/components/loading/Loading';
import { PaymentStatusStamp } from '@/components/payment/PaymentStatusStamp';
import { ErrorPlaceholder } from '@/components/placeholders/ErrorPlaceholder';
import { NothingToShow } from '@/components/placeholders/NothingToShow';
import { MainContentTabSectionTitle } from '@/components/section/MainContentTabSectionTitle';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { ActiveParkingTimer } from '@/components/timer/ActiveParkingTimer';
import { AppWebView, type AppWebViewHandle } from '@/components/webView/AppWebView';
import { Colors } from '@/constants/Colors';
import { Countries, DEFAULT_COUNTRY_CODE } from '@/constants/Countries';
import { Images } from '@/constants/Images';
import { loadingPlaceholderStyle } from '@/constants/sizes';
import { textStyles } from '@/constants/textStyles';
import { PaymentState } from '@/store/quva/paymentTypes';

import type { Piece } from './piece';

/**
 * Undefined if no country has the default code. The object itself is used again further down,
 * where an option is found by comparing with it.
 */
const portugal = Countries.find(({ code }) => code === DEFAULT_COUNTRY_CODE);
/**
 * Each option keeps the very object from `Countries`, not a copy, which the phone select below
 * depends on.
 */
const countryOptions = Countries.map((country, index) => ({ id: String(index), name: country.name, country }));

/**
 * The value passed in is only where the typing starts; a later change of it is ignored.
 * `onChangeText` and `value` stand after the spread so that nothing passed in can take their
 * place.
 */
const Field = ({ value: given = '', ...rest }: ComponentProps<typeof FormInput>) => {
  const [value, setValue] = useState(given);
  return <FormInput {...rest} onChangeText={setValue} value={value} />;
};

/**
 * Works as `Field` does, for the other component that is exported under the name `FormInput`.
 */
const UnderlinedField = ({ value: given = '', ...rest }: ComponentProps<typeof UnderlinedFormInput>) => {
  const [value, setValue] = useState(given);
  return <UnderlinedFormInput {...rest} onChangeText={setValue} value={value} />;
};

/**
 * An amount with a comma before the two decimals and a dot between the thousands: the digits
 * 123456 stand for 1.234,56. The options are worked out anew on each render because the suffix
 * depends on the focus.
 */
const MoneyField = ({ value: given = '', ...rest }: ComponentProps<typeof FormMaskedInput>) => {
  const [value, setValue] = useState(given);
  // While the field has the focus the euro sign is gone, so that only the amount itself is edited;
  // leaving the field brings it back.
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FormMaskedInput
      {...rest}
      onBlur={() => setIsFocused(false)}
      onChangeText={setValue}
      onFocus={() => setIsFocused(true)}
      options={{ precision: 2, separator: ',', delimiter: '.', unit: '', suffixUnit: isFocused ? '' : '€' }}
      type="money"
      value={value}
    />
  );
};

/**
 * `setOtp` is taken out of the props because the wrapper owns the code. `otp` gives just the first
 * value, as with the fields above.
 */
const Code = ({ otp: given, ...rest }: Omit<ComponentProps<typeof OtpTextInput>, 'setOtp'>) => {
  const [otp, setOtp] = useState(given);
  return <OtpTextInput {...rest} otp={otp} setOtp={setOtp} />;
};

const CheckBox = ({ square }: { square?: boolean }) => {
  const [value, setValue] = useState(true);
  // The label of the link pressed last, printed under the box. It shows that a press on a link in
  // the text is told apart from one on the box, which changes `value` instead.
  const [link, setLink] = useState('');
  return (
    <View>
      <FormCheckBox
        checkbox={{
          id: 'terms',
          string: 'Li e aceito os {terms} e a {privacy} do centro.',
          links: { terms: { label: 'Termos e Condições' }, privacy: { label: 'Política de Privacidade' } },
        }}
        id="terms"
        onLinkPress={({ label }) => setLink(label)}
        onPress={() => setValue(!value)}
        square={square}
        value={value}
      />
      <AppText>{link}</AppText>
    </View>
  );
};

const Toggle = () => {
  const [value, setValue] = useState(true);
  return <FormToggle onPress={() => setValue(!value)} value={value} />;
};

const Carousel = () => {
  // The carousel is the one that moves and reports its position; the dots only follow. Their
  // `dataLength` of 3 is written out by hand and has to match the number of colours, which also
  // serve as keys and so must differ.
  const [index, setIndex] = useState(0);
  return (
    <View>
      <SelfTurningCarousel
        data={[Colors.blue20, Colors.green20, Colors.pink20]}
        height={120}
        keyExtractor={(color) => color}
        onIndexChange={setIndex}
        renderItem={(color, position) => (
          <View style={[styles.page, { backgroundColor: color }]}>
            <AppText>{`page ${position + 1}`}</AppText>
          </View>
        )}
        width={358}
      />
      <BaseCarouselPagination currentItemIndex={index} dataLength={3} dotColor={Colors.gray100} style={styles.dots} />
    </View>
  );
};

/** Shows what the page reports: its height, and the links that it was about to follow. */
const Page = ({ source }: { source: ComponentProps<typeof AppWebView>['source'] }) => {
  // Gives access to the page for running a script in it. The script is sent when loading has
  // ended, as before that there is no content whose height could be measured; the result comes
  // back as a message.
  const page = useRef<AppWebViewHandle>(null);
  const [reports, setReports] = useState('');
  // Adds to the former text instead of the one seen at render, since several reports can arrive
  // before the next render and would otherwise overwrite each other. The text grows at its end,
  // from "start:…" to "start:… height:…", so the test can match the last reports there.
  const report = (text: string) => setReports((former) => `${former} ${text}`);
  return (
    <View>
      <View style={styles.box}>
        <AppWebView
          onLoadEnd={() =>
            page.current?.injectJavaScript('window.ReactNativeWebView.postMessage(document.body.scrollHeight)')
          }
          onLoadStart={({ nativeEvent }) => report(`start:${nativeEvent.url}`)}
          onMessage={({ nativeEvent }) => report(`height:${nativeEvent.data}`)}
          onShouldStartLoadWithRequest={({ url }) => {
            // Reported before the decision, so that a refused link leaves a trace too. Addresses
            // with `https:` are refused; the relative link in the piece below takes on the scheme
            // of the gallery and is let through as long as that is served over plain `http:`.
            report(`link:${url}`);
            return !url.startsWith('https:');
          }}
          ref={page}
          source={source}
        />
      </View>
      <AppText testID="reports">{reports}</AppText>
    </View>
  );
};

/**
 * The markup is encoded because a bare `#`, as in its colours, would end the data and begin the
 * fragment. The `#.svg` at the end is such a fragment: it changes nothing about the drawing but
 * makes the address end like that of an SVG file.
 */
const drawing = `data:image/svg+xml,${encodeURIComponent(
  '<svg viewBox="0 0 24 24"><rect width="24" height="24" fill="#0EC5DE"/><circle cx="12" cy="12" r="6" fill="none" stroke="#000"/></svg>',
)}#.svg`;

const advantages = [
  { icon: 'icGift', color: Colors.yellow30, description: 'Ganhe pontos em cada compra' },
  { icon: 'icCar', color: Colors.blue20, description: 'Estacione sem tirar bilhete' },
  { icon: 'icStar', color: Colors.pink20, description: 'Receba ofertas só para si' },
];

/**
 * The second entry has no description, to show how the list copes with a title alone.
 */
const moreAdvantages = [
  { icon: 'icCheck', title: 'Sem custos', description: 'A adesão é gratuita e sem compromisso.' },
  { icon: 'icHeart', title: 'Só vantagens' },
  { icon: 'icTicket', title: 'Cupões', description: 'Descontos nas lojas de que mais gosta.' },
];

const questions = [
  { title: 'Como posso aderir?', description: 'Crie a sua conta na aplicação e escolha aderir.' },
  { title: 'Posso cancelar a qualquer momento?', description: 'Sim, na sua área pessoal.' },
];

/**
 * Names are more than captions: the tests open "web view" and "codes" by them, so a new name here
 * needs one there as well.
 */
const pieces: Piece[] = [
  {
    name: 'buttons',
    // The long label is for the width check of the gallery test, which reports an element that
    // reaches more than a pixel past the screen unless something around it cuts it off.
    draw: () => (
      <View style={styles.column}>
        <ActionButton color={Colors.gray100} label="Continuar" onPress={() => undefined} style={styles.button} />
        <ActionButton color={Colors.gray30} disabled label="Um botão com um texto comprido que não cabe numa linha" />
        <ShadowButton color={Colors.white1} label="Criar conta" />
      </View>
    ),
  },
  {
    name: 'bordered fields',
    // Errors are shown on a filled and on an empty field, since the hint may sit elsewhere once
    // there is text. The phone number comes twice, open to editing and locked, and the last field
    // takes a press instead of typing.
    draw: () => (
      <View style={styles.column}>
        <Field hint="Nome" isRequired requiredMarkColor={Colors.pink60} />
        <Field hint="E-mail" value="maria@exemplo.pt" />
        <Field errorText="Este e-mail não é válido." hint="E-mail" isInvalid value="maria@" />
        <Field errorText="Este campo é obrigatório." hint="Nome" isInvalid />
        <Field hint="Palavra-passe" isPasswordField value="segredo" />
        <Field countryCode={portugal} editable hint="Telemóvel" showClearButton value="912345678" />
        <Field countryCode={portugal} editable={false} hint="Telemóvel" value="912345678" />
        <Field countryName={portugal} editable hint="País" onCountryNamePress={() => undefined} value="Portugal" />
        <Field editable={false} hint="Data de nascimento" onPress={() => undefined} />
      </View>
    ),
  },
  {
    name: 'underlined fields',
    // The money field appears empty and with 123456, which makes the grouping of thousands, the
    // decimals and the suffix visible next to an error.
    draw: () => (
      <View style={styles.column}>
        <UnderlinedField hint="Código da loja" />
        <UnderlinedField errorText="Código errado." hint="Código da loja" isInvalid value="1234" />
        <UnderlinedField hint="PIN" isPasswordField value="1234" />
        <MoneyField hint="Valor da fatura" />
        <MoneyField errorText="Valor em falta." hint="Valor da fatura" isInvalid value="123456" />
      </View>
    ),
  },
  {
    name: 'check boxes and toggle',
    draw: () => (
      <View style={styles.column}>
        <CheckBox />
        <CheckBox square />
        <Toggle />
      </View>
    ),
  },
  {
    name: 'codes',
    // The test takes the first of these inputs and counts on its six boxes and on "12a", so it has
    // to stay first. Its letter is the reason for the default keyboard. The others show a full,
    // hidden code and one with an error after two of four digits.
    draw: () => (
      <View style={styles.column}>
        <Code inputCount={6} otp="12a" keyboardType="default" />
        <Code inputCount={4} otp="1234" secureTextEntry />
        <Code error inputCount={4} otp="99" />
      </View>
    ),
  },
  {
    name: 'timer and stamps',
    // The second timer leaves the hours out. Among the stamps is a payment without a state;
    // `String` turns that into the key "undefined", so it has a key like the rest.
    draw: () => (
      <View style={styles.column}>
        <ActiveParkingTimer hours="01" minutes="02" seconds="05" />
        <ActiveParkingTimer color={Colors.pink60} minutes="04" seconds="59" />
        <View style={styles.stamps}>
          {[PaymentState.PAID, PaymentState.PENDING, PaymentState.FAILED, PaymentState.REFUNDED, undefined].map(
            (state) => (
              <PaymentStatusStamp key={String(state)} state={state} />
            ),
          )}
        </View>
      </View>
    ),
  },
  { name: 'carousel', draw: () => <Carousel /> },
  {
    name: 'section title',
    draw: () => <MainContentTabSectionTitle seeAllColor={Colors.gray80} seeAllLabel="Ver tudo" titleLabel="Ofertas" />,
  },
  {
    name: 'pictures',
    // The same drawing without and with a tint. It has two fills, a `none` and a stroke, so the
    // pair shows which of them the tint reaches.
    draw: () => (
      <View style={styles.stamps}>
        <ImageOrSvg svgHeight={48} svgWidth={48} url={drawing} />
        <ImageOrSvg svgHeight={48} svgWidth={48} tintColor={Colors.pink60} url={drawing} />
      </View>
    ),
  },
  {
    name: 'main button',
    draw: () => (
      <View style={styles.column}>
        <MainButton iconAtEnd={Images.icArrowForward} label="Continuar" />
        <MainButton icon={Images.icTrash} label="Apagar" look="outlined" />
        <MainButton label="Agora não" look="plain" />
        <MainButton isEnabled={false} label="Falta algo" />
        <MainButton isLow label="Entrar" />
      </View>
    ),
  },
  {
    name: 'text styles',
    // Goes through the styles themselves, so a style that is added turns up here without a change.
    // The accents in the sample show whether a line height cuts them off.
    draw: () => (
      <View>
        {Object.entries(textStyles).map(([name, style]) => (
          <AppText key={name} style={style}>{`${name}: um dia à beira-rio`}</AppText>
        ))}
      </View>
    ),
  },
  {
    name: 'empty list',
    // One box for each reason. Only the list that failed to load gets a retry, as trying again
    // makes no sense for the other two.
    draw: () => (
      <View style={styles.column}>
        <NothingToShow reason="nothingThere" style={styles.box} />
        <NothingToShow reason="nothingFound" style={styles.box} />
        <NothingToShow reason="notLoaded" onRetry={() => undefined} style={styles.box} />
      </View>
    ),
  },
  {
    name: 'loading',
    draw: () => (
      <View style={styles.box}>
        <Loading show style={loadingPlaceholderStyle} />
      </View>
    ),
  },
  {
    name: 'web view',
    // One link for each decision of `Page`: the absolute one is refused, the relative one allowed.
    // The latter asks for a new window on purpose, because the test expects it to load in place
    // and no second window to open.
    draw: () => (
      <Page
        source={{
          html: '<h1>Uma página</h1><a href="https://exemplo.pt/fora">fora</a> <a href="/gallery" target="_blank">dentro</a>',
        }}
      />
    ),
  },
  {
    name: 'error placeholder',
    alone: true,
    draw: () => (
      <ErrorPlaceholder
        buttonLabel="Tentar novamente"
        description="Verifique a sua ligação à internet."
        secondButtonLabel="Ver os meus cupões"
      />
    ),
  },
  {
    name: 'code form',
    alone: true,
    // The code is fixed and changes are dropped, so the form stays at two of four digits with its
    // error, whatever is typed.
    draw: () => (
      <CodeForm
        buttonLabel="Seguinte"
        code="12"
        codeLength={4}
        description="Enviámos um código para o número ******678."
        errorText="O código não está correto"
        hasHighButton
        heading="Código de verificação"
        onCodeChange={() => undefined}
        onConfirm={() => undefined}
        onResendPress={() => undefined}
        resendLabel="Enviar outro código"
        title="Carrinho de bebé"
      />
    ),
  },
  {
    name: 'phone select',
    alone: true,
    // Compares objects, not codes. It finds the option because both sides come from `Countries`;
    // if the options held copies, nothing would be selected.
    draw: () => (
      <PhoneSelect
        onModal
        options={countryOptions}
        selectedOption={countryOptions.find(({ country }) => country === portugal)}
      />
    ),
  },
  {
    name: 'phone sheet',
    alone: true,
    // The same select inside a sheet, without `onModal` and with nothing selected. The sheet is
    // visible from the start, and nothing here closes it.
    draw: () => (
      <BottomSheet isVisible title="">
        <PhoneSelect options={countryOptions} />
      </BottomSheet>
    ),
  },
  {
    name: 'landing page',
    alone: true,
    // The list of further advantages comes twice with the same data, once in a zigzag and once in
    // bordered boxes, so that the two looks can be compared. The last description is in two parts
    // whose inner spaces leave room for the link between them.
    draw: () => (
      <ScrollView>
        <AdvantagesList advantagesData={advantages} title="Vantagens" />
        <View style={styles.gap} />
        <MoreAdvantagesList
          backgroundColor={Colors.yellow30}
          bold
          description="Ainda mais"
          iconColor={Colors.mineShaft}
          moreAdvantagesData={moreAdvantages}
          title="Mais vantagens"
          title2="para si"
          zigzag
        />
        <MoreAdvantagesList
          backgroundColor={Colors.white1}
          border
          borderColor={Colors.gray30}
          iconColor={Colors.pink60}
          moreAdvantagesData={moreAdvantages}
          title="Em caixas"
        />
        <FaqList faqData={questions} subtitle="Perguntas frequentes" title="Dúvidas" />
        <FaqList
          color={Colors.blue80}
          contact
          description={['Escreva-nos para ', ' e respondemos em dois dias.']}
          link="ola@exemplo.pt"
          subtitle="Fale connosco"
          title="Ajuda"
        />
      </ScrollView>
    ),
  },
];

export default pieces;

/**
 * Declared after the code that uses it, which works because `styles` is read only inside functions
 * that run once the module has loaded. Reading it directly in the list of pieces, outside a
 * `draw`, would throw.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  button: { height: 55 },
  stamps: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dots: { marginTop: 8 },
  box: { height: 160 },
  gap: { height: 40 },
});
