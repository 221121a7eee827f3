namespace Pelso.Scene.Adv;

/// <summary>Nine lines of text over the scene. Each carries its own colour, so <see cref="Text"/> is all that a step back has to restore.</summary>
public sealed class AdvCtrlMonologue : AdvItemBase
{
    public const int LineCount = 9;

    [Field] AdvText _advText = null!;

    public bool IsMonologue { get; set; }
    public string Text => _advText.Value;
    public float FontSize => _advText.FontSize;

    /// <param name="line">from 0; a text of several lines goes on beneath</param>
    public void TextFeedStart(string text, int line, string colorCode, Action? finishCallBack)
    {
        IsMonologue = true;
        _advText.TextFeedStart(text, shown => TextFeedSkip(shown, line, colorCode), finishCallBack);
    }

    public void TextFeedStop() => _advText.TextFeedStop();

    public void TextFeedSkip(string text, int line, string colorCode) => SetText(TextFeedFinishString(text, line, colorCode));

    /// <summary>The whole monologue as it reads once the text has been fed.</summary>
    public string TextFeedFinishString(string text, int sendLine, string colorCode)
    {
        var lines = Text.Split('\n');
        foreach (var (i, piece) in text.Split('\n').Take(lines.Length - sendLine).Index()) lines[sendLine + i] = AdvText.Colored(piece, colorCode);
        return string.Join('\n', lines);
    }

    public string GetAlignment() => _advText.Alignment;

    public void SetAlignment(string alignment) => _advText.Alignment = alignment;

    public void SetFontSize(float size) => _advText.FontSize = size;

    public void SetText(string text) => (IsMonologue, _advText.Value) = (true, text);

    public void RestText()
    {
        TextFeedStop();
        // A label drops line breaks at its end.
        (IsMonologue, _advText.Value) = (false, new string('\n', LineCount - 1) + " ");
    }
}
