export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** The system's own dialog. Texts come as they stand in the source; they are translated here. */
export type SystemAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
