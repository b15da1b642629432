type ErrorHandler = (error: unknown, isFatal?: boolean) => void;

interface ErrorHandling {
  getGlobalHandler(): ErrorHandler | undefined;
  setGlobalHandler(handler: ErrorHandler): void;
}

/** The runtime's replaceable handler of uncaught errors; a browser has none. */
export const errorHandling = (): ErrorHandling | undefined =>
  (globalThis as { ErrorUtils?: ErrorHandling }).ErrorUtils;
