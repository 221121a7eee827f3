namespace Pelso.Scene;

/// <summary>Names a dialog's frame, title, buttons and body, and makes its facilitator.</summary>
public abstract class DialogBase : IDialog
{
    public abstract DialogSize DialogSize { get; }
    public abstract string TitleText { get; }
    public abstract DialogButtonType TopButtonType { get; }
    public abstract DialogButtonType BotButtonType { get; }
    public abstract string DialogBodyPath { get; }
    public abstract IDialogFacilitator CreateFacilitator();
}
