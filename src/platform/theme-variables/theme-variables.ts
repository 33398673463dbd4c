/** Only the browser keeps themes in CSS variables. */
export function isolateThemeVariables() {}
