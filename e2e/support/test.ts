import { expect, test as base, type Page } from '@playwright/test';
import { spawn } from 'node:child_process';
import net from 'node:net';
import path from 'node:path';

import { findPressFaults } from './presses';

const root = path.resolve(__dirname, '..', '..');

const freePort = () =>
  new Promise<number>((resolve, reject) => {
    const probe = net.createServer();
    probe.once('error', reject);
    probe.listen(0, () => {
      const { port } = probe.address() as net.AddressInfo;
      probe.close(() => resolve(port));
    });
  });

export interface RecordedRequest {
  time: string;
  service: string;
  endpoint: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

export interface Answer {
  status?: number;
  body?: unknown;
  delay?: number;
  none?: boolean;
  /** The call is carried out all the same, and at once. */
  done?: boolean;
}

export interface Message {
  to: string;
  code?: string;
  link?: string;
  [field: string]: unknown;
}

/** A demo centre of the journey's own, with its control calls. */
export class DemoCentre {
  constructor(readonly url: string) {}

  private async call(method: string, address: string, body?: unknown) {
    const answer = await fetch(this.url + address, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} ${address}: ${answer.status} ${await answer.text()}`);
    const text = await answer.text();
    return text ? JSON.parse(text) : undefined;
  }

  /** The requests so far, of one back end or of one of its calls where named. */
  async requests(service?: string, endpoint?: string): Promise<RecordedRequest[]> {
    const all: RecordedRequest[] = await this.call('GET', '/control/requests');
    return all.filter((one) => (!service || one.service === service) && (!endpoint || one.endpoint === endpoint));
  }

  forgetRequests = () => this.call('DELETE', '/control/requests');
  answer = (service: string, endpoint: string, answers: Answer[], stay = false) =>
    this.call('POST', '/control/answers', { service, endpoint, answers, stay });
  expire = (what: { platform?: boolean; deals?: boolean; visitor?: boolean }) =>
    this.call('POST', '/control/expire', what);
  messages = (): Promise<Message[]> => this.call('GET', '/control/messages');
  setClock = (now: string) => this.call('PUT', '/control/clock', { now });
  /** A car passes the barrier of the car park. */
  passBarrier = (car: { plate: string; minutes?: number; fails?: boolean }) =>
    this.call('POST', '/control/parking', car);
  /** Somebody has booked a unit; the times count in minutes from now. */
  book = (booking: { unit: number; startsIn?: number; minutes?: number; email?: string }) =>
    this.call('POST', '/control/bookings', booking);
  patchConfiguration = (patch: unknown) => this.call('PATCH', '/control/configuration', patch);
  patchSecrets = (patch: unknown) => this.call('PATCH', '/control/secrets', patch);
  giveStrollersBack = () => this.call('POST', '/control/strollers', {});
  reset = () => this.call('POST', '/control/reset');
}

const startCentre = async () => {
  const port = await freePort();
  const server = spawn(process.execPath, ['demo-centre/server.mjs'], {
    cwd: root,
    env: { WEB_BUILD: path.join(root, 'dist', 'web'), ...process.env, PORT: String(port), OPEN_EVERY_DAY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const url = `http://localhost:${port}`;
  for (let attempt = 0; attempt < 100; attempt += 1) {
    try {
      await fetch(`${url}/control/requests`);
      return { server, centre: new DemoCentre(url) };
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
  server.kill();
  throw new Error('The demo centre did not start.');
};

export const test = base.extend<
  { centre: DemoCentre; singleTaps: void; noPageErrors: void },
  { ownCentre: DemoCentre }
>({
  ownCentre: [
    async ({}, use) => {
      const { server, centre } = await startCentre();
      await use(centre);
      server.kill();
    },
    { scope: 'worker' },
  ],
  // Every journey begins with a fresh centre, also one that never names it.
  centre: [
    async ({ ownCentre }, use) => {
      await ownCentre.reset();
      await use(ownCentre);
    },
    { auto: true },
  ],
  baseURL: async ({ ownCentre }, use) => use(ownCentre.url),
  // A journey taps what comes up faster than any hand. To the app, none of it is the second half of a double tap.
  singleTaps: [
    async ({ page }, use) => {
      await page.addInitScript(() =>
        window.addEventListener('click', (click) => Object.defineProperty(click, 'detail', { value: 1 }), true),
      );
      await use();
    },
    { auto: true },
  ],
  // Any error that the page does not catch fails the journey.
  noPageErrors: [
    async ({ page }, use, info) => {
      const errors: Error[] = [];
      page.on('pageerror', (error) => errors.push(error));
      // Served by Metro, the page would start anew in the middle of a journey whenever a file changes.
      if (process.env.METRO) await page.routeWebSocket(/\/(hot|message)$/, () => undefined);
      await use();
      expect(errors.map((error) => error.stack ?? error.message)).toEqual([]);
      // Where a journey ends, everything can also be pressed with a finger.
      if (info.status === 'passed') expect(await findPressFaults(page)).toEqual([]);
    },
    { auto: true },
  ],
});

/** Opens the app as a visitor who has left the walkthrough before. */
export const openApp = async (page: Page, address = '/') => {
  await page.addInitScript(() => localStorage.setItem('IS_WALKTHROUGH_SHOWN', 'true'));
  await page.goto(address);
};

/** The visitor goes to another app, or comes back. */
export const setVisible = (page: Page, isVisible: boolean) =>
  page.evaluate(
    (state) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => state });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isVisible ? 'visible' : 'hidden',
  );

export { expect };
