namespace Pelso.Scene.Adv;

/// <summary>One message of a chat: words, a stamp, or the dots of somebody who is still typing. Each kind has only the parts that it needs.</summary>
public sealed class AdvSnsItem : Component
{
    [Field(Optional = true)] Text? messageText, readText, _nameLink;
    [Field(Optional = true)] OskorImage? stamp, icon;
    [Field(Optional = true)] SceneObject? _messageLink, _inputLink;

    string viewText = "", notViewText = "";

    public string snsId { get; set; } = "";
    /// <summary>The whole text, of which a feed shows only the beginning.</summary>
    public string textBase { get; private set; } = "";
    public bool isWait { get; private set; }

    public void SetName(string name) => _nameLink?.Value = name;

    public void SetIcon(Sprite? face) => icon?.Sprite = face;

    public void SetStamp(Sprite? picture) => stamp?.Sprite = picture;

    public void SetText(string text) => messageText?.Value = textBase = text;

    public string GetReadText() => readText?.Value ?? "";

    public void SetReadText(string text)
    {
        readText?.Value = text;
        readText?.Object.SetActive(!text.IsBlank);
    }

    public void SetWait(bool enabled)
    {
        if (isWait = enabled) InputView();
        else MessageView();
        _nameLink?.Object.SetActive(!enabled && !_nameLink.Value.IsBlank);
        icon?.Object.SetActive(!enabled && icon.Sprite != null);
    }

    public void SetUpTextFeed()
    {
        (viewText, notViewText) = ("", textBase);
        messageText?.Value = viewText;
    }

    /// <summary>Shows one more letter.</summary>
    /// <returns>whether any are left</returns>
    public bool SetFeedText()
    {
        var unit = AdvText.EndOfUnit(notViewText, 0);
        (viewText, notViewText) = (viewText + notViewText[..unit], notViewText[unit..]);
        messageText?.Value = viewText;
        return notViewText.Length > 0;
    }

    void InputView()
    {
        MessageHide();
        _inputLink?.SetActive(true);
    }

    void MessageView()
    {
        InputHide();
        _messageLink?.SetActive(true);
    }

    void InputHide() => _inputLink?.SetActive(false);

    void MessageHide() => _messageLink?.SetActive(false);
}
