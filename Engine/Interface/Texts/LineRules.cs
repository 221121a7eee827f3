using System.Buffers;

namespace Pelso.Engine.Interface;

/// <summary>Where a line of Japanese or Latin text may end.</summary>
static class LineRules
{
    /// <summary>How much sooner a line may end than <see cref="LeastFill"/> tells, if it would end inside a word otherwise and no line is added.</summary>
    public const float SoonerThanInWord = .55f;

    /// <summary>Each opening one before its closing one.</summary>
    const string Brackets = "（）〔〕［］｛｝〈〉《》「」『』【】〘〙〖〗｟｠«»‘’“”〝〟()[]{}";

    static readonly SearchValues<char> NeverFirst = SearchValues.Create(
        "、。，．・：；？！‼⁇⁈⁉゛゜ヽヾゝゞ々〻ー〜～…‥）〕］｝〉》」』】〙〗｠»’”〟" +
        "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ％‰℃°′″" + ",.:;?!)]}%");

    static readonly SearchValues<char> NeverLast = SearchValues.Create("（〔［｛〈《「『【〘〖｟«‘“〝￥＄£＃" + "([{$#");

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

    /// <summary>
    /// How full a line must be, at the least, to end there rather than at its edge: sooner between phrases than inside a word.
    /// </summary>
    public static float LeastFill(int before, int after)
    {
        if (before == ' ') return .55f;
        // A phrase mostly ends in hiragana and begins with another kind of letter, and one letter stands nowhere else.
        var isPhrase = ClosingOf(after) != null || IsOf(before, NeverFirst) && !char.IsLetter((char)before) || before == 'を' ||
            IsHiragana(before) && !IsHiragana(after);
        return isPhrase ? .75f : float.PositiveInfinity;
    }

    /// <returns>none for what is no opening bracket</returns>
    public static char? ClosingOf(int letter) =>
        letter <= char.MaxValue && Brackets.IndexOf((char)letter) is >= 0 and var place && place % 2 == 0 ? Brackets[place + 1] : null;

    static bool IsHiragana(int letter) => letter is >= 'ぁ' and <= 'ゟ';

    /// <summary>Letters that stay together between spaces.</summary>
    static bool IsInWord(int letter) => letter is > ' ' and < 0x2000;

    static bool IsOf(int letter, SearchValues<char> signs) => letter <= char.MaxValue && signs.Contains((char)letter);
}
