namespace Pelso.Scene.Dialog;

public sealed class TextDialogViewBody : ViewBase
{
    /// <summary>What a sheet keeps for a text of one line, and what lies above and below a longer one.</summary>
    const float Least = 130, Air = 56;

    [Field] Text _text = null!;

    DialogFrame? _frame;

    public void SetText(string text) => _text.Value = text;

    protected override void OnEnabled() => _frame = Object.GetComponentInParent<DialogFrame>();

    protected override void OnLateUpdate()
    {
        if (_frame == null) return;
        var whole = _text.Rect.Size.Y + _frame.SpareHeight;
        _frame.SpareHeight = MathF.Round(Math.Max(0, whole - Math.Max(Least, _text.PreferredSize(1) + Air)));
    }
}
