declare global {
  var appNavigation: unknown;
}

export {};
