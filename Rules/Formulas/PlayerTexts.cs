using System.Globalization;

namespace Pelso.Rules;

/// <summary>What a player may type. Lengths are in characters as a reader counts them.</summary>
public static class PlayerTexts
{
    public const int LongestName = 12, LongestDeckName = 20, LongestComment = 60;

    /// <summary>Enough for the longest joined emoji, and far too little for a tower of marks.</summary>
    const int LongestCharacter = 16;

    public static bool IsName(string text) => text.Length > 0 && Fits(text, LongestName);
    public static bool IsDeckName(string text) => Fits(text, LongestDeckName);
    public static bool IsComment(string text) => Fits(text.Replace('\n', ' '), LongestComment);

    static bool Fits(ReadOnlySpan<char> text, int longest)
    {
        for (int length; !text.IsEmpty; text = text[length..])
        {
            length = StringInfo.GetNextTextElementLength(text);
            if (longest-- == 0 || length > LongestCharacter || char.IsControl(text[0]) || text[0] is '\u2028' or '\u2029') return false;
        }
        return true;
    }
}
