namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>Lies over the first card and the button at the foot, for the guide to point at.</summary>
public sealed class ListCard01DialogTutorialView : Component
{
    [Field] OskorButton _buttonConfirm = null!;
    [Field] RectTransform _rectCard = null!;

    public OskorButton ButtonConfirm => _buttonConfirm;
    public RectTransform RectCard => _rectCard;
    public RectTransform RectButton => _buttonConfirm.Object.Rect;
}
