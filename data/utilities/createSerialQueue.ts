/** Creates a queue that runs one operation at a time. A failure doesn't stop the next operation. */
export function createSerialQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(operation: () => Result | Promise<Result>): Promise<Result> => {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  };
}
