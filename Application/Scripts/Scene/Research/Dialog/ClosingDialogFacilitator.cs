namespace Pelso.Scene.Research;

/// <summary>A dialog of the run with one view, which is filled before it comes in, and with no answer but to close it.</summary>
public abstract class ClosingDialogFacilitator<TArgs, TView> : DialogFacilitatorBase<TArgs> where TArgs : IDialogArgs where TView : ViewBase
{
    protected TView View => Roles.View<TView>();
    protected override BotButton[] Buttons => [BotButton.Close];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await TaskCreate(GetCancellationTokenOnDialogUnload());
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    protected abstract Task TaskCreate(CancellationToken unload);
}
