/** Whether a tap is the second of two quick ones, of which the member means only the first. */
export const isSlip = (lastTap: number) => Date.now() - lastTap < 400;
