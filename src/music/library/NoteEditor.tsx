/*
 * Lets a member write a note in a sheet, save it, and fetch the stored one again after a failure.
 * The typed text lives in a draft apart from the note that was passed in, so it outlasts both
 * closing the sheet and a failed save. Saving and reloading go through one runner, which clears
 * the old message, shows a new one on failure and supplies the busy flag.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TextBox } from '@/components/form/TextBox';
import { MainButton } from '@/components/MainButton';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { useWrite } from '@/components/useWrite';
import type { MusicNote } from '@/services/music';
import { lookStyles } from '@/theme/look';
import { musicErrorText } from '../musicErrors';
import { mt } from '../shared/texts';
import { Tool } from './Tool';

/**
 * Both the limit of the text box and the counter below it use this number, so they agree.
 */
const LONGEST = 500;

interface Props {
  /** As it was read; a new record opens the editor. */
  note: MusicNote;
  /**
   * It must reject when saving fails: a promise that resolves closes the sheet.
   */
  onSave: (note: MusicNote) => Promise<void>;
  /**
   * Undefined leaves the draft as it is.
   */
  onReload: () => Promise<MusicNote | undefined>;
}

/** A member's own note on a track. When saving fails, it opens again with what was typed. */
export function NoteEditor({ note, onSave, onReload }: Props) {
  const [opened, setOpened] = useState(note);
  const [open, setOpen] = useState(true);
  const [draft, setDraft] = useState(note);
  const [message, setMessage] = useState('');
  // Records are compared by identity, so the caller must pass a new object to open the sheet again
  // and keep the same one otherwise. State is set during the render, and storing the record first
  // makes the condition false on the next pass, which ends the loop.
  if (opened !== note) {
    setOpened(note);
    setOpen(true);
    // What was typed and not saved is there again when the sheet was only closed.
    if (note.track_id !== draft.track_id || note.revision !== draft.revision) setDraft(note);
    // An error from the earlier opening does not belong to this one.
    setMessage('');
  }

  // Errors end here as a message, so save and reload need no handling of their own.
  const [run, busy] = useWrite(async (action: () => Promise<void>) => {
    setMessage('');
    try {
      await action();
    } catch (error) {
      setMessage(musicErrorText(error));
      // Brings the sheet back if it was closed before the failure came in.
      setOpen(true);
    }
  });
  const save = () =>
    run(async () => {
      await onSave(draft);
      // Reached only after a successful save, since a rejection jumps to the catch above.
      setOpen(false);
    });
  const reload = () =>
    run(async () => {
      const latest = await onReload();
      // Replaces the whole draft, its revision included, so the text typed so far gives way to the
      // fetched one.
      if (latest) setDraft(latest);
    });

  return (
    <Sheet open={open} title={mt('note')} busy={busy} onClose={() => setOpen(false)}>
      <Form text={draft.text} readOnly={busy} onChange={text => setDraft({ ...draft, text })} />
      <View style={{ gap: 12, paddingHorizontal: 20 }}>
        {message !== '' && <Failure message={message} busy={busy} onReload={() => void reload()} />}
        <MainButton label={mt('save')} busy={busy} busyLabel={mt('loading')} onPress={() => void save()} />
      </View>
    </Sheet>
  );
}

/**
 * The text is held by the editor; the form only shows it and reports changes. While the editor is
 * busy the box cannot be edited, so the draft does not change under a running save.
 */
function Form({
  text,
  readOnly,
  onChange,
}: {
  text: string;
  readOnly: boolean;
  onChange: (text: string) => void;
}) {
  const styles = useStyles();
  return (
    <View style={styles.form}>
      <TextBox
        multiline
        autoFocus
        accessibilityLabel={mt('privateNote')}
        editable={!readOnly}
        maxLength={LONGEST}
        value={text}
        onChangeText={onChange}
        style={styles.input}
      />
      <View style={styles.below}>
        <Text style={styles.hint}>{mt('notePrivacy')}</Text>
        <Text style={styles.hint}>{`${text.length}/${LONGEST}`}</Text>
      </View>
    </View>
  );
}

/**
 * The reload is offered whatever the failure was, and saving again stays possible with the button
 * below it.
 */
function Failure({ message, busy, onReload }: { message: string; busy: boolean; onReload: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.failure}>
      <Text role="alert" style={styles.message}>
        {message}
      </Text>
      <Tool icon="refresh-cw" label={mt('reloadNote')} disabled={busy} onPress={onReload} />
    </View>
  );
}

const useStyles = lookStyles(look => ({
  form: { gap: 8, paddingHorizontal: 20, paddingBottom: 16 },
  input: {
    flex: 0,
    height: 120,
    marginVertical: 0,
    paddingVertical: 14,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: look.soft,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
  below: { flexDirection: 'row', justifyContent: 'space-between' },
  hint: { color: look.muted, fontSize: 12 },
  failure: { gap: 8, alignItems: 'flex-start' },
  message: { color: look.ink, fontSize: 14, lineHeight: 20 },
}));
