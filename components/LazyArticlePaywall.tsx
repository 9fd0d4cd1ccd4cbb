import { lazy, Suspense, useState } from "react";

import type { ArticlePaywallProps } from "./paywall/ArticlePaywall";

const ArticlePaywall = lazy(async () => ({ default: (await import("./paywall/ArticlePaywall")).ArticlePaywall }));

/** Loads the code of the paywall when it first opens. */
export function LazyArticlePaywall(props: ArticlePaywallProps) {
  const [hasOpened, setHasOpened] = useState(false);
  if (props.visible && !hasOpened) setHasOpened(true);
  return hasOpened ? (
    <Suspense fallback={null}>
      <ArticlePaywall {...props} />
    </Suspense>
  ) : null;
}
