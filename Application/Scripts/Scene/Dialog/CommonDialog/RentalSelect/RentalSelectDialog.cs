/*
 * Opens the picker for a borrowed stone and turns the player's tap into a DialogResult. Download
 * creates the model, in its tutorial form if asked, and CreatePresenter then picks the presenter
 * that fits it, so the model has to exist first. The dialog ends either through its ordinary loop
 * or through the model's Choice, whichever comes first.
 */
using Pelso.Scene.Dialog.RentalSelect.Tutorial;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene.Dialog.RentalSelect;

/// <summary>Borrows one stone for a battle of the story: one that the story offers, or one of another player.</summary>
public sealed class RentalSelectDialog() : DialogBase<RentalSelectDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Single,
    "Application/Resource/UI/Scene/StoryBattle/Prefab/PrefabParts/Dialog/Dialog_RentalSelect.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("Dialog_RentalSelect");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<RentalSelectDialog, DialogResult>(args, token);

    /// <param name="ExistsCardIds">the cards of the stones in the deck's other slots</param>
    public sealed record DialogArgs(long StoryBattleId, List<long> ExistsCardIds) : IDialogArgs
    {
        public bool IsTutorial { get; set; }
    }

    /// <param name="IsChaostone">the player wants one of the own stones instead</param>
    public sealed record DialogResult(
        APIFriendChaostone.FriendChaostoneInfo? FriendChaostoneInfo, APIFriendChaostone.RentalChaostoneInfo? RentalChaostoneInfo,
            bool IsChaostone) : IDialogResult
    {
        /// <summary>
        /// True when nothing was picked and the own stones were not asked for, which is what the
        /// Close button yields.
        /// </summary>
        public bool IsClose => FriendChaostoneInfo == null && RentalChaostoneInfo == null && !IsChaostone;
    }
}

public sealed class RentalSelectDialogFacilitator : DialogFacilitatorBase<RentalSelectDialog.DialogArgs>
{
    RentalSelectDialogModel _model = null!;
    RentalSelectDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task Download(CancellationToken cancellationToken)
    {
        AddModels([_model = Args.IsTutorial ? new RentalSelectDialogTutorialModel(Args) : new RentalSelectDialogModel(Args)]);
        return base.Download(cancellationToken);
    }

    /// <summary>
    /// The guide is started without being awaited, so that it runs beside the dialog. The inner
    /// await gives whichever task finished first, and the outer one unwraps its result or rethrows
    /// its failure.
    /// </summary>
    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        _presenter.TaskUpdate().Forget("rental guide");
        return await await Task.WhenAny(base.DialogMain(cancellationToken), _model.Choice);
    }

    /// <summary>
    /// Goes by the model's type and not by the arguments, so model and presenter cannot disagree.
    /// </summary>
    protected override PresenterBase CreatePresenter() => _presenter = _model is RentalSelectDialogTutorialModel tutorial
        ? new RentalSelectDialogTutorialPresenter(Roles, tutorial) : new RentalSelectDialogPresenter(Roles, _model);

    protected override IDialogResult Answer(int button) => new RentalSelectDialog.DialogResult(null, null, false);
}
