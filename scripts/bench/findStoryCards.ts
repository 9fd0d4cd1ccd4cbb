/** Runs in the page. Returns the list's story cards, from the top: links or buttons that contain an image. */
export function findStoryCards(): HTMLElement[] {
  return [...document.querySelectorAll<HTMLElement>("[role=link], [role=button]")].filter((control) => {
    let list = control.parentElement;
    while (list && getComputedStyle(list).overflowY !== "auto") list = list.parentElement;
    return list && control.querySelector("img");
  });
}
