import { AxiosError, type AxiosAdapter } from "axios";

const IDLE_TIMEOUT_MS = 30_000;

/** Fails a request when no data has been sent or received for 30 seconds. Slow transfers continue. */
export function withIdleTimeout(adapter: AxiosAdapter): AxiosAdapter {
  return async (config) => {
    const abortController = new AbortController();
    const abort = () => abortController.abort();
    let isTimedOut = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const restartTimer = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        isTimedOut = true;
        abort();
      }, IDLE_TIMEOUT_MS);
    };

    if (config.signal?.aborted) abort();
    config.signal?.addEventListener?.("abort", abort);
    restartTimer();
    try {
      const progressHandlers = { onUploadProgress: restartTimer, onDownloadProgress: restartTimer };
      const response = await adapter({ ...config, ...progressHandlers, signal: abortController.signal });
      return { ...response, config };
    } catch (error) {
      throw isTimedOut ? new AxiosError("The service doesn’t respond", AxiosError.ERR_NETWORK, config) : error;
    } finally {
      clearTimeout(timer);
      config.signal?.removeEventListener?.("abort", abort);
    }
  };
}
