/** Caches the result of the last call, for functions that many components call with the same arguments. */
export function memoise<Arguments extends readonly unknown[], Result>(compute: (...args: Arguments) => Result) {
  let lastCall: { args: Arguments; result: Result } | undefined;
  return (...args: Arguments) => {
    if (!lastCall || args.some((value, index) => !Object.is(value, lastCall?.args[index])))
      lastCall = { args, result: compute(...args) };
    return lastCall.result;
  };
}
