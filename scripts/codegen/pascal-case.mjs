/** "INTERESTED_IN_BUYING" gives InterestedInBuying, "priceBand" PriceBand, and "MILES_0_25" Miles_0_25. */
export function pascalCase(name) {
  return name
    .split(/_|(?<=[a-z\d])(?=[A-Z])/)
    .filter(Boolean)
    .map((word, index) => {
      const separator = index > 0 && /^\d/.test(word) ? '_' : '';
      return separator + word[0].toUpperCase() + word.slice(1).toLowerCase();
    })
    .join('');
}
