/** Runs in the page: the story cards of the screen's list, from the top. They are links or buttons with a picture. */
export function findStoryCards(): HTMLElement[] {
  return [...document.querySelectorAll<HTMLElement>("[role=link], [role=button]")].filter((control) => {
    let list = control.parentElement;
    while (list && getComputedStyle(list).overflowY !== "auto") list = list.parentElement;
    return list && control.querySelector("img");
  });
}
