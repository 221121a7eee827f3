/*
 * Opens the release list of a run's chaos skills with a close button. The facilitator passes the
 * progress data from the arguments to the presenter, which works from it.
 */
namespace Pelso.Scene.Research;

/// <summary>Chaos skills to be marked for release. It lists what the run has, and changes nothing.</summary>
public sealed class ChaoskillReleaseDialog() : DialogBase<ChaoskillReleaseDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    ResearchDefinition.DialogPath("ChaoskillRelease"))
{
    public override string TitleText => "カオスキル解放";

    /// <summary>
    /// Returns a plain Task, so the caller is not told what was marked.
    /// </summary>
    public static Task Open(DialogArgs args, CancellationToken token) => Open<ChaoskillReleaseDialog, IDialogResult>(args, token);

    public sealed record DialogArgs(ResearchProgressUserData ResearchProgressUserData) : IDialogArgs;
}

public sealed class ChaoskillReleaseDialogFacilitator : DialogFacilitatorBase<ChaoskillReleaseDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new ChaoskillReleaseDialogPresenter(Roles, Args.ResearchProgressUserData);
}
