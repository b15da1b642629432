let loaded: typeof import('./english') | undefined;

/** While every member reads Chinese, the app starts without the English texts. */
export async function loadEnglish(): Promise<void> {
  loaded = await import('./english');
}

export const inEnglish = (text: string): string => loaded?.english(text) ?? text;
