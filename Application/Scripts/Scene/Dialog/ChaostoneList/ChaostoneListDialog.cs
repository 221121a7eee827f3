/*
 * Lets the player pick a stone, ask to borrow one, or close. CreatePresenter sets up the control
 * model, which holds the choice, and the presenter; it must run before DialogMain, which uses
 * both. DialogMain waits for the dialog's own end or for a choice, saves sort and filter, and
 * builds the result from the model.
 */
namespace Pelso.Scene.Dialog.ChaostoneList;

/// <summary>Picks one of the player's stones for a slot of a deck; the opener applies the choice.</summary>
public sealed class ChaostoneListDialog() : DialogBase<ChaostoneListDialogFacilitator>(DialogSize.DialogEX, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_ChaostoneList.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("ChaostoneList");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<ChaostoneListDialog, DialogResult>(args, token);

    public sealed class DialogArgs : IDialogArgs
    {
        public List<long> ExistsChaostoneNos { get; set; } = [];
        /// <summary>The stone of the slot that is being edited.</summary>
        public long RemoveChaostoneNo { get; set; }
        public List<CChara> DeckChars { get; set; } = [];
        /// <summary>
        /// Compared only while IsDisableChaostone is true.
        /// </summary>
        public long DisableChaostoneNo { get; set; }
        public bool IsDisableChaostone { get; set; }
        public bool IsRentalDisplay { get; set; }
        public bool IsTutorial { get; set; }
        /// <summary>The cards of the stones in the other slots.</summary>
        public List<long> ExistsCardIds { get; set; } = [];
        public long ClassEventId { get; set; } = OpenEvents.None;
    }

    /// <param name="IsNext">the player wants to borrow a stone instead</param>
    public sealed record DialogResult(ChaostoneModel? Chaostone, bool IsCancel, bool IsNext) : IDialogResult;
}

public sealed class ChaostoneListDialogFacilitator : DialogFacilitatorBase<ChaostoneListDialog.DialogArgs>
{
    ChaostoneListDialogModelControl _modelControl = null!;
    ChaostoneListDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter()
    {
        // Null unless the tutorial was asked for and its StoryBattle part has not ended. Model and
        // presenter are both chosen by this variable, so the tutorial versions come as a pair.
        var tutorial = Args.IsTutorial && !DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StoryBattle)
            ? new ChaostoneListDialogModelControlTutorial(Args) : null;
        _modelControl = tutorial ?? new ChaostoneListDialogModelControl(Args);
        return _presenter = tutorial == null
            ? new ChaostoneListDialogPresenter(Roles, _modelControl, Args) : new ChaostoneListDialogPresenterTutorial(Roles, tutorial, Args);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        _presenter.TaskUpdate().Forget("stone guide");
        // WhenAny yields the task that finished first, and the second await unwraps it. An error
        // or cancellation in the dialog is thus thrown here, and nothing is saved.
        await await Task.WhenAny(base.DialogMain(cancellationToken), _modelControl.Chosen);
        _modelControl.SortFilterSave();
        // Closing without a choice gives (null, true, false), picking a stone gives (stone, false,
        // false), and asking to borrow gives (null, false, true).
        return new ChaostoneListDialog.DialogResult(_modelControl.ChaostoneModel, !_modelControl.Chosen.IsCompleted, _modelControl.IsCloseRental);
    }
}
