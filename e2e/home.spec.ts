/*
 * Checks the home tab and what lies around it: the first start, banners, the menu, missing or slow
 * networks, and an app left open over days. The tests steer the surroundings in three ways: the
 * clock of the page, the clock and answers of the centre, and routes that abort or hold back
 * requests. Where the date matters both clocks are set to the same moment. Conditions needed from
 * the start are set up before the app is opened.
 */
import type { Page } from '@playwright/test';

import { expect, openApp, setVisible, test } from './support/test';

/**
 * Looks within the tab bar, so the same word elsewhere on the page is not taken for the tab.
 */
const tab = (page: Page, name: string) => page.getByRole('tablist').getByText(name, { exact: true });

/** What the network report of the device says; the requests of the app fail accordingly. */
const goOffline = async (page: Page) => {
  // An init script takes effect from the next load of a document, so the caller has to reload
  // after this.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => false }));
  // Requests under these two paths fail, while the page and its scripts still load.
  await page.route(/\/(services|outside)\//, (route) => route.abort());
};

test('the first start leads through the walkthrough to a home tab that tells of the day', async ({ page, centre }) => {
  // Installed before the page loads, so the timers of the app run on this clock and `runFor` can
  // move them on below.
  await page.clock.install({ time: new Date('2026-05-13T15:30:00+01:00') });
  await centre.setClock('2026-05-13T15:30:00+01:00');
  await page.goto('/');
  await page.getByText('Saltar').click();

  await expect(page.getByText('Aberto')).toBeVisible();
  await expect(page.getByText('10H00 > 23H00')).toBeVisible();
  await expect(page.getByText('Hoje, 13 mai 2026')).toBeVisible();

  // The pictures turn by themselves.
  const second = page.getByRole('link', { name: 'Cores da nova estação' });
  await expect(second).not.toBeInViewport();
  // Moves the page's time on by 3.5 seconds, enough for one turn of the pictures, without waiting
  // that long.
  await page.clock.runFor(3500);
  await expect(second).toBeInViewport();
  // A screen reader would say the address of a picture that has none.
  await expect(page.locator('img:not([alt])')).toHaveCount(0);

  // It was shown once and for all.
  await page.reload();
  // The tab comes first: on a page still empty after the reload, the missing `Saltar` would prove
  // nothing.
  await expect(tab(page, 'Início')).toBeVisible();
  await expect(page.getByText('Saltar')).toHaveCount(0);
});

test('a banner opens its page inside the app', async ({ page }) => {
  await openApp(page);
  const banner = page.getByRole('button', { name: 'Novidades das lojas' });
  await banner.scrollIntoViewIfNeeded();
  // The opening status stays in view.
  await expect(page.getByText(/^(Aberto|Fechado)$/)).toBeInViewport();
  await banner.click();
  await expect(page.frameLocator('iframe').getByText('Casaco de lã crua')).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'Início')).toBeVisible();
});

test('offline after a first visit: what the device keeps shows, the rest says why not', async ({ page }) => {
  await openApp(page);
  await expect(page.getByText('Hoje,')).toBeVisible();
  // Visited while the network is there, so that the list of shops is on the device when it is
  // asked for offline.
  await tab(page, 'Lojas').click();
  await expect(page.getByText('Atelier Camélia')).toBeVisible();

  await goOffline(page);
  await page.reload();
  await expect(page.getByText('Parece que está sem ligação à internet.')).toBeVisible();
  // Trying again without a network must end at the same message.
  await page.getByText('Tentar novamente').click();
  await expect(page.getByText('Parece que está sem ligação à internet.')).toBeVisible();

  await tab(page, 'Lojas').click();
  await expect(page.getByText('Atelier Camélia')).toBeVisible();
  await tab(page, 'Mais').click();
  await page.getByText('Fale connosco').click();
  await expect(page.getByText('Verifique a rede')).toBeVisible();
});

test('the menu greets a guest, and leads on while home still waits for a failing catalogue', async ({
  page,
  centre,
}) => {
  // The catalogue fails after a second, which leaves a span in which home is still waiting while
  // the menu is used.
  await centre.answer('word_press', 'fetch_shopping_services', [{ status: 500, delay: 1000 }], true);
  await openApp(page);
  // Attached is enough here: the button has to exist, but may lie outside the visible part.
  await expect(page.getByRole('button', { name: 'Agenda' })).toBeAttached();
  await tab(page, 'Menu').click();
  await expect(page.getByText('Boas-vindas ao Centro da Ribeira')).toBeVisible();
  await expect(page.getByText('Terminar sessão')).toHaveCount(0);
  await page.getByRole('button', { name: 'Cartão-presente' }).click();
  await expect(tab(page, 'Menu')).toBeHidden();
});

