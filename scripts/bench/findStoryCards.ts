/**
 * Returns the story cards on the home screen, from top to bottom: links or buttons in the list that contain an image.
 * Runs in the browser.
 */
export function findStoryCards(): HTMLElement[] {
  return [...document.querySelectorAll<HTMLElement>("[role=link], [role=button]")].filter((control) => {
    let list = control.parentElement;
    while (list && getComputedStyle(list).overflowY !== "auto") list = list.parentElement;
    return list && control.querySelector("img");
  });
}
