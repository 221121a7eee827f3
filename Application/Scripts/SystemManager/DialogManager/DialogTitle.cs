namespace Pelso.SystemManager;

public sealed class DialogTitle : Component, IDialogTitle
{
    [Field] Text _text = null!;
    [Field] TextStyle _onSheet = null!, _alone = null!;

    public void SetTitleText(string text) => _text.Value = text;

    /// <summary>Without a sheet it stands large in the middle, over what the dialog shows.</summary>
    public void SetAlone(bool isAlone) =>
        (_text.Align, _text.Style) = isAlone ? (TextAlign.MiddleCenter, _alone) : (TextAlign.MiddleLeft, _onSheet);
}
