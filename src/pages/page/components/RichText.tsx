/*
 * Renders the page's HTML on a background of its own and tells the content through DarkGround
 * whether that background is dark, starting from the value around it.
 */
import { use } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Html } from '@/components/html/Html';
import { isDarkColor } from '@/theme/ground';
import { DarkGround } from '@/theme/look';
import type { PageWidgetProps } from '../renderer/contract';

interface Options {
  background_color?: string;
  padding?: number;
}

/** A text that the studio has written into the page. */
export default function RichText({ payload }: PageWidgetProps<Options, { html_content?: string }>) {
  const { background_color, padding = 0 } = payload.options ?? {};
  const { width } = useWindowDimensions();
  // Empty paragraphs would still take up their vertical margins, so they go first. A text made of
  // nothing else becomes empty and draws nothing.
  const html = payload.data?.html_content?.replaceAll('<p></p>', '');
  // The hook for the window size has to stay above this return; use may follow it, as React allows
  // it to be called conditionally.
  if (!html) return null;
  return (
    <DarkGround value={isDarkColor(background_color, use(DarkGround))}>
      <View style={{ padding, backgroundColor: background_color }}>
        <Html html={html} width={width - 2 * padding} tagsStyles={tags} classesStyles={classes} />
      </View>
    </DarkGround>
  );
}

/**
 * Applies to paragraphs inside the HTML, whose width is the window less the padding on both sides:
 * 375 with a padding of 15 leaves 345.
 */
const tags = { p: { fontSize: 14, lineHeight: 20, marginVertical: 10 } };
const classes = {
  'align-center': { textAlign: 'center', alignItems: 'center' },
  'align-left': { textAlign: 'left', alignItems: 'flex-start' },
  'align-right': { textAlign: 'right', alignItems: 'flex-end' },
} as const;
