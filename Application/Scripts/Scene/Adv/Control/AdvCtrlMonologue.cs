namespace Pelso.Scene.Adv;

/// <summary>Nine lines of text over the scene. Each carries its own colour, so <see cref="Text"/> is all that a step back has to restore.</summary>
public sealed class AdvCtrlMonologue : AdvItemBase
{
    public const int LineCount = 9;

    [Field] AdvText _advText = null!;

    public bool IsMonologue { get; set; }
    public string Text => _advText.GetText();
    public float FontSize => _advText.GetFontSize();

    /// <param name="line">from 0; a text of several lines goes on beneath</param>
    public void TextFeedStart(string text, int line, string colorCode, Action? finishCallBack)
    {
        IsMonologue = true;
        _advText.TextFeedMonoStart(text, line, colorCode, finishCallBack);
    }

    public void TextFeedStop() => _advText.TextFeedStop();

    public void TextFeedSkip(string text, int line, string colorCode) => SetText(TextFeedFinishString(text, line, colorCode));

    /// <summary>The whole monologue as it reads once the text has been fed.</summary>
    public string TextFeedFinishString(string text, int sendLine, string colorCode) => _advText.WithTextLines(sendLine, text, colorCode);

    public string GetAlignment() => _advText.GetAlignment();

    public void SetAlignment(string alignment) => _advText.SetAlignment(alignment);

    public void SetFontSize(float size) => _advText.SetFontSize(size);

    public void SetText(string text)
    {
        IsMonologue = true;
        _advText.SetText(text);
    }

    public void RestText()
    {
        TextFeedStop();
        IsMonologue = false;
        // A label drops line breaks at its end.
        _advText.SetText(new string('\n', LineCount - 1) + " ");
    }
}
