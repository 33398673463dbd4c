/** Only a browser has a tab and a history that name the screen. */
export function setPageTitle(_title: string): void {}
