import type { AxiosInstance, AxiosResponse, InternalAxiosRequestConfig } from "axios";

import { apiClient } from "../http/apiClient";
import type { HttpResponse } from "../store/outcome";
import { resetStoreState } from "../store/storeState";

interface ReceivedRequest {
  url: string;
  body: unknown;
  config: InternalAxiosRequestConfig;
  respond(response?: Partial<HttpResponse>): Promise<void>;
  fail(error: unknown): Promise<void>;
}

const flushPromises = () => new Promise<void>((resolve) => setImmediate(resolve));

/**
 * Replaces the network of an Axios client: requests stay pending until the test responds. Resets the store and the
 * received requests before each test.
 */
export function fakeServices(client: AxiosInstance = apiClient) {
  const received: ReceivedRequest[] = [];
  beforeEach(() => {
    resetStoreState([]);
    received.length = 0;
  });
  client.defaults.adapter = (config) =>
    new Promise<AxiosResponse>((resolve, reject) => {
      config.signal?.addEventListener?.("abort", () => reject(new Error("Request cancelled")));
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
    /** Waits until pending promise callbacks have run, e.g. those that send the next request. */
    flushPromises,
    /** Resolves to the latest request. */
    last: async () => {
      await flushPromises();
      const request = received.at(-1);
      if (!request) throw new Error("No request was received");
      return request;
    },
  };
}
