/** Caches the result for the last arguments, for functions that many components call with the same ones. */
export function memoise<Arguments extends readonly unknown[], Result>(compute: (...args: Arguments) => Result) {
  let last: { args: Arguments; result: Result } | undefined;
  return (...args: Arguments) => {
    if (!last || args.some((value, index) => !Object.is(value, last?.args[index])))
      last = { args, result: compute(...args) };
    return last.result;
  };
}
