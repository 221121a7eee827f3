/*
 * Carries the texts and buttons of a message box from the caller to the frame, and the index of
 * the tapped button back. A derived dialog passes its DialogArgs to Open, which hands them to
 * DialogManager. The facilitator then fills the title, buttons and body in BeforeDialogIn, and
 * Answer wraps the tapped index in a DialogResult.
 */
namespace Pelso.Scene.Dialog;

/// <summary>A message box: title, text and one to three buttons. The family differs in size, body and whether a title is shown.</summary>
public abstract class TextDialogBase(DialogSize size, string body)
    : DialogBase<TextDialogFacilitator>(size, DialogButtonType.Triple, $"Application/Resource/UI/Common/Prefab/Dialog_Text/{body}.prefab")
{
    /// <summary>Opens one of the family; taps answer with the place of the button, from 0.</summary>
    protected static async Task<DialogResult> Open<TDialog>(DialogArgs args, CancellationToken cancellationToken) where TDialog : TextDialogBase, new()
    {
        // A token that is already cancelled throws here, before DialogManager is asked for
        // anything.
        cancellationToken.ThrowIfCancellationRequested();
        return (DialogResult)await DialogManager.Open<TDialog>(args, cancellationToken);
    }

    public sealed class DialogArgs(string titleText, string bodyText, DialogButtonType botButtonType,
        IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)> botButtonContents) : IDialogArgs
    {
        /// <summary>Silent buttons.</summary>
        public DialogArgs(string titleText, string bodyText, DialogButtonType botButtonType,
            IReadOnlyList<(DialogButtonColor Color, string Text)> botButtonContents)
            : this(titleText, bodyText, botButtonType,
                [.. botButtonContents.Select(static button => (button.Color, DialogButtonSEType.None, button.Text))]) { }

        public string TitleText => titleText;
        public string BodyText => bodyText;
        public DialogButtonType BotButtonType => botButtonType;
        public IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)> BotButtonContents => botButtonContents;
    }

    /// <summary>
    /// The index follows the order of BotButtonContents: with Cancel listed first and OK second, OK
    /// answers 1.
    /// </summary>
    public sealed class DialogResult(int buttonIndex) : IDialogButtonResult
    {
        public int ButtonIndex => buttonIndex;
    }
}

public sealed class TextDialogFacilitator : DialogFacilitatorBase<TextDialogBase.DialogArgs>
{
    /// <summary>
    /// Keeps the order of the contents, on which the meaning of ButtonIndex rests.
    /// </summary>
    protected override BotButton[] Buttons => [.. Args.BotButtonContents.Select(static button => new BotButton(button.Color, button.SE, button.Text))];
    protected override IDialogResult Answer(int button) => new TextDialogBase.DialogResult(button);

    /// <summary>
    /// Fills the frame before the base method goes on. A frame without a title is allowed and skips
    /// that step, but the button set and a TextDialogViewBody have to be there.
    /// </summary>
    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        dialogFrame.Title?.SetTitleText(Args.TitleText);
        dialogFrame.BotButtonSet!.SetButtonType(Args.BotButtonType);
        GetView<TextDialogViewBody>()!.SetText(Args.BodyText);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}
