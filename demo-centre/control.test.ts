/*
 * Starts the demo centre as a process of its own and asks it over HTTP, as an app and a tester
 * would. All tests share that one server, so it is reset before each of them and no test builds on
 * another. The helpers stand on each other: call makes one request, configuration and secrets read
 * the two documents through it, and openAccounts takes its addresses and keys from both.
 */
import { spawn, type ChildProcess } from 'node:child_process';
import path from 'node:path';

let server: ChildProcess;
/**
 * Scheme, host and port without a slash at the end. Its length is also used to cut full addresses
 * down to the paths that call expects.
 */
let url: string;

beforeAll(async () => {
  // Port 0 lets the system pick a free one, so the real port is known only from what the server
  // prints.
  server = spawn(process.execPath, [path.join(__dirname, 'server.mjs')], { env: { ...process.env, PORT: '0' } });
  url = await new Promise<string>((resolve, reject) => {
    // Output can arrive in pieces, so it is gathered until the address shows up. Only the first
    // resolve counts; later output changes nothing.
    let text = '';
    server.stdout!.on('data', (piece: Buffer) => {
      text += piece;
      const found = /http:\/\/localhost:\d+/.exec(text);
      if (found) resolve(found[0]);
    });
    // Matters only before the address is found: once the promise is settled, the exit caused by
    // afterAll no longer rejects it.
    server.once('exit', () => reject(new Error('The demo centre did not start.')));
  });
});

afterAll(() => server.kill());
// This also takes back a clock that was set and answers that stay, which would otherwise reach
// into the next test. The helper is declared further down, but hooks run only after the file has
// loaded.
beforeEach(() => call('POST', '/control/reset'));

