import { lazy, Suspense, useState } from "react";

import type { ArticlePaywallProps } from "./paywall/ArticlePaywall";

const ArticlePaywall = lazy(async () => ({ default: (await import("./paywall/ArticlePaywall")).ArticlePaywall }));

/** Says what it takes to go on. The plans are fetched when somebody first needs them. */
export function LazyArticlePaywall(props: ArticlePaywallProps) {
  const [wasShown, setWasShown] = useState(false);
  if (props.visible && !wasShown) setWasShown(true);
  return wasShown ? (
    <Suspense fallback={null}>
      <ArticlePaywall {...props} />
    </Suspense>
  ) : null;
}
