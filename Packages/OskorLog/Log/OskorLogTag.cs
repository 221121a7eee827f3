namespace Oskor.OskorPackages.OskorLog.Log;

/// <summary>Dresses messages in rich-text tags for a console that shows them; others get them plain.</summary>
public static class OskorLogTag
{
    internal const uint DefaultSize = 11;

    public enum Color
    {
        Default = 1, White, Black, Aqua, Blue, Brown, Cyan, Darkblue, Fuchsia, Green, Grey, Lightblue,
        Lime, Magenta, Maroon, Navy, Olive, Orange, Purple, Red, Silver, Teal, Yellow,
    }

    [Flags]
    public enum Form { Normal = 0, Bold = 1, Italic = 2, BoldAndItalic = 3 }

    /// <summary>Whether whoever reads the log understands the tags.</summary>
    public static bool IsRichConsole { get; set; }

    internal static object? ModifyTextWithTag(object? sourceText, Color color, Form form, uint sizeOfChar)
    {
        if (!IsRichConsole) return sourceText;
        var text = sourceText?.ToString() ?? "";
        if (color != Color.Default) text = $"<color={Enum.GetName(color)}>{text}</color>";
        if (form.HasFlag(Form.Bold)) text = $"<b>{text}</b>";
        if (form.HasFlag(Form.Italic)) text = $"<i>{text}</i>";
        return sizeOfChar == DefaultSize ? text : $"<size={sizeOfChar}>{text}</size>";
    }
}
