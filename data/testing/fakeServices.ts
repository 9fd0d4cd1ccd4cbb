import type { AxiosInstance, AxiosResponse, InternalAxiosRequestConfig } from "axios";

import { apiClient } from "../http/apiClient";
import { resetDashboard } from "../store/dashboardState";
import type { HttpResponse } from "../store/outcome";

interface ReceivedRequest {
  url: string;
  body: unknown;
  config: InternalAxiosRequestConfig;
  respond(response?: Partial<HttpResponse>): Promise<void>;
  fail(error: unknown): Promise<void>;
}

const flushPromises = () => new Promise<void>((resolve) => setImmediate(resolve));

/**
 * Stands at the end of the client's line: what arrives waits until a test answers it. Each test begins with an empty
 * store, and nothing asked yet.
 */
export function fakeServices(client: AxiosInstance = apiClient) {
  const received: ReceivedRequest[] = [];
  beforeEach(() => {
    resetDashboard([]);
    received.length = 0;
  });
  client.defaults.adapter = (config) =>
    new Promise<AxiosResponse>((resolve, reject) => {
      config.signal?.addEventListener?.("abort", () => reject(new Error("stopped")));
      received.push({
        url: client.getUri(config),
        body: config.data === undefined ? undefined : JSON.parse(config.data),
        config,
        async respond(response = {}) {
          resolve({ status: 200, statusText: "OK", data: {}, headers: {}, config, ...response } as AxiosResponse);
          await flushPromises();
        },
        async fail(error) {
          reject(error);
          await flushPromises();
        },
      });
    });
  return {
    received,
    /** Lets everything happen that needs no answer. */
    flushPromises,
    last: async () => {
      await flushPromises();
      const request = received.at(-1);
      if (!request) throw new Error("No request has arrived");
      return request;
    },
  };
}