const call = async (method: string, place: string, body?: unknown, headers: Record<string, string> = {}) => {
  const answer = await fetch(url + place, {
    method,
    headers: { 'content-type': 'application/json', ...headers },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  // Read as text first, because an empty or plain reply would make a JSON parser throw. A prepared
  // 500 without a body so comes back as {status: 500, body: ''}.
  const text = await answer.text();
  const isJson = answer.headers.get('content-type')?.includes('json');
  return { status: answer.status, body: isJson ? JSON.parse(text) : text };
};

/**
 * The document is itself a JSON text inside the JSON answer, hence the second parse.
 */
const configuration = async () =>
  JSON.parse((await call('GET', '/outside/remote-configuration/demo_centre')).body.value);

/**
 * The way in stands in the configuration, so this makes two requests. The key is written there as
 * "v1-" and the key itself; slice(3) cuts the prefix off.
 */
const secrets = async () => {
  const { access_id: id, access_key: key, access_name: name } = (await configuration())._general.network;
  const access = { 'x-access-id': id, 'x-access-key': key.slice(3) };
  return JSON.parse((await call('GET', `/outside/secrets/${name}`, undefined, access)).body.value);
};

/** A client of the user accounts as the app is one: addresses and keys from the two documents, a bearer token. */
const openAccounts = async () => {
  const document = await secrets();
  const { services } = (await configuration())._general;
  const place = (service: string, address: string, endpoint: string) =>
    address.slice(url.length) + services[service].endpoints[endpoint].url;
  // Shared by both functions below: empty until the first renew, then replaced by each further
  // one. A test that asks before renewing therefore goes without a platform token.
  let authorization = '';
  return {
    renew: async () => {
      const answer = await call(
        'POST',
        place('vantor_hub_plazanet_auth', document.promotional_api, 'request_token'),
        { clientId: document.promotional_client_id, clientSecret: document.promotional_client_secret },
        { apikey: document.promotional_api_key },
      );
      authorization = `Bearer ${answer.body.accessToken}`;
    },
    // The header carries the platform's token; a visitor's own goes in the body as tokenUser, so
    // the two can expire apart from each other.
    ask: (method: string, endpoint: string, body: unknown) =>
      call(method, place('vantor_hub_plazanet', document.vantorhub_api, endpoint), body, {
        apikey: document.vantorhub_api_key,
        authorization,
      }),
  };
};

/**
 * An account that exists right after a reset, so tests can log in without signing up.
 */
const marta = { email: 'marta@exemplo.pt', password: 'Centro2026!' };

test('pages from elsewhere may ask the back ends, but not read what the control calls know', async () => {
  // Uses fetch directly, because call does not hand back the response headers.
  const opens = async (place: string) =>
    (await fetch(url + place, { headers: { origin: 'http://elsewhere.test' } })).headers.get(
      'access-control-allow-origin',
    );
  expect(await opens('/services/word_press/banners')).toBe('*');
  expect(await opens('/control/requests')).toBeNull();
});

test('prepared answers come one after the other, then the real ones again', async () => {
  const answers = [{ status: 500 }, { status: 201, body: { odd: true } }, { body: 'no JSON' }];
  await call('POST', '/control/answers', { service: 'word_press', endpoint: 'fetch_movies', answers });

  // Another endpoint of the same service is asked first, to show that it neither gets nor uses up
  // an answer prepared for fetch_movies.
  const other = await call('GET', '/services/word_press/banners');
  const given = [];
  // One at a time, since the order of the answers is what is tested. Three are prepared, so the
  // fourth call reaches the real one.
  for (let time = 0; time < 4; time += 1) given.push(await call('GET', '/services/word_press/movies'));

  expect(other.body.length).toBeGreaterThan(0);
  expect(given.slice(0, 3)).toEqual([
    { status: 500, body: '' },
    { status: 201, body: { odd: true } },
    { status: 200, body: 'no JSON' },
  ]);
  expect(given[3].body[0]).toHaveProperty('poster');
});

test('the last prepared answer stays where asked; without content of its own it only delays or drops', async () => {
  // No endpoint is named, so the entry holds for whatever call the service gets.
  await call('POST', '/control/answers', {
    service: 'remote_configuration',
    answers: [{ delay: 80 }, { none: true }],
    stay: true,
  });

  const start = Date.now();
  expect((await configuration())._general).toBeDefined();
  // The delay is 80; a little less is accepted, since timers and the clock round differently.
  expect(Date.now() - start).toBeGreaterThanOrEqual(75);
  // Asked twice, because a drop without stay would be used up by the first call.
  await expect(configuration()).rejects.toThrow();
  await expect(configuration()).rejects.toThrow();
});

test('a call can be carried out although its answer is lost', async () => {
  const { giftcardstore_api_key: apiKey, giftcardstore_api_key_direct_order: apiKeyDirectOrder } = await secrets();
  const body = {
    cartItens: [{ quantity: 1, amount: 25, kindOfPackage: 1 }],
    email: marta.email,
    nif: '123456789',
    paymentOption: 'multibanco',
  };
  const order = () => call('POST', '/services/gift_card/orders', body, { apiKey, apiKeyDirectOrder });
  // The first answer lets the order go through and hides it behind a 502; the second gives the 502
  // without carrying anything out.
  const answers = [{ done: true, status: 502 }, { status: 502 }];
  await call('POST', '/control/answers', { service: 'gift_card', endpoint: 'create_new_order', answers });

  expect(await order()).toHaveProperty('status', 502);
  expect(await order()).toHaveProperty('status', 502);
  // Two orders failed in the eyes of the app, yet there is one message: only the call marked as
  // done took effect.
  expect((await call('GET', '/control/messages')).body).toHaveLength(1);
});

// Each row is a faulty body and a word that the error has to contain. For a misspelt name the
// error lists the names that exist, so "word_pres" is answered with "word_press" among them.
test.each<[method: string, place: string, body: unknown, reason: string]>([
  ['POST', 'answers', { service: 'word_pres', answers: [{}] }, 'word_press'],
  ['POST', 'answers', { service: 'word_press', endpoint: 'fetch_films', answers: [{}] }, 'fetch_movies'],
  ['POST', 'answers', { service: 'secrets', answers: [] }, 'list of answers'],
  ['POST', 'answers', { service: 'secrets', answers: [{ status: '500' }] }, 'status'],
  ['POST', 'expire', { visitors: true }, 'visitor'],
  ['PUT', 'clock', { now: 'tomorrow' }, 'time'],
  ['PATCH', 'configuration', ['tabs'], 'patch'],
])('%s %s says what is wrong with %j', async (method, place, body, reason) => {
  const answer = await call(method, `/control/${place}`, body);
  expect(answer).toMatchObject({ status: 400, body: { error: expect.stringContaining(reason) } });
});

test("expired tokens are refused until new ones are given, the visitor's with code 10000", async () => {
  const accounts = await openAccounts();
  // The password is right, but there is no platform token yet, so even the login is refused.
  expect(await accounts.ask('POST', 'login', marta)).toHaveProperty('status', 401);
  await accounts.renew();
  const { tokenUser } = (await accounts.ask('POST', 'login', marta)).body;
  expect((await accounts.ask('POST', 'fetch_user', { tokenUser })).body).toMatchObject({
    name: 'Marta',
    hasPin: false,
  });

  await call('POST', '/control/expire', { platform: true });
  const refused = await accounts.ask('POST', 'fetch_user', { tokenUser });
  // An expired platform token gives a bare 401 without a value. The visitor's expiry below carries
  // code 10000, by which a client can tell which of the two to get anew.
  expect([refused.status, refused.body.value]).toEqual([401, undefined]);

  // Without a fresh platform token the next 401 would say nothing about the visitor's session.
  await accounts.renew();
  await call('POST', '/control/expire', { visitor: true });
  const over = await accounts.ask('POST', 'fetch_user', { tokenUser });
  expect([over.status, over.body.value[0].errorCode]).toEqual([401, '10000']);
  // The platform token is still good here, so a new login is all it takes.
  const again = (await accounts.ask('POST', 'login', marta)).body.tokenUser;
  expect(await accounts.ask('POST', 'fetch_user', { tokenUser: again })).toHaveProperty('status', 200);
});

test('a code that a message carries works once and ends with its time', async () => {
  const accounts = await openAccounts();
  await accounts.renew();
  // Asks for a code by phone number and reads it from the latest message, as the visitor would.
  // The reply is passed on too, for the case where it is refused.
  const sendCode = async () => {
    const sent = await accounts.ask('PUT', 'login_mobile', { countryCode: '+351', phoneNumber: '912345678' });
    return { ...sent, token: (await call('GET', '/control/messages')).body.at(-1)?.code };
  };

  const { token } = await sendCode();
  // A second request straight away is answered with the time from which one is allowed again. The
  // first code still works after it, but only once.
  const tooSoon = await sendCode();
  expect(tooSoon.body.errors.unlock_time).toEqual([expect.stringMatching(/^\d{4}-.*Z$/)]);
  expect(await accounts.ask('POST', 'confirm_login', { token })).toHaveProperty('body.isPlazanetUser', true);
  expect(await accounts.ask('POST', 'confirm_login', { token })).toHaveProperty('status', 400);

  // The jump also gets past that waiting time, so a new code can be sent.
  await call('PUT', '/control/clock', { now: '2031-03-01T10:00:00Z' });
  const later = await sendCode();
  await call('PUT', '/control/clock', { now: '2031-03-01T10:20:00Z' });
  // Twenty minutes later the code is refused. The status is 400, not the 401 of a missing platform
  // token, so it is the code that has ended.
  expect(await accounts.ask('POST', 'confirm_login', { token: later.token })).toHaveProperty('status', 400);
});

test('patches lie over both documents until the reset, which also forgets requests, answers and accounts', async () => {
  const before = await configuration();
  await call('PATCH', '/control/configuration', {
    theme: { action_color: '#123456' },
    tabs: null,
    stores: { added: [1] },
  });
  // A second patch to the same section, to show that patches add up: action_color from the first
  // has to survive it.
  await call('PATCH', '/control/configuration', { theme: { secondary_color: null } });
  await call('PATCH', '/control/secrets', { vort_api: 'http://nowhere.example' });
  // An empty answer has neither status nor body, so the real one still goes out and the secrets
  // can be read below.
  await call('POST', '/control/answers', { service: 'secrets', answers: [{}], stay: true });

  const patched = await configuration();
  expect(patched).not.toHaveProperty('tabs');
  expect(patched.stores).toEqual({ ...before.stores, added: [1] });
  // Takes the removed colour out of the old theme, which leaves what the patched one should hold
  // besides the new action_color.
  const { secondary_color: _removed, ...theme } = before.theme;
  expect(patched.theme).toEqual({ ...theme, action_color: '#123456' });
  expect((await secrets()).vort_api).toBe('http://nowhere.example');

  const accounts = await openAccounts();
  await accounts.renew();
  await accounts.ask('POST', 'sign_up', { email: 'nova@exemplo.pt', password: 'Segura-123', useTwoFactorToken: true });
  // Control calls are not written down, so the last record is the sign-up although requests were
  // asked for after it.
  expect((await call('GET', '/control/requests')).body.at(-1)).toMatchObject({ endpoint: 'sign_up', status: 201 });

  await call('POST', '/control/reset');
  expect((await call('GET', '/control/requests')).body).toEqual([]);
  expect((await call('GET', '/control/messages')).body).toEqual([]);
  expect(await configuration()).toEqual(before);
  expect((await secrets()).vort_api).toBe(`${url}/services/vort`);
});

test('on a closed day no shop is open and nothing can be booked, on a shortened one nothing after its end', async () => {
  const { services } = (await configuration())._general;
  const document = await secrets();
  // Builds the path from an address in the secrets and an endpoint in the configuration, and sends
  // the keys of both back ends each time. A body makes it a POST.
  const ask = async (service: string, address: string, endpoint: string, query = '', body?: unknown) => {
    const place = address.slice(url.length) + services[service].endpoints[endpoint].url.replace('{id}', '1') + query;
    const keys = { apikey: document.vort_api_key, 'x-api-key': document.quva_api_key };
    return (await call(body ? 'POST' : 'GET', place, body, { ...keys, tokenuser: document.token })).body;
  };
  const listStores = () =>
    ask('vort', document.vort_api, 'fetch_stores', '', { propertyId: services.vort.centerIds[0] });
  // Hours are in UTC and need two digits, as they go into the time as they are.
  const listFreePlaces = async (day: string, start = 12, end = 14) => {
    const times = `?start_datetime=${day}T${start}:00:00.000Z&end_datetime=${day}T${end}:00:00.000Z`;
    return (await ask('quva', document.quva_api, 'fetch_service_free_units', times)).data;
  };

  // The day itself is closed, and the store names the next one, 26 December, as the day it opens
  // again.
  await call('PUT', '/control/clock', { now: '2026-12-25T12:00:00Z' });
  const closed = await listStores();
  expect(closed.filter(({ storeStatus }: { storeStatus: string }) => storeStatus === 'Opened')).toEqual([]);
  expect(closed[0]).toMatchObject({
    storeStatus: 'temp_closed',
    reopen_date: '26/12/2026',
    description: expect.stringContaining('Reabre: sábado, 26 de dezembro.'),
  });
  expect(await listFreePlaces('2026-12-25')).toEqual([]);

  await call('PUT', '/control/clock', { now: '2026-12-26T12:00:00Z' });
  expect((await listStores())[0]).toMatchObject({ storeStatus: 'Opened' });
  expect(await listFreePlaces('2026-12-26')).not.toEqual([]);

  // The clock still stands at 26 December; only the day asked for is the shortened one. 16 to 18
  // fits and 17 to 19 does not, so the whole span has to lie within the opening hours, not just
  // its start.
  expect(await listFreePlaces('2026-12-31', 16, 18)).not.toEqual([]);
  expect(await listFreePlaces('2026-12-31', 17, 19)).toEqual([]);
});
