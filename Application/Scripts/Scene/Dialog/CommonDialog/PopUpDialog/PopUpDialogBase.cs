/*
 * Common parts of the pop-ups shown during a long tap. Open plays a sound and opens the dialog;
 * the facilitator then places the view on the anchor and has the subclass fill it, and DialogMain
 * holds it open until IsLongTap turns false.
 */
namespace Pelso.Scene.Dialog;

/// <summary>A few words at an anchor, for as long as a finger stays down.</summary>
public abstract class PopUpDialogBase<TFacilitator>(string body)
    : DialogBase<TFacilitator>(DialogSize.DialogPopUp, DialogButtonType.None, $"Application/Resource/UI/Common/Prefab/Dialog_PopUp/{body}.prefab")
    where TFacilitator : IDialogFacilitator, new()
{
    public override string TitleText => "";

    protected static async Task<DialogResult> Open<TDialog>(PopUpDialogArgs args, CancellationToken cancellationToken) where TDialog : IDialog, new()
    {
        // Checked before the sound, so a cancelled tap stays silent.
        cancellationToken.ThrowIfCancellationRequested();
        SoundManager.PlaySeTabClick();
        await DialogManager.Open<TDialog>(args, cancellationToken);
        // The pop-up gives back nothing of use, so callers get an empty result that only marks its
        // end.
        return new();
    }

    public sealed record DialogResult : IDialogResult;
}

/// <param name="PopUpLink">where the middle of the pop-up comes to lie</param>
/// <param name="IsLongTap">it stays while this is true</param>
public abstract record PopUpDialogArgs(Transform PopUpLink, ReadOnlyReactiveProperty<bool> IsLongTap) : IDialogArgs;

public abstract class PopUpDialogViewBase : ViewBase
{
    /// <summary>
    /// Copies the position once; the pop-up does not follow an anchor that moves later.
    /// </summary>
    public void SetPopUpLink(Transform popUpLink) => Transform.Position = popUpLink.Position;
}

public abstract class PopUpDialogFacilitatorBase<TArgs, TView> : DialogFacilitatorBase<TArgs> where TArgs : PopUpDialogArgs where TView : PopUpDialogViewBase
{
    protected abstract Task Fill(TView view, CancellationToken cancellationToken);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var view = Roles.View<TView>();
        view.SetPopUpLink(Args.PopUpLink);
        return Fill(view, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The value is read afresh on each check, so a finger lifted while the pop-up was still
        // being filled ends it at once.
        await Frames.While(() => Args.IsLongTap.CurrentValue, cancellationToken);
        return Answer(0);
    }
}
