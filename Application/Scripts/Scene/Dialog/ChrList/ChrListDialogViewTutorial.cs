namespace Pelso.Scene.Dialog.ChrList;

/// <summary>Lies over the first cell, and takes the tap that the guide asks for.</summary>
public sealed class ChrListDialogViewTutorial : ViewBase
{
    [Field] OskorButton _button = null!;

    public RectTransform UnMaskRectTransform => Rect;
    public OskorButton Button => _button;
}
