/** Works an answer out again only when an argument has changed: hundreds of components ask with the same ones. */
export function memoise<Arguments extends readonly unknown[], Answer>(work: (...given: Arguments) => Answer) {
  let last: { given: Arguments; answer: Answer } | undefined;
  return (...given: Arguments) => {
    if (!last || given.some((value, index) => !Object.is(value, last?.given[index])))
      last = { given, answer: work(...given) };
    return last.answer;
  };
}
