namespace Pelso.Scene.Dialog;

public sealed class TextDialogViewBody : ViewBase
{
    [Field] Text _text = null!;

    public void SetText(string text) => _text.Value = text;
}
