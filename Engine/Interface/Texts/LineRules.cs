using System.Buffers;

namespace Pelso.Engine.Interface;

/// <summary>Where a line of Japanese or Latin text may end.</summary>
static class LineRules
{
    /// <summary>Each opening one before its closing one.</summary>
    const string Brackets = "（）〔〕［］｛｝〈〉《》「」『』【】〘〙〖〗｟｠«»‘’“”〝〟()[]{}";

    static readonly SearchValues<char> NeverFirst = SearchValues.Create(
        "、。，．・：；？！‼⁇⁈⁉゛゜ヽヾゝゞ々〻ー〜～…‥）〕］｝〉》」』】〙〗｠»’”〟" +
        "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ％‰℃°′″" + ",.:;?!)]}%");

    static readonly SearchValues<char> NeverLast = SearchValues.Create("（〔［｛〈《「『【〘〖｟«‘“〝￥＄£＃" + "([{$#");

    /// <summary>Hiragana that join two kanji into one word more often than they end a phrase, as in 取り替え.</summary>
    static readonly SearchValues<char> Joints = SearchValues.Create("きぎりちみびけげべえせ");

    /// <summary>What goes on with a word after its が or は, as in 上がる, or follows them as a further particle.</summary>
    static readonly SearchValues<char> Tails = SearchValues.Create("らりるれろっんねよなさはも");

    static readonly SearchValues<char> Particles = SearchValues.Create("はがにもでとのてへらねよ");

    /// <summary>Common words in hiragana, before which a phrase ends if a particle stands there.</summary>
    static readonly string[] Words =
    [
        "もう", "もっと", "まだ", "また", "まず", "いつ", "いま", "いちばん", "すぐ", "ずっと", "ちょっと", "ちゃんと", "きっと",
        "この", "その", "あの", "どの", "ここ", "そこ", "どこ", "これ", "それ", "あれ", "どれ", "こんな", "そんな", "どんな",
        "あたし", "わたし", "あなた", "あんた", "みんな", "ください", "できる", "できます",
    ];

    /// <summary>Endings of verbs that begin like one of these words, as in しています.</summary>
    static readonly string[] Endings = ["います", "いまし", "いませ"];

    /// <summary>Signs of which two in a row are one.</summary>
    static readonly SearchValues<char> Pairs = SearchValues.Create("…‥―—");

    /// <summary>Whether a new line may begin between two letters.</summary>
    public static bool MayBreak(int before, int after)
    {
        if (after == ' ') return false;
        if (before == ' ') return true;
        if (IsOf(after, NeverFirst) || IsOf(before, NeverLast)) return false;
        if (before == after && IsOf(before, Pairs)) return false;
        return !IsInWord(before) || !IsInWord(after);
    }

    /// <summary>Whether a speaker would pause between two letters.</summary>
    public static bool IsPause(int before, int after) =>
        before is ' ' or '\u00A0' || ClosingOf(after) != null || IsOf(before, NeverFirst) && !char.IsLetter((char)before);

    /// <summary>Whether a phrase ends before a letter of the text, so that a reader pauses there rather than inside a word.</summary>
    public static bool IsPhraseEnd(ReadOnlySpan<char> text, int at)
    {
        var (before, after) = (text[at - 1], text[at]);
        if (before == 'を' || IsPause(before, after)) return true;
        if (!IsHiragana(before)) return false;
        // What makes a word polite belongs to it, as in お茶.
        if (before is 'お' or 'ご') return !IsHiragana(after) && !IsKanji(after);
        if (after is 'お' or 'ご' && at + 1 < text.Length && IsKanji(text[at + 1])) return true;
        var isAfterKanji = at > 1 && IsKanji(text[at - 2]);
        if (!IsHiragana(after)) return !(isAfterKanji && IsKanji(after) && Joints.Contains(before));
        return isAfterKanji && before is 'は' or 'が' && !Tails.Contains(after) || Particles.Contains(before) && StartsWithWord(text[at..]);
    }

    /// <returns>none for what is no opening bracket</returns>
    public static char? ClosingOf(int letter) =>
        letter <= char.MaxValue && Brackets.IndexOf((char)letter) is >= 0 and var place && place % 2 == 0 ? Brackets[place + 1] : null;

    static bool StartsWithWord(ReadOnlySpan<char> text) => StartsWithAny(text, Words) && !StartsWithAny(text, Endings);

    static bool StartsWithAny(ReadOnlySpan<char> text, string[] words)
    {
        foreach (var word in words)
            if (text.StartsWith(word)) return true;
        return false;
    }

    static bool IsKanji(int letter) => letter is '々' or >= 0x4E00 and <= 0x9FFF;

    static bool IsHiragana(int letter) => letter is >= 'ぁ' and <= 'ゟ';

    /// <summary>Letters that stay together between spaces.</summary>
    static bool IsInWord(int letter) => letter is > ' ' and < 0x2000;

    static bool IsOf(int letter, SearchValues<char> signs) => letter <= char.MaxValue && signs.Contains((char)letter);
}
