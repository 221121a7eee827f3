namespace Pelso.Scene.Adv;

/// <summary>Feeds a text into its label unit by unit, at the reader's speed.</summary>
public sealed class AdvText : Component
{
    [Field] Text textRuby = null!;
    readonly Procedure procedure = new();
    Action? finishCallback;
    string contentText = "", notDisplayedText = "", colorCode = "";
    /// <summary>Of a monologue: the line of the label at which the text begins.</summary>
    int? sendLine;
    float time;

    public static string Colored(string text, string colorCode) => $"<color=#{colorCode.TrimStart('#')}>{text}</color>";

    /// <summary>Where the unit ends that begins here: a letter with the tags, readings and line breaks before it, so that no half tag is ever shown.</summary>
    public static int EndOfUnit(string text, int at)
    {
        while (at < text.Length)
        {
            var closer = text.AsSpan(at).StartsWith("<r=") ? "</r>" : text[at] == '<' ? ">" : text[at] == '\n' ? "\n" : null;
            var end = closer == null ? -1 : text.IndexOf(closer, at, StringComparison.Ordinal);
            if (end < 0) return at + (char.IsSurrogatePair(text, at) ? 2 : 1);
            at = end + closer!.Length;
        }
        return at;
    }

    public void TextFeedStart(string sendText, string colorCode, Action? finishCallBack) => Feed(sendText, null, colorCode, finishCallBack);

    /// <summary>Among the lines that the label has already.</summary>
    public void TextFeedMonoStart(string sendText, int line, string colorCode, Action? finishCallBack) => Feed(sendText, line, colorCode, finishCallBack);

    /// <summary>Leaves the label as it is and calls nobody back.</summary>
    public void TextFeedStop() => (procedure.Func, finishCallback) = (null, null);

    public string GetText() => textRuby.Value;

    public void SetText(string text) => SetText(text, "");

    public void ResetText() => SetText("");

    /// <summary>The label's text with some of its lines written anew, each in that colour; what would reach past the last is left out.</summary>
    public string WithTextLines(int index, string text, string lineColor)
    {
        var textLines = GetText().Split('\n');
        foreach (var (i, piece) in text.Split('\n').Take(textLines.Length - index).Index()) textLines[index + i] = Colored(piece, lineColor);
        return string.Join('\n', textLines);
    }

    public void SetTextLines(int index, string text, string lineColor) => SetText(WithTextLines(index, text, lineColor));

    public void SetEnable(bool enable) => textRuby.Enabled = enable;

    public float GetFontSize() => textRuby.Size;

    public void SetFontSize(float size) => textRuby.Size = size;

    public string GetAlignment() => textRuby.Align switch { TextAlign.UpperCenter => "Center", TextAlign.UpperRight => "Right", _ => "Left" };

    public void SetAlignment(string alignment) =>
        textRuby.Align = alignment switch { "Center" => TextAlign.UpperCenter, "Right" => TextAlign.UpperRight, _ => TextAlign.UpperLeft };

    protected override void OnLateUpdate() => procedure.Update();

    void Feed(string sendText, int? line, string color, Action? finishCallBack) =>
        (contentText, notDisplayedText, sendLine, colorCode, finishCallback, time, procedure.Func) = ("", sendText, line, color, finishCallBack, 0, Step);

    void Step()
    {
        var wait = AdvView.Instance.TextWaitTime;
        if ((time += Clock.Delta) < wait) return;
        var unit = wait == 0 ? notDisplayedText.Length : EndOfUnit(notDisplayedText, 0);
        contentText += notDisplayedText[..unit];
        (time, notDisplayedText) = (0, notDisplayedText[unit..]);
        if (sendLine is { } line) SetTextLines(line, contentText, colorCode);
        else SetText(Colored(contentText, colorCode), notDisplayedText);
        if (notDisplayedText.Length > 0) return;
        var finish = finishCallback;
        TextFeedStop();
        finish?.Invoke();
    }

    void SetText(string text, string coming) => (textRuby.Value, textRuby.Coming) = (text, coming);
}
