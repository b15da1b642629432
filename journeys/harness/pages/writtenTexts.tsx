/*
 * Draws one sample of written HTML twice, first with the dark setting and then with the light one,
 * so that its colours, sizes, pictures and links can be compared. The ground's value and the
 * backdrop's colour hang on the same flag and have to agree.
 */
import { ScrollView, View } from 'react-native';
import { Html } from '@/components/html/Html';
import { colors } from '@/config/colors';
import { DarkGround } from '@/theme/look';

/**
 * The attributes go in unescaped, as HTML. The size becomes part of the file name: 32x32 gives
 * text-32x32.png.
 */
const picture = (size: string, attributes = '') =>
  `<img src="/media/picture/text-${size}.png" ${attributes}>`;

const TEXT = `
<p style="color:#333">深色的字，<span style="color:#ff0000">红色的字</span>，<span style="color:#fff">白色的字</span></p>
<p>一行普通的字<br><span style="font-size:30px">三十号的大字要换行也不会叠在一起才对</span></p>
<p style="background-color:#fff8e0">浅底上没有颜色的字</p>
<p><a href="tel:02155550000">021-5555 0000</a></p>
<p>${picture('900x200', 'width="100%"')}</p><p>${picture('900x200', 'style="width: 50%"')}</p>
<p>${picture('32x32')}</p>
<figure>${picture('900x200')}<figcaption>图片说明</figcaption></figure>
<blockquote>引用${picture('900x200')}</blockquote>
<ul><li>列表${picture('900x200')}</li><li>第二项</li></ul>`;

const tags = { p: { lineHeight: 26, marginVertical: 6 } };

export default function WrittenTexts() {
  return (
    <ScrollView>
      {[true, false].map(dark => (
        <DarkGround key={String(dark)} value={dark}>
          <View style={{ padding: 15, backgroundColor: dark ? colors.nightPage : colors.white }}>
            <Html html={TEXT} width={360} tagsStyles={tags} />
          </View>
        </DarkGround>
      ))}
    </ScrollView>
  );
}
