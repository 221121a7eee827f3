/*
 * Lets the player pick a home hero, and closes by itself once a costume has been confirmed in the
 * dialog above. DialogMain waits for either the base's own ending or the presenter's Chosen task,
 * and the first to finish supplies the result. Open casts that result to DialogResult, so a result
 * of another type reaches the caller as null.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>Picks the hero who stands at home, team by team; the costume follows in a dialog above.</summary>
public sealed class HomeSettingSelectCharaDialog()
    : DialogBase<HomeSettingSelectCharaDialogFacilitator>(DialogSize.DialogL,
        DialogButtonType.Single, HomeSettingDialog.Folder + "Dialog_HomeSettingChr.prefab")
{
    public override string TitleText => StringCategory.UIHome.Text("Dialog_HomeSettingChr");

    /// <returns>none when the player has chosen nobody</returns>
    public static async Task<DialogResult?> Open(CharaModel charaModel, CancellationToken cancellationToken) =>
        await DialogManager.Open<HomeSettingSelectCharaDialog>(new DialogArgs(charaModel), cancellationToken) as DialogResult;

    public sealed record DialogArgs(CharaModel CharaModel) : IDialogArgs;
    public sealed record DialogResult(CostumeLive2DModel CostumeModel) : IDialogResult;
}

public sealed class HomeSettingSelectCharaDialogFacilitator : DialogFacilitatorBase<HomeSettingSelectCharaDialog.DialogArgs>
{
    HomeSettingSelectCharaDialogPresenterMain _presenterMain = null!;

    public HomeSettingSelectCharaDialogFacilitator() => AddModels(new HomeSettingSelectCharaDialogModelCharactor());

    protected override BotButton[] Buttons => [BotButton.Cancel];
    /// <summary>
    /// The current hero's team decides which tab is open at first.
    /// </summary>
    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args.CharaModel.ClassModel.ClassType);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The base wait gets a token source of its own, made from the caller's token and disposed
        // when this method ends.
        using var waiting = new Cancellation();
        waiting.CreateCancellationTokenSource(cancellationToken);
        // The inner await yields whichever task finished first; the outer one takes its result, or
        // rethrows if it failed or was cancelled.
        return await await Task.WhenAny(base.DialogMain(waiting.Token), _presenterMain.Chosen);
    }
}
