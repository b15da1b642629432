type Translate = <Node>(node: Node) => Node;

let translate: Translate = node => node;

/** Whoever uses the package says how its texts reach the reader; without that they stay as they are. */
export const setTranslate = (next: Translate) => {
  translate = next;
};

/** Texts at any depth of a list; all else comes back as it is. */
export const translated: Translate = node => translate(node);
