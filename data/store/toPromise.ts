import type { AnyCallOptions } from "./callOptions";
import type { HttpResponse, Failure } from "./outcome";

interface Result<ResponseData> {
  data: ResponseData;
  response: HttpResponse;
}

/** Rejection reason of a failed call. */
interface CallError extends Partial<Failure> {
  /** Always true, also if no response arrived. Distinguishes failed calls from other errors. */
  isHttpError: true;
}

/**
 * Converts a call to a promise. If the call is cancelled, the promise never settles. `_unused` has no effect. It only
 * exists because other projects, which import this code, pass a third argument.
 */
export function toPromise<Options extends AnyCallOptions, ResponseData = unknown>(
  operation: (options: Options) => void,
  options: Options,
  _unused?: boolean,
): Promise<Result<ResponseData>> {
  const { callback = {} } = options;
  return new Promise((resolve, reject) => {
    operation({
      ...options,
      callback: {
        ...callback,
        successCallback(success) {
          resolve({ data: success.data.data as ResponseData, response: success.response });
          return callback.successCallback?.(success);
        },
        errorCallback(failure) {
          reject({ ...failure, isHttpError: true } satisfies CallError);
          return callback.errorCallback?.(failure);
        },
      },
    });
  });
}
