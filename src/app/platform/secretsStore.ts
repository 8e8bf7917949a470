import axios from 'axios';

import { playsOutsideServices } from '@/platform/demoCentre';
import { longestWait } from '@/platform/fetchInTime';

export interface SecretsStoreAccess {
  region: string;
  accessId: string;
  accessKey: string;
}

export interface SecretsStore {
  /** The text of a secret, or nothing when the store holds no text under the name. */
  getSecret: (name: string, access: SecretsStoreAccess) => Promise<string | undefined>;
}

/** Milliseconds that a clock may be off without harm to a signature. */
const largestClockError = 60000;

/** One signed call; the vendor's whole library would weigh more than the rest of the start. */
const vendorForm: SecretsStore = {
  getSecret: async (name, { region, accessId, accessKey }) => {
    const [{ SignatureV4 }, { Sha256 }] = await Promise.all([
      import('@smithy/signature-v4'),
      import('@aws-crypto/sha256-js'),
    ]);
    const hostname = `secretsmanager.${region}.amazonaws.com`;
    const signer = new SignatureV4({
      service: 'secretsmanager',
      region,
      credentials: { accessKeyId: accessId, secretAccessKey: accessKey },
      sha256: Sha256,
    });
    const ask = async (signingDate: Date) => {
      const request = await signer.sign(
        {
          method: 'POST',
          protocol: 'https:',
          hostname,
          path: '/',
          headers: {
            host: hostname,
            'content-type': 'application/x-amz-json-1.1',
            'x-amz-target': 'secretsmanager.GetSecretValue',
          },
          body: JSON.stringify({ SecretId: name }),
        },
        { signingDate },
      );
      // The platform sets the host itself and lets nobody else do it.
      const { host: _host, ...headers } = request.headers;
      // Not by `fetch`: on phones that one has a native client of its own, which no pinned key holds back.
      return axios.post<{ SecretString?: string }>(`https://${hostname}/`, request.body, {
        headers,
        timeout: longestWait,
        validateStatus: () => true,
      });
    };

    let answer = await ask(new Date());
    // The service refuses a signature that is some minutes off, and phones' clocks can be.
    const serverTime = new Date(String(answer.headers.date));
    if (answer.status >= 400 && Math.abs(serverTime.getTime() - Date.now()) > largestClockError) {
      answer = await ask(serverTime);
    }
    if (answer.status >= 400) throw new Error(`The secrets store answered ${answer.status}`);
    return answer.data.SecretString;
  },
};

export const secretsStore: SecretsStore = {
  getSecret: async (name, access) => {
    const form = playsOutsideServices() ? (await import('./secretsStore.web')).secretsStore : vendorForm;
    return form.getSecret(name, access);
  },
};
