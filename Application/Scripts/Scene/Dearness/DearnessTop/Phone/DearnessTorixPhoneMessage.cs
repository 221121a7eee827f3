/*
 * Draws one chat bubble by showing one of its parts, the text, the picture or the typing mark, and
 * hiding the rest. The methods for a hero's bubble first set name and icon and then use the same
 * steps as the player's. Each call may follow another on the same bubble, as when typing turns
 * into text.
 */
namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>One bubble of a chat: a text, a stamp, or the player's that is still being typed.</summary>
public sealed class DearnessTorixPhoneMessage : Component
{
    [Field] SceneObject _textRoot = null!;
    [Field] Text _messageName = null!;
    [Field] OskorImage _image = null!;
    /// <summary>
    /// Optional, because not every bubble has a sender or a typing mark. The two Chara methods need
    /// both icon and name to be present.
    /// </summary>
    [Field(Optional = true)] OskorImage? _charaIcon;
    [Field(Optional = true)] Text? _charaName;
    [Field(Optional = true)] SceneObject? _inputObj;

    float _height;

    public void InputInit() => ShowOnly(_inputObj);

    public void PlayerTextItemInit(string text)
    {
        _messageName.Value = text;
        ShowOnly(_textRoot);
    }

    /// <summary>
    /// Without a stamp no part is shown, and the bubble keeps its usual height.
    /// </summary>
    public void PlayerImageItemInit(Sprite? stamp)
    {
        _image.Sprite = stamp;
        ShowOnly(stamp == null ? null : _image.Object);
    }

    public void CharaTextItemInit(string name, string text, Sprite? icon)
    {
        SetSender(name, icon);
        PlayerTextItemInit(text);
    }

    public void CharaImageItemInit(string name, Sprite? icon, Sprite? stamp)
    {
        SetSender(name, icon);
        PlayerImageItemInit(stamp);
    }

    void SetSender(string name, Sprite? icon)
    {
        (_charaName!.Value, _charaIcon!.Sprite) = (name, icon);
        _charaIcon.Object.SetActive(icon != null);
    }

    /// <summary>
    /// The height is noted before ShowOnly can change it, so that a text can return to it after a
    /// picture.
    /// </summary>
    protected override void OnCreated() => _height = Rect.Size.Y;

    void ShowOnly(SceneObject? shown)
    {
        // A picture sets the height from its own size plus its offset from the anchor: 200 high at
        // Y -30 gives 200 - (-30) = 230.
        Rect.SizeDelta = Rect.SizeDelta with { Y = shown == _image.Object ? _image.Rect.Size.Y - _image.Rect.AnchoredPosition.Y : _height };
        foreach (var part in (SceneObject?[])[_textRoot, _image.Object, _inputObj]) part?.SetActive(part == shown);
    }
}
