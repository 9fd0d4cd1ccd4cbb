import { AxiosError, type AxiosRequestConfig, type InternalAxiosRequestConfig } from "axios";

import { withIdleTimeout } from "./withIdleTimeout";

test("fails as a network error after 30 seconds without progress", async () => {
  jest.useFakeTimers();
  let adapterConfig: AxiosRequestConfig = {};
  const adapter = withIdleTimeout((config) => {
    adapterConfig = config;
    return new Promise((_, reject) => config.signal?.addEventListener?.("abort", () => reject(new Error("aborted"))));
  });
  const handleError = jest.fn();
  adapter({} as InternalAxiosRequestConfig).catch(handleError);

  await jest.advanceTimersByTimeAsync(29_000);
  adapterConfig.onUploadProgress?.({} as never);
  await jest.advanceTimersByTimeAsync(29_000);
  expect(handleError).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(1_000);
  expect(handleError.mock.lastCall[0]).toMatchObject({ isAxiosError: true, code: AxiosError.ERR_NETWORK });
});
