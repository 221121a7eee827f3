/*
 * Lets one button in the dialog's body do the work of the frame's button set. BeforeDialogIn gives
 * it the standard close look and sound, and DialogMain then waits for its tap. The back key
 * presses the same button, so both ways end in DialogMain.
 */
namespace Pelso.Scene;

/// <summary>For a dialog whose frame has no buttons, since its body has the one that closes it.</summary>
public abstract class BodyButtonFacilitatorBase<TArgs> : DialogFacilitatorBase<TArgs> where TArgs : IDialogArgs
{
    protected abstract DialogBotButton CloseButton { get; }

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        var close = BotButton.Close;
        CloseButton.SetButtonText(close.Text);
        CloseButton.SetButtonColor(close.Color);
        CloseButton.SetButtonSE(close.SE);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        await CloseButton.OnClickButton.FirstAsync(cancellationToken);
        // Gives the same answer as the first button at a frame's foot would.
        return Answer(0);
    }

    public override void SetBackKeyAction(CancellationToken cancellationToken) => BackActionManager.SetBackKeyAction(CloseButton.Press, cancellationToken);
}
