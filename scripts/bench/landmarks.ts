import * as limits from "../../data/config/limits";

/** Milliseconds that the splash stays whatever the app does meanwhile. */
export const splashWait = "SPLASH_WAIT" in limits ? Number(limits.SPLASH_WAIT) : 0;

/** Runs in the page: the story cards of the screen's list, from the top. They are links or buttons with a picture. */
export function storyCards(): HTMLElement[] {
  const controls = [...document.querySelectorAll<HTMLElement>("[role=link], [role=button]")].filter((control) => {
    let list = control.parentElement;
    while (list && getComputedStyle(list).overflowY !== "auto") list = list.parentElement;
    return list;
  });
  const withPicture = controls.filter((control) => control.querySelector("img"));
  return withPicture.length ? withPicture : controls; // the list of headlines shows none
}
