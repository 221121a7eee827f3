/*
 * Treats the number of a DialogButtonType as the count of slots to show, from the first on.
 * SetButtonType stores it, and the texts and the wait for a tap go by it through Shown, so it has
 * to be set before them.
 */
namespace Pelso.SystemManager;

/// <summary>A row of up to three buttons, of which the first ones are shown.</summary>
public abstract class DialogButtonSetBase<TButton> : Component, IDialogButtonSet where TButton : DialogButtonBase, IDialogButton
{
    [Field(Optional = true)] TButton? _button1;
    [Field(Optional = true)] TButton? _button2;
    [Field(Optional = true)] TButton? _button3;

    public IDialogButton? Button1 => _button1;
    public IDialogButton? Button2 => _button2;
    public IDialogButton? Button3 => _button3;
    public DialogButtonType CurrentButtonType { get; private set; }

    protected TButton?[] All => [_button1, _button2, _button3];

    public void Refresh()
    {
        foreach (var button in All) button?.Refresh();
    }

    public void SetButtonType(DialogButtonType buttonType)
    {
        var all = All;
        // For a type of value 2, slots 0 and 1 are switched on and slot 2 off.
        for (var i = 0; i < all.Length; i++) all[i]?.SetActive((int)buttonType > i);
        CurrentButtonType = buttonType;
    }

    /// <summary>
    /// Empty slots drop out and later buttons move up: with all three asked for and the second
    /// missing, button 3 has index 1.
    /// </summary>
    protected TButton[] Shown() => CurrentButtonType is >= DialogButtonType.None and <= DialogButtonType.Triple
        ? [.. All.Take((int)CurrentButtonType).OfType<TButton>()]
        : throw new NotSupportedException($"no row of {CurrentButtonType} buttons");

    public IDialogButton[] GetDialogButtons() => [.. Shown()];

    public void SetButtonTexts(params string[] texts)
    {
        // Zip ends with the shorter side, so a button without a text keeps its old one.
        foreach (var (button, text) in Shown().Zip(texts)) button.SetButtonText(text);
    }

    public async Task<int> WhenButtonTap(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var buttons = Shown();
        if (buttons.Length == 0) throw new ArgumentException("there is no button to wait for");
        // Each tap becomes its button's index in Shown(), counted from 0; the first tap in the
        // merged streams is the answer.
        var taps = buttons.Select(static (button, index) => button.OnClickButton.Select(index, static (_, index) => index));
        return await taps.Aggregate(static (all, next) => all.Merge(next)).FirstAsync(cancellationToken);
    }
}
