/**
 * Types the two globals through which the journeys steer and read the running app; the empty
 * export makes this a module, which declare global requires.
 */
interface Member {
  login: boolean;
  self: { phone?: string };
  assetsInfo: { points: number };
}

declare global {
  /** What the journeys use of the running app. */
  var appNavigation: {
    isReady(): boolean;
    navigate(name: string, params?: object): void;
    goBack(): void;
    canGoBack(): boolean;
    getCurrentRoute(): { name: string; params?: { id?: number; storeId?: string } };
  };
  var appStore: {
    dispatch(action: { type: string; payload?: object }): Promise<unknown>;
    getState(): { user: Member };
  };
}

export {};
