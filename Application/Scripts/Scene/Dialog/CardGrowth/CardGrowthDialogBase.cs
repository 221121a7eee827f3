namespace Pelso.Scene.Dialog;

/// <summary>Each growth dialog has the card for its argument, and leaves the opener to look at the card again.</summary>
public abstract class CardGrowthDialogBase(string bodyPath) : DialogBase(DialogSize.DialogEX_NoTitle, DialogButtonType.None, bodyPath)
{
    public sealed record DialogArgs(CardModel CardModel) : IDialogArgs;
}
