import { AxiosError, type AxiosAdapter } from "axios";

const SILENCE = 30_000;

/** Gives a request up once nothing has been sent or received for 30 s. An upload that still moves goes on. */
export function failsWhenSilent(adapter: AxiosAdapter): AxiosAdapter {
  return async (config) => {
    const line = new AbortController();
    const hangUp = () => line.abort();
    let silent = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const moved = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        silent = true;
        hangUp();
      }, SILENCE);
    };

    if (config.signal?.aborted) hangUp();
    config.signal?.addEventListener?.("abort", hangUp);
    moved();
    try {
      const progress = { onUploadProgress: moved, onDownloadProgress: moved };
      const response = await adapter({ ...config, ...progress, signal: line.signal });
      return { ...response, config };
    } catch (error) {
      throw silent ? new AxiosError("The service does not answer", AxiosError.ERR_NETWORK, config) : error;
    } finally {
      clearTimeout(timer);
      config.signal?.removeEventListener?.("abort", hangUp);
    }
  };
}
