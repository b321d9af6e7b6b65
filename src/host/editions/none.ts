/** The plain page has no host to fit. The build of an edition takes that edition's folder instead of this file. */
export const install = (_edition: string): void => {};