test('what a dead spot at the start kept away is on home soon after, without a pull', async ({ page }) => {
  // It lasts for two seconds more once home asks for its services.
  let end = Infinity;
  // While `end` is infinite each matching request is aborted. The first address ending in
  // `/services` fixes the end, say from 10 000 ms to 12 000 ms, and later ones do not move it. The
  // time is that of the test process, not of the page.
  await page.route(/\/services\//, (route) => {
    if (end === Infinity && route.request().url().endsWith('/services')) end = Date.now() + 2000;
    return Date.now() < end ? route.abort() : route.continue();
  });
  await openApp(page);
  await expect(page.getByText('Parque sem bilhete')).toBeVisible();
  await expect(page.getByText('Salas de reunião').first()).toBeAttached();
  await expect(page.getByText('Não foi possível carregar')).toHaveCount(0);
});

test('on a slow line home tells that more is to come, and fetches first what it shows', async ({ page }) => {
  const asked: string[] = [];
  // Listens before the app opens, so that the earliest requests are recorded too.
  page.on('request', (request) => asked.push(request.url()));
  let arrive = () => {};
  // The promise runs its function at once, so `arrive` is the real resolver before the route can
  // need it. Calling it later lets the held requests go on.
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await page.route(/HeroSlider/, async (route) => {
    await arrival;
    await route.continue();
  });
  await openApp(page);
  const waiting = page.getByTestId('sections').getByRole('progressbar');
  await expect(waiting).toBeVisible();
  const askedForTexts = () => asked.some((address) => address.includes('HtmlDrawing'));
  // Looked at once while the first section is held back: the texts must not have been asked for
  // yet. After `arrive()` the same question is polled, as the request follows in its own time.
  expect(askedForTexts()).toBe(false);

  arrive();
  await expect(page.getByText('Ver todas as lojas')).toBeVisible();
  await expect(waiting).toHaveCount(0);
  await expect.poll(askedForTexts).toBe(true);
});

test('an app that stayed open shows the day that it is, and takes nothing from who types', async ({ page, centre }) => {
  // The order matters: the clocks change while the page is hidden, and the requests are forgotten
  // just before it shows again. What is recorded afterwards thus stems from this return.
  const comeBackAt = async (time: string) => {
    await setVisible(page, false);
    await centre.setClock(time);
    await page.clock.setSystemTime(time);
    await centre.forgetRequests();
    await setVisible(page, true);
  };
  await centre.setClock('2026-05-13T11:00:00+01:00');
  await page.clock.install({ time: '2026-05-13T11:00:00+01:00' });
  await openApp(page);
  await expect(page.getByText('Hoje, 13 mai 2026')).toBeVisible();
  await tab(page, 'Pesquisa').click();
  await page.getByRole('textbox').fill('cam');

  // That something does not happen cannot be polled for, so this waits a second and then finds no
  // request for the pictures.
  const expectNothingAnew = async () => {
    await page.waitForTimeout(1000);
    expect(await centre.requests('word_press', 'fetch_hero_images')).toEqual([]);
  };
  const expectQuestion = () =>
    expect.poll(() => centre.requests('word_press', 'fetch_shopping_info')).not.toHaveLength(0);
  // Eleven hours later but still 13 May, so nothing is fetched anew.
  await comeBackAt('2026-05-13T22:00:00+01:00');
  await expectNothingAnew();
  // Out of reach of the centre, what is there is better than nothing.
  await centre.answer('word_press', 'fetch_shopping_info', [{ status: 500 }]);
  // Two days on, the app asks the centre, gets a 500 and must leave the content as it is, without
  // fetching pictures.
  await comeBackAt('2026-05-15T10:00:00+01:00');
  await expectQuestion();
  await expectNothingAnew();

  // Back again before the failure is known, which then counts no longer.
  await centre.answer('word_press', 'fetch_shopping_info', [{ status: 500, delay: 2000 }]);
  await comeBackAt('2026-05-15T10:30:00+01:00');
  await expectQuestion();
  await comeBackAt('2026-05-15T11:00:00+01:00');
  // Now the refresh goes through, and the shops are fetched once in spite of the two returns so
  // close together.
  await expect.poll(() => centre.requests('vort', 'fetch_stores')).toHaveLength(1);
  // Keys go to whatever has the focus: `é` makes `camé` out of `cam` only if the refresh left the
  // field, its text and its focus in place.
  await page.keyboard.type('é');
  await expect(page.getByText('Atelier Camélia')).toBeVisible();
  await tab(page, 'Início').click();
  await expect(page.getByText('Hoje, 15 mai 2026')).toBeVisible();
});
