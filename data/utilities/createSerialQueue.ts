/** A line of its own: each work begins when the one before it has ended, however that went. */
export function createSerialQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(operation: () => Result | Promise<Result>): Promise<Result> => {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  };
}
