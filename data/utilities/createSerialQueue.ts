/** Creates a queue that runs one operation at a time. A failure doesn't stop the next operation. */
export function createSerialQueue() {
  let lastOperation: Promise<unknown> = Promise.resolve();
  return <Result>(operation: () => Result | Promise<Result>): Promise<Result> => {
    const result = lastOperation.then(operation);
    lastOperation = result.catch(() => undefined);
    return result;
  };
}
