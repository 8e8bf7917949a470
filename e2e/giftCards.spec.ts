/*
 * Buys gift cards as a guest, from the cart through delivery and address to payment by MB WAY or
 * by reference. Each test starts from `openCart`, and then checks what the page says as well as
 * the orders that reached the centre. The centre can also be told to answer an order with a
 * failure, which the last test uses to see that a second order is not sent unasked.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, test } from './support/test';

/**
 * With several buttons of one name in the page, a click without `.last()` would fail as ambiguous.
 * `exact` keeps `Continuar` from matching `Continuar para pagamento`; it has no effect on a
 * regular expression.
 */
const next = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();

/** A guest signs in on the way and lands where the cart is put together. */
const openCart = async (page: Page) => {
  await openApp(page, '/#centre-demo://gift-card');
  await next(page, 'Comprar cartão');
  await page.getByLabel('E-mail').fill('marta@exemplo.pt');
  await next(page, 'Continuar');
  await page.getByLabel('Palavra-passe', { exact: true }).fill('Centro2026!');
  await next(page, 'Continuar');
  // Waits until the cart stands, so that callers can start filling at once.
  await expect(page.getByRole('heading', { name: 'Pedido 1' })).toBeVisible();
};

/**
 * The postcode goes in as bare digits: `4050123` is expected back as `4050-123`, on the page and
 * in the order.
 */
const fillAddress = async (page: Page, nif: string) => {
  await page.getByLabel('NIF').last().fill(nif);
  await page.getByLabel('Morada').last().fill('Rua das Flores 12');
  await page.getByLabel('Localidade').last().fill('Porto');
  await page.getByLabel('Código postal').last().fill('4050123');
};

const amount = (page: Page) => page.getByRole('textbox', { name: 'Valor' }).last();
const more = (page: Page) => page.getByRole('button', { name: 'mais um cartão' }).last();

