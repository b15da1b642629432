import type { MicroblogNote } from '@/services/notes';

/** Adds a page to the notes held. One that is there already keeps its place and takes what has just come. */
export function joinNotes(page: MicroblogNote[], held: MicroblogNote[]): MicroblogNote[] {
  const notes = new Map(held.map(note => [String(note.id), note]));
  for (const note of page) if (note.id) notes.set(String(note.id), note);
  return [...notes.values()];
}
