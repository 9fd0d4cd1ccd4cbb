import type { AnyCallOptions } from "./callOptions";
import type { HttpResponse, Failure } from "./outcome";

interface Result<Payload> {
  data: Payload;
  response: HttpResponse;
}

/** Rejection reason of a failed call. */
interface CallError extends Partial<Failure> {
  isHttpError: true;
}

/** Converts a call to a promise. If the call is cancelled, the promise never settles. `_isPromise` has no effect. */
export function toPromise<Options extends AnyCallOptions, Payload = unknown>(
  operation: (options: Options) => void,
  options: Options,
  _isPromise = true,
): Promise<Result<Payload>> {
  const { callback = {} } = options;
  return new Promise((resolve, reject) => {
    operation({
      ...options,
      callback: {
        ...callback,
        successCallback(success) {
          resolve({ data: success.data.data as Payload, response: success.response });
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
