interface Content {
  id: number;
  title: string;
  img: string;
}

/** What a list has handed over, where it suffices to show something until the whole record has come. */
export const handedOver = <Record extends Content>(given: Partial<Record>): Record | undefined =>
  isContent(given) ? given : undefined;

const isContent = <Record extends Content>(given: Partial<Record>): given is Record =>
  Boolean(given.id && given.title && given.img);
