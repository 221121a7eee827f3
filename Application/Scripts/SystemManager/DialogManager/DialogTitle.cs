namespace Pelso.SystemManager;

public sealed class DialogTitle : Component, IDialogTitle
{
    [Field] Text _text = null!;

    public void SetTitleText(string text) => _text.Value = text;
}