// Taking back the 100 € card lowers the total from 153,50 € to 52,50 €, by 101 €: its value and 1
// € on top, just as a 25 € card comes to 26 € in the last test.
test('cards of two kinds, one taken back, picked up and paid by MB WAY', async ({ page, centre }) => {
  await openCart(page);
  await page.getByRole('button', { name: 'Valor do cartão' }).click();
  await page.getByRole('button', { name: '50 €', exact: true }).click();
  await more(page).click();
  await page.getByRole('switch').click();
  await next(page, 'Juntar outro valor');
  // One euro below the least amount of 25 €, so the range is shown and the way on stays shut until
  // 100 replaces it.
  await amount(page).fill('24');
  await more(page).click();
  await expect(page.getByText('De 25 € a 2500 €').last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continuar', exact: true }).last()).toBeDisabled();
  await amount(page).fill('100');
  await next(page, 'Continuar');
  await next(page, 'Continuar');
  await expect(page.getByText('153,50€')).toBeVisible();
  await page.getByText('Retirar').last().click();
  await expect(page.getByText('Pedido 2 retirado')).toBeVisible();
  await expect(page.getByText('52,50€')).toHaveCount(2);
  await next(page, 'Continuar para pagamento');

  await expect(page.getByRole('radio', { checked: true })).toBeEnabled();
  // The check digit is wrong. The first eight digits, weighted 9 down to 2, sum to 156; that
  // leaves 2 when divided by 11, and 11 − 2 makes 9 the right last digit, not 0.
  await fillAddress(page, '123456780');
  await page.getByTestId('mb-way-number').fill('+351 912 345 678');
  await page.getByRole('checkbox').last().click();
  await next(page, 'Pagar com MB WAY • 52,5€');
  await expect(page.getByText('Este NIF não é válido')).toBeVisible();
  // The right number, now with spaces, which must not count against it.
  await page.getByLabel('NIF').last().fill('123 456 789');
  await next(page, 'Pagar com MB WAY • 52,5€');
  await expect(page.getByText('+351 912 345 678')).toBeVisible();

  // Skips the first order, sent with the wrong NIF, and reads the one sent after the correction.
  const [, { body }] = await centre.requests('gift_card', 'create_new_order');
  expect(body).toMatchObject({
    cartItens: [{ quantity: 1, amount: 50, kindOfPackage: 4 }],
    paymentOption: 'mbway',
    sendOtherAddress: false,
  });
  // `toMatchObject` passes over additional properties, so the absence needs a check of its own.
  expect(body).not.toHaveProperty('otherAddress');
  await next(page, 'Continuar');
  await next(page, 'Voltar ao início');
  await expect(page.getByRole('tablist').last()).toBeVisible();
});

test('cards that are sent and paid by reference', async ({ page, centre }) => {
  await openCart(page);
  await amount(page).fill('25');
  await more(page).click();
  await next(page, 'Continuar');

  // Neither a look at the map nor the way back loses the cart. The first step back closes the place on the map.
  await next(page, /Ver no mapa/);
  await expect(page.getByTestId('map-card')).toBeVisible();
  // The card takes the way back as soon as the page has done its work, long before a hand can be there.
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  await page.goBack();
  // The second step back must wait until the card is gone, or both steps could run into each
  // other.
  await expect(page.getByTestId('map-card')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByText('Enviar por correio')).toBeVisible();
  await page.goBack();
  await expect(amount(page)).toHaveValue('25');
  await next(page, 'Continuar');

  await page.getByText('Enviar por correio').click();
  await fillAddress(page, '123456789');
  await page.getByRole('checkbox').last().click();
  await next(page, 'Continuar');
  await expect(page.getByText('Rua das Flores 12, 4050-123 Porto')).toBeVisible();
  await next(page, 'Continuar para pagamento');

  await page.getByRole('radio', { name: 'Multibanco' }).click();
  await page.getByRole('checkbox').last().click();
  // 3,50 € more than the 26 € that the same card costs in the next test, where sending is not
  // chosen.
  await next(page, 'Gerar referência • 29,5€');
  await expect(page.getByText('21098')).toBeVisible();
  const [{ body }] = await centre.requests('gift_card', 'create_new_order');
  expect(body).toMatchObject({
    paymentOption: 'multibanco',
    otherAddress: { street: 'Rua das Flores 12', zipCode: '4050-123', city: 'Porto' },
  });
});

test('an order whose answer is lost may have arrived: another one is asked about first', async ({ page, centre }) => {
  await openCart(page);
  await amount(page).fill('25');
  await more(page).click();
  await next(page, 'Continuar');
  await next(page, 'Continuar');
  await next(page, 'Continuar para pagamento');
  await fillAddress(page, '123456789');
  await page.getByRole('radio', { name: 'Multibanco' }).click();
  await page.getByRole('checkbox').last().click();

  const order = () => next(page, 'Gerar referência • 26€');
  const orders = async () => (await centre.requests('gift_card', 'create_new_order')).length;
  // The centre answers with a 502 although the order counts as done. It holds for one order; the
  // later one gets its reference.
  await centre.answer('gift_card', 'create_new_order', [{ done: true, status: 502 }]);
  await order();
  await expect(page.getByText(/A encomenda pode ter chegado à loja/)).toBeVisible();
  await next(page, 'Entendi');

  // The question also comes to who has been back at the cart.
  await page.goBack();
  // Coming back from the cart, the payment form is filled in from the start.
  await next(page, 'Continuar para pagamento');
  await fillAddress(page, '123456789');
  await page.getByRole('radio', { name: 'Multibanco' }).click();
  await page.getByRole('checkbox').last().click();
  await order();
  await expect(page.getByText('Encomendar outra vez?')).toBeVisible();
  await next(page, 'Cancelar');
  // Cancelling sent nothing: the first order is still the only one. The next press has to raise
  // the question again, and confirming it makes two.
  expect(await orders()).toBe(1);
  await order();
  await next(page, 'Encomendar');
  await expect(page.getByText('21098')).toBeVisible();
  expect(await orders()).toBe(2);
});
