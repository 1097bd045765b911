/** How far a store is, from its distance in metres, which may come with a decimal comma. */
export function distanceText(metres: string) {
  const distance = Number(metres.replace(',', '.'));
  return distance > 1000
    ? `Aprox. ${Number((distance / 1000).toFixed(4))} quilômetros de você`
    : `Aprox. ${distance.toFixed(1)} metros de você`;
}
