declare global {
  var appNavigation: unknown;
  var appStore: unknown;
}

export {};
