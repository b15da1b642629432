/** What each member has asked not to see again. */
class Blocks {
  private hidden = new Set<string>();

  add(memberId: number, kind: 'note' | 'author', id: number) {
    this.hidden.add(`${memberId}:${kind}:${id}`);
  }

  hides(memberId: number | undefined, note: { id: number; user_id: number }): boolean {
    return (
      this.hidden.has(`${memberId}:note:${note.id}`) || this.hidden.has(`${memberId}:author:${note.user_id}`)
    );
  }
}

export const blocks = () => new Blocks();
