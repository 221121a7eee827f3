namespace Pelso.Scene.Adv;

/// <summary>Feeds a text into its label unit by unit, at the reader's speed.</summary>
public sealed class AdvText : Component
{
    [Field] Text _textRuby = null!;
    Action<string>? _show;
    Action? _finishCallback;
    string _sendText = "";
    int _shown;
    float _time;

    public string Value { get => _textRuby.Value; set => _textRuby.Value = value; }
    public float FontSize { get => _textRuby.Size; set => _textRuby.Size = value; }

    /// <summary>"Left", "Center" or "Right".</summary>
    public string Alignment
    {
        get => _textRuby.Align switch { TextAlign.UpperCenter => "Center", TextAlign.UpperRight => "Right", _ => "Left" };
        set => _textRuby.Align = value switch { "Center" => TextAlign.UpperCenter, "Right" => TextAlign.UpperRight, _ => TextAlign.UpperLeft };
    }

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

    /// <param name="show">is given as much of the text as has been fed</param>
    public void TextFeedStart(string sendText, Action<string> show, Action? finishCallBack) =>
        (_sendText, _show, _finishCallback, _shown, _time) = (sendText, show, finishCallBack, 0, 0);

    /// <summary>Leaves the label as it is and calls nobody back.</summary>
    public void TextFeedStop() => (_show, _finishCallback) = (null, null);

    protected override void OnLateUpdate()
    {
        var wait = AdvView.Instance?.TextWaitTime ?? 0;
        if (_show == null || (_time += Clock.Delta) < wait) return;
        (_time, _shown) = (0, wait == 0 ? _sendText.Length : EndOfUnit(_sendText, _shown));
        _show(_sendText[.._shown]);
        if (_shown < _sendText.Length) return;
        var finish = _finishCallback;
        TextFeedStop();
        finish?.Invoke();
    }
}
