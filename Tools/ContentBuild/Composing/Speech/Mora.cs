/*
 * Turns text into the beats that Talker speaks and Mouth shows. Read goes through the signs once,
 * with katakana changed to hiragana first. Small signs and lengthening marks change the beat
 * before them, other kana, kanji and pauses add new ones, and signs that fit no branch are
 * dropped.
 */
namespace Pelso.ContentBuild.Composing.Speech;

/// <summary>One beat of Japanese speech: the row of its consonant, its vowel (n: hummed, space: a pause), its length in beats.</summary>
public readonly record struct Mora(char Consonant, char Vowel, double Beats)
{
    const string Kana = "あいうえおかきくけこさしすせそたちつてとなにぬねのはひふへほまみむめもらりるれろがぎぐげござじずぜぞだぢづでどばびぶべぼぱぴぷぺぽ";
    /// <summary>
    /// One consonant for five signs of Kana, so both orders must agree: す has index 12, which gives
    /// row 2, 's', and vowel 2, 'u'.
    /// </summary>
    const string Rows = "-kstnhmrgzdbp";
    const string Others = "やゆよわをゔぁぃぅぇぉ";
    const string OtherSounds = "yayuyowa-obu-a-i-u-e-o";

    public bool IsPause => Vowel == ' ';

    public static List<Mora> Read(string text)
    {
        var moras = new List<Mora>();
        foreach (var sign in text.Select(ToHiragana))
        {
            var last = moras.Count - 1;
            // きゃ stays one beat, 'k' with 'a'. At the start of a text there is no beat to change,
            // so such a sign falls through to the branches below.
            if ("ゃゅょ".Contains(sign) && last >= 0) moras[last] = moras[last] with { Vowel = "auo"["ゃゅょ".IndexOf(sign)] };
            else if (sign is 'ー' or '〜' && last >= 0) moras[last] = moras[last] with { Beats = moras[last].Beats + 0.8 };
            else if (sign == 'っ') moras.Add(Pause(0.6));
            else if ("、 　,\n".Contains(sign)) moras.Add(Pause(1.6));
            else if ("。！？…!?.".Contains(sign)) moras.Add(Pause(2.4));
            else if (sign == 'ん') moras.Add(new Mora('n', 'n', 0.9));
            else if (Kana.IndexOf(sign) is >= 0 and var index) moras.Add(new Mora(Rows[index / 5], "aiueo"[index % 5], 1));
            else if (Others.IndexOf(sign) is >= 0 and var other) moras.Add(new Mora(OtherSounds[other * 2], OtherSounds[other * 2 + 1], 1));
            else if (char.IsLetterOrDigit(sign)) moras.AddRange(Guess(sign));
        }
        while (moras.Count > 0 && moras[^1].IsPause) moras.RemoveAt(moras.Count - 1);
        // With pauses gone from the end, the last beat is a spoken one, where Talker bends a
        // question. A text of pauses alone gives an empty list.
        return moras;
    }

    static Mora Pause(double beats) => new('-', ' ', beats);

    static char ToHiragana(char sign) => sign is >= 'ァ' and <= 'ヴ' ? (char)(sign - 0x60) : sign;

    /// <summary>A kanji has about two beats; which ones matters to nobody, but they must stay the same.</summary>
    static IEnumerable<Mora> Guess(char sign) =>
        [new Mora("ksthmr-g"[sign % 8], "aiueoa"[sign % 6], 1), new Mora("-nkrt-ym"[sign / 8 % 8], "ouiane"[sign / 6 % 6], 1)];
}
