namespace Pelso.Scene;

/// <summary>How a button at the foot of a dialog looks, sounds and reads.</summary>
public readonly record struct BotButton(DialogButtonColor Color, DialogButtonSEType SE, string Text)
{
    public static BotButton Close => Gray(StringManager.GetDialogStringClose());
    public static BotButton Cancel => Gray(StringManager.GetDialogStringCancel());
    public static BotButton No => Gray(StringManager.GetDialogStringNo());
    public static BotButton Ok => Pink(StringManager.GetDialogStringOk());
    public static BotButton Yes => Pink(StringManager.GetDialogStringYes());
    public static BotButton Decision => Pink(StringManager.GetDialogStringDecision());

    /// <summary>The same button with the plain sound of a tap.</summary>
    public BotButton Tapping => this with { SE = DialogButtonSEType.Tap };

    public static BotButton Gray(string text) => new(DialogButtonColor.Gray, DialogButtonSEType.Cancel, text);
    public static BotButton Pink(string text) => new(DialogButtonColor.Pink, DialogButtonSEType.Confirm, text);

    public static implicit operator (DialogButtonColor Color, DialogButtonSEType SE, string Text)(BotButton button) => (button.Color, button.SE, button.Text);
}
