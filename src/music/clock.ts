/** The device's clock in seconds since the epoch, as the studio's music counts time. */
export const deviceSeconds = () => Date.now() / 1000;
