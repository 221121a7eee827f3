namespace Pelso.Scene.Adv;

/// <summary>One message of a chat: words, a stamp, or the dots of somebody who is still typing. Each kind has only the parts that it needs.</summary>
public sealed class AdvSnsItem : Component
{
    const float WaitTime = .4f;

    [Field(Optional = true)] Text? messageText, nameText, readText;
    [Field(Optional = true)] OskorImage? stamp, icon;
    [Field(Optional = true)] SceneObject? _messageLink, _inputLink;

    string _textBase = "";
    float _fed = float.PositiveInfinity;

    public string snsId { get; set; } = "";
    public bool isWait { get; private set; }

    public string ReadText
    {
        get => readText?.Value ?? "";
        set
        {
            readText?.Value = value;
            readText?.Object.SetActive(!value.IsBlank);
        }
    }

    public void SetSender(string name, Sprite? face)
    {
        nameText?.Value = name;
        icon?.Sprite = face;
        SetWait(false);
    }

    public void SetWait(bool enabled)
    {
        isWait = enabled;
        _inputLink?.SetActive(enabled);
        _messageLink?.SetActive(!enabled);
        nameText?.Object.SetActive(!enabled && !nameText.Value.IsBlank);
        icon?.Object.SetActive(!enabled && icon.Sprite != null);
    }

    public void SetStamp(Sprite? picture) => stamp?.Sprite = picture;

    /// <param name="isFed">comes letter by letter</param>
    public void SetText(string text, bool isFed)
    {
        (_textBase, _fed) = (text, isFed ? 0 : float.PositiveInfinity);
        Show();
    }

    public void TextFeedEnd() => SetText(_textBase, false);

    protected override void OnUpdate()
    {
        if (_fed >= _textBase.Length) return;
        _fed += Clock.Delta / WaitTime;
        Show();
    }

    void Show() => messageText?.Value = _textBase[..(int)Math.Min(_fed, _textBase.Length)];
}
